namespace Brindlemark.Testing;

/// <summary>Plays a fresh install as a calm <see cref="Newcomer"/>, and notes when things first happen.</summary>
public sealed class FirstEvening(TestGame game)
{
    public const string POTION = "first potion";
    public const string SHELF = "first shelf sale";
    public const string HERO_OUT = "first hero out";
    public const string HERO_HOME = "first hero home";
    public const string DEAL = "first deal with a customer";

    private const float SECONDS_TO_PRESS = 2;
    private const float SECONDS_TO_THINK_OF_A_NAME = 10;
    private const float LETTERS_A_SECOND = 15;
    private const float MOST_SECONDS = 900;

    private static readonly (string Name, Predicate<PlayerData> HasHappened)[] Firsts =
    [
        (POTION, player => player.numberOfItemsCrafted > 0),
        (SHELF, player => player.shopRevenue > 0),
        (HERO_OUT, player => player.activeExpeditions.Count > 0),
        (HERO_HOME, player => player is { numberOfExpeditions: > 0, activeExpeditions: [] }),
        (DEAL, player => player.numberOfTrades > 0),
    ];

    private TutorialStep? lastRead;

    /// <summary>Seconds since the start.</summary>
    public Dictionary<string, double> Times { get; } = [];

    public List<string> LessonsMet { get; } = [];

    public FirstEvening Play()
    {
        while (Times.Count < Firsts.Length && Clock.RealTime < MOST_SECONDS)
        {
            Read();
            var wanted = Newcomer.NextControl();
            game.RunFor(wanted?.Name == Newcomer.NAME_FIELD ? SECONDS_TO_THINK_OF_A_NAME : SECONDS_TO_PRESS);
            if (wanted is not null && wanted == Newcomer.NextControl())
                Press(wanted);
            foreach (var (name, _) in Firsts.Where(first => first.HasHappened(PlayerData.instance)))
                Times.TryAdd(name, Clock.RealTime);
        }
        return this;
    }

    private void Read()
    {
        if (LessonSetUp.Playing is not { } lesson || lesson.currentStep == lastRead)
            return;
        if (lesson.currentStepNumber == 0)
            LessonsMet.Add(lesson.name);
        lastRead = lesson.currentStep;
        game.RunFor(Markup.Strip(lastRead.stepInstructions).Length / LETTERS_A_SECOND);
    }

    private void Press(Node control)
    {
        if (control.Name == Newcomer.NAME_FIELD)
            game.Type(control.Name, "Maribel");
        else
            game.Click(control);
        game.RunFor(.3f);
    }
}
