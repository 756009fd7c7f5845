namespace Brindlemark.Game.Save;

/// <summary>What a list of games knows about one of them, wherever it is kept.</summary>
public interface ISavedGameMetadata
{
    bool IsOpen { get; }

    /// <summary>The game's uid.</summary>
    string Filename { get; }

    string Description { get; }

    string? CoverImageURL { get; }

    TimeSpan TotalTimePlayed { get; }

    DateTime LastModifiedTimestamp { get; }
}
