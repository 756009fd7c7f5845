namespace Brindlemark.Game.Services;

/// <summary>There are no cloud copies yet, so their list is never on screen.</summary>
public static class GenericCloudSaveSystem
{
    public static bool showingGamesList;
}
