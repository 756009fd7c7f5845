namespace Brindlemark.Testing;

/// <summary>
/// Presses, drags and types at random, and throws at the first thing that is wrong: a fault, an error in the log, a
/// screen without a way out, or items that come or go without a reason.
/// </summary>
public sealed partial class Presser
{
    private const int STEPS_REMEMBERED = 40;
    private const float SECONDS_TO_START = .3f;

    private readonly TestGame game;
    private readonly Generator dice;
    private readonly TargetChooser targets;
    private readonly ItemAudit audit;
    private readonly Queue<string> story = [];
    private int linesRead;

    public Presser(TestGame game, int seed, Coverage? coverage = null)
    {
        (this.game, dice, Coverage) = (game, new(seed), coverage ?? new());
        (targets, audit) = (new(game, dice, Coverage), new(game));
        Coverage.Listen();
    }

    public Coverage Coverage { get; }

    public int Steps { get; private set; }

    /// <summary>The last deeds, the latest last.</summary>
    public string Story => string.Join('\n', story);

    public void Run(int steps)
    {
        Wait(SECONDS_TO_START);
        for (var i = 0; i < steps; i++)
            Step(dice.Value < .012f ? Interruptions : Gestures);
    }

    /// <summary>Does one of these deeds, and looks at what has come of it.</summary>
    public void Step(IReadOnlyList<Deed> deeds)
    {
        var lot = dice.Range(0, deeds.Sum(deed => deed.Weight));
        var chosen = deeds.First(deed => (lot -= deed.Weight) < 0);
        try
        {
            Do(chosen);
            ReadLog();
            game.CheckScreen();
            Coverage.NoteScreen();
        }
        catch (Exception failure)
        {
            throw new VisitException($"{failure.Message}\nafter\n{Story}", failure);
        }
    }

    private void Do(Deed deed)
    {
        var (spot, name) = deed.IsAimed ? targets.ChooseNext() : default;
        story.Enqueue($"{++Steps} {Coverage.Screen}{(LessonSetUp.Playing is { } lesson ? $" ({lesson.name})" : "")}: "
            + $"{deed.Name} {name}");
        if (story.Count > STEPS_REMEMBERED)
            story.Dequeue();
        Coverage.Note(deed.Name);
        var (player, missions) = (PlayerData.instance, PlayerData.instance.missionsCompleted);
        deed.Do(spot);
        if (player.missionsCompleted > missions)
            Coverage.Note("mission claimed");
        Wait(dice.Value < .25f ? 0 : dice.Range(.4f, .9f));
        if (Device.Current.IsQuitRequested)
            Restart();
        if (dice.Value < .03f)
            Paint();
    }

    /// <summary>
    /// Runs a few long frames. Before each, all that was begun on other threads is finished, so that a seed always goes
    /// the same way.
    /// </summary>
    private void Wait(float seconds)
    {
        var frames = (int)Math.Ceiling(Math.Max(seconds, Math.Min(3, seconds * 10)));
        for (var i = 0; i < frames; i++)
        {
            Persistence.WaitForPendingWrites();
            GameServices.Finish();
            game.RunFrame(seconds / frames);
        }
    }

    private void Paint()
    {
        using var recorder = new SKPictureRecorder();
        game.Stage.Paint(recorder.BeginRecording(SKRect.Create(game.Stage.PixelSize)));
    }

    private void ReadLog()
    {
        for (; linesRead < TestGame.LogLines.Count; linesRead++)
        {
            if (TestGame.LogLines[linesRead] is (LogLevel.Error, var message))
                throw new VisitException($"The log says: {message}");
        }
    }
}
