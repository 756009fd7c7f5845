namespace Brindlemark.Game.Sounds;

public static partial class SoundLibrary
{
    /// <summary>What is heard when a job is collected: the last stroke of its trade, then a small flourish.</summary>
    private static SoundClip[] Workshop() =>
    [
        Crafted("craftedBrew", take => { take.Bubbles(0, 6, .26f); take.Glass(.24f, 1568, .6f); }),
        Crafted("craftedCloth", take => { take.Paper(0, .09f); take.Paper(.13f, .14f); }),
        Crafted("craftedWood", take => { take.Wood(0, 330); take.Wood(.11f, 330); take.Wood(.22f, 440); }),
        Crafted("craftedMetal", take => { take.Anvil(0, .5f); take.Anvil(.17f, .8f); }),
        Crafted("craftedFine", take => { take.Glass(0, 2093, .5f); take.Glass(.1f, 2637, .5f); take.Coin(.2f, .4f); }),
    ];

    private static SoundClip Crafted(string name, Action<Take> stroke) => Clip(name, 1.3f, take =>
    {
        stroke(take);
        take.Run(.32f, .07f, Marimba, 74, 78, 81, 86);
    });
}
