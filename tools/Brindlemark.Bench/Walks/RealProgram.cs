/*
 * Runs the desktop program's entry point in this process and steers it from a routine on the
 * game's own scheduler. A log line from the loading of the player's data starts that routine,
 * which either walks through the rooms and reports memory, or waits in one state and reports
 * processor use. At its end the routine asks the program to quit.
 */
using System.Diagnostics;
using Brindlemark.Desktop;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Bench;

/// <summary>The game's own program in this process, with a routine that takes the player's place and reports.</summary>
public static class RealProgram
{
    /// <summary>Followed by <see cref="WALKS"/> or a game state to wait in, then by the program's arguments.</summary>
    public const string OPTION = "--real-program";

    public const string WALKS = "walks";

    private const int LAST_WALK = 10;
    private const int FRAMES_AT_A_STOP = 2;
    private const float SECONDS_OF_REST = 6;
    private const float SETTLING_SECONDS = 30;

    /// <summary>Long enough for its share of customers, saves and new tunes.</summary>
    private const float WATCHED_SECONDS = 180;

    public static void Run(string task, string[] arguments)
    {
        // A logged fault ends the process at once with a failing exit code, so a broken run cannot
        // pass for a measured one.
        Log.OnFault += fault => Environment.FailFast(null, fault);
        Log.OnLine += Begin;
        // Both handlers must be attached before this call, as the game runs inside it.
        typeof(Host).Assembly.EntryPoint!.Invoke(null, [arguments]);

        // The first line that is sure to come from the main loop.
        void Begin(LogLevel level, string line)
        {
            if (!line.Contains(nameof(GameManager.LoadInitialPlayerData)))
                return;
            // Unsubscribing first keeps a later line with the same name from starting a second
            // routine.
            Log.OnLine -= Begin;
            new Scheduler().StartRoutine(Visit(task == WALKS ? Walks() : WaitIn(Enum.Parse<GameState>(task))));
        }
    }

    private static IEnumerable<Wait> Visit(IEnumerable<Wait> task)
    {
        yield return Wait.Seconds(3);
        Walk.ClearTheWay();
        // Passes the inner waits on one by one, so the scheduler sees a single routine.
        foreach (var wait in task)
            yield return wait;
        Device.Current.RequestQuit();
    }

    private static IEnumerable<Wait> Walks()
    {
        for (var walk = 1; walk <= LAST_WALK; walk++)
        {
            foreach (var stop in Walk.ThroughEveryRoom())
            {
                stop.Go();
                for (var frame = 0; frame < FRAMES_AT_A_STOP; frame++)
                    yield return Wait.Frame;
            }
            // Only walks 1, 5 and 10 are followed by a rest and a report; the others run straight
            // into the next walk.
            if (walk is not (1 or 5 or LAST_WALK))
                continue;
            yield return Wait.Seconds(SECONDS_OF_REST);
            FreshProcess.Report($"real program: memory after walk {walk} through every room", Megabytes);
        }
        // The peak counts from the start of the process, so it includes loading as well as the
        // walks.
        FreshProcess.Report("real program: the most memory in the midst of these hurried walks",
            Process.GetCurrentProcess().PeakWorkingSet64 / 1e6);
    }

    private static double Megabytes => Environment.WorkingSet / 1e6;

    private static IEnumerable<Wait> WaitIn(GameState state)
    {
        // The map is opened for a hero and a world, so setting the state alone is not enough here.
        if (state == GameState.QuestMap)
            MapPanel.ShowMapForHero!(PlayerData.instance.heroes[0], WorldDatabase.instance.worlds[0].uid);
        else
            GameManager.instance.SetGameState(state);
        yield return Wait.Seconds(SETTLING_SECONDS);
        var (busy, start) = (Environment.CpuUsage.TotalTime, Clock.RealTime);
        yield return Wait.Seconds(WATCHED_SECONDS);
        // Processor seconds per second of real time: 9 seconds of work in 180 give 0.05, reported
        // as 5. Time on several cores adds up, so the figure can pass 100.
        var share = (Environment.CpuUsage.TotalTime - busy).TotalSeconds / (Clock.RealTime - start);
        // Checked after the watch and before the report, so a game that ran out of work gives an
        // exception instead of a figure that is too low. The 1800 seconds of work in BusyGame
        // outlast the 210 spent here.
        var isAtWork = PlayerData.instance.crafters.TrueForAll(crafter => crafter.status == "crafting")
            && PlayerData.instance.heroes.TrueForAll(hero => HeroTrips.ActivityOf(hero) == HeroActivity.UnderWay);
        if (GameManager.instance.gameState != state || !isAtWork)
            throw new VisitException($"The game did not stay at work in {state}.");
        FreshProcess.Report($"{state}", 100 * share);
    }
}
