// The clock, the generator and the game's single instances are static, so tests must not overlap.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
