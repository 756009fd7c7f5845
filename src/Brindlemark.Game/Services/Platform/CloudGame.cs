namespace Brindlemark.Game.Services;

/// <summary>What the cloud says about one of its games.</summary>
/// <param name="LastModifiedTimestamp">In UTC.</param>
public sealed record CloudGame(
    string Filename, string Description, TimeSpan TotalTimePlayed, DateTime LastModifiedTimestamp)
    : ISavedGameMetadata
{
    public bool IsOpen { get; init; }

    public string? CoverImageURL => null;
}
