/*
 * Serves saved-game requests from a folder that plays the cloud. Most pass through AskCloud, which
 * settles at the call whether a request is admitted, queues the folder work on cloudRequests and
 * hands the result to the caller's answer on the main loop. Opening for writing skips those
 * checks, and ShowPicker leaves the answer to CloudGamePicker.
 */
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Services;

public sealed partial class LocalGameServices
{
    /// <summary>
    /// Touched only by work queued on cloudRequests, which runs one request after another, so no
    /// lock guards it.
    /// </summary>
    private readonly CloudFolder cloud = new(cloudFolder);

    public void FetchAll(Action<RequestStatus, List<ISavedGameMetadata>> answer) =>
        AskCloud(nameof(FetchAll), null, [], answer, () => (RequestStatus.Success, [.. cloud.List()]));

    public void Open(string name, bool isForWriting, Action<RequestStatus, ISavedGameMetadata?> answer)
    {
        var blank = new CloudGame(name, "", TimeSpan.Zero, Clock.UtcNow) { IsOpen = true };
        // A write looks at the folder only when it commits, so that whatever is wrong comes out in that one answer.
        if (isForWriting)
            cloudRequests.Add(() => () => answer(RequestStatus.Success, blank));
        else
            AskCloud(nameof(Open), name, null, answer,
                () => (RequestStatus.Success, (cloud.Find(name)?.Game ?? blank) with { IsOpen = true }));
    }

    public void Read(ISavedGameMetadata game, Action<RequestStatus, byte[]> answer) => AskCloud(
        nameof(Read), game.Filename, [], answer, () => (RequestStatus.Success, cloud.Find(game.Filename)?.Data ?? []));

    public void Commit(
        ISavedGameMetadata game, byte[] data, TimeSpan timePlayed, string description,
        Action<RequestStatus, ISavedGameMetadata?> answer)
    {
        var written = new CloudGame(game.Filename, description, timePlayed, Clock.UtcNow);
        AskCloud(nameof(Commit), game.Filename, null, answer, () =>
        {
            // Without a stored copy the comparison with null is false, and the game is stored.
            // Against a stored 2 hours, 1 hour 59 is refused, while an equal 2 hours replaces the
            // copy.
            if (cloud.Find(game.Filename)?.Game.TotalTimePlayed > timePlayed)
                return (RequestStatus.BadInputError, null);
            cloud.Store(written, data);
            return (RequestStatus.Success, written);
        });
    }

    public void Delete(ISavedGameMetadata game, Action<RequestStatus> answer) =>
        AskCloud(nameof(Delete), game.Filename, false, (status, _) => answer(status), () =>
        {
            cloud.Delete(game.Filename);
            return (RequestStatus.Success, true);
        });

    public void ShowPicker(string title, int mostGames, Action<PickerStatus, ISavedGameMetadata?> answer) =>
        CloudGamePicker.instance.Offer(title, mostGames, answer);

    private void AskCloud<T>(
        string request, string? name, T nothing, Action<RequestStatus, T> answer, Func<(RequestStatus, T)> work)
    {
        // The first failing check wins. A network lost after the call does not change this status,
        // and a null name, as from FetchAll, skips the name check.
        var admission = !IsSignedIn ? RequestStatus.AuthenticationError
            : !Network.IsReachable ? RequestStatus.TimeoutError
            : name is not null && !CloudFolder.IsName(name) ? RequestStatus.BadInputError
            : RequestStatus.Success;
        Ask(cloudRequests, request, () =>
        {
            // A refusal goes through the queue too, so it keeps its place among the answers and
            // arrives in a later frame.
            var (status, result) = admission == RequestStatus.Success ? work() : (admission, nothing);
            return () => answer(status, result);
        }, () => answer(RequestStatus.InternalError, nothing));
    }
}
