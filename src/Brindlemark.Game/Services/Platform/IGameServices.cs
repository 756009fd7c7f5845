namespace Brindlemark.Game.Services;

/// <summary>
/// The service that knows the player, and keeps cloud copies, achievements and best scores. Every answer arrives once,
/// on the main loop, and never in the frame of its request.
/// </summary>
public interface IGameServices
{
    /// <summary>Whether it was activated and so has a player, signed in or not.</summary>
    bool IsActive { get; }

    bool IsSignedIn { get; }

    string PlayerName { get; }

    /// <summary>Once, before anything else is asked.</summary>
    void Activate(bool logsRequests);

    void SignIn(Action<SignInStatus> answer);

    void ShowAchievements();

    void ShowLeaderboards();

    void FetchAll(Action<RequestStatus, List<ISavedGameMetadata>> answer);

    /// <summary>A name without a saved game opens a new, empty one. The game is null on a failure.</summary>
    void Open(string name, bool isForWriting, Action<RequestStatus, ISavedGameMetadata?> answer);

    void Read(ISavedGameMetadata game, Action<RequestStatus, byte[]> answer);

    /// <summary>Refuses to replace a copy that was played further.</summary>
    void Commit(
        ISavedGameMetadata game, byte[] data, TimeSpan timePlayed, string description,
        Action<RequestStatus, ISavedGameMetadata?> answer);

    void Delete(ISavedGameMetadata game, Action<RequestStatus> answer);

    /// <summary>Lets the player choose or delete one of the newest games.</summary>
    void ShowPicker(string title, int mostGames, Action<PickerStatus, ISavedGameMetadata?> answer);

    /// <summary>Answers with the percent completed of each achievement, by its id.</summary>
    void LoadAchievements(Action<IReadOnlyDictionary<string, double>> answer);

    void ReportProgress(string achievementID, double percent, Action<bool> answer);

    void ReportScore(long score, string leaderboardId, Action<bool> answer);

    /// <summary>For a loop that is about to stop: answers now what is open. False when nothing was.</summary>
    bool AnswerOpenRequests();
}
