namespace Brindlemark.Game.Services;

/// <summary>The one door to the game services.</summary>
public static class GameServices
{
    /// <summary>Null where there are none.</summary>
    public static IGameServices? Current;

    private static RequestQueue? chores;

    /// <summary>For the reading and writing of a whole game's text, which would cost a frame.</summary>
    /// <param name="work">Gives what the main loop is to do afterwards.</param>
    public static void WorkBesideLoop(Func<Action> work) =>
        (chores ??= new(DataFolder.Current is DiskFolder)).Add(work);

    /// <summary>Completes every transfer and report, and those that follow from them, without a frame.</summary>
    public static void Finish()
    {
        do
            Persistence.WaitForPendingWrites();
        while (chores?.AnswerAll() is true | Current?.AnswerOpenRequests() is true);
    }
}
