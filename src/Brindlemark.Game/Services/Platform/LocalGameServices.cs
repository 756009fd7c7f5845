namespace Brindlemark.Game.Services;

/// <summary>The game services without a server: the cloud is a folder, and the player is the device.</summary>
/// <param name="home">Where progress and best scores are kept.</param>
public sealed partial class LocalGameServices(DataFolder home, DataFolder cloudFolder) : IGameServices
{
    // Two queues, so that a cloud folder that hangs keeps nothing else waiting.
    private readonly RequestQueue homeRequests = new(home is DiskFolder);
    private readonly RequestQueue cloudRequests = new(cloudFolder is DiskFolder);
    private bool isLogging;

    public bool IsActive { get; private set; }

    public bool IsSignedIn { get; private set; }

    public string PlayerName => Device.Current.Name;

    public void Activate(bool logsRequests) => (IsActive, isLogging) = (true, logsRequests);

    public void SignIn(Action<SignInStatus> answer) => homeRequests.Add(() => () =>
    {
        IsSignedIn = Network.IsReachable;
        answer(IsSignedIn ? SignInStatus.Success : SignInStatus.InternalError);
    });

    public bool AnswerOpenRequests() => homeRequests.AnswerAll() | cloudRequests.AnswerAll();

    /// <summary>Work that fails, for whatever reason, gives the other answer: somebody waits for one.</summary>
    private void Ask(RequestQueue queue, string request, Func<Action> work, Action failed)
    {
        if (isLogging)
            Log.Info($"LocalGameServices({request})");
        queue.Add(() =>
        {
            try
            {
                return work();
            }
            catch (IOException failure)
            {
                Log.Warning($"LocalGameServices({request}): {failure.Message}");
                return failed;
            }
            catch (Exception failure)
            {
                return failed + (() => Log.Fault($"LocalGameServices({request})", failure));
            }
        });
    }
}
