namespace Brindlemark.Bot;

/// <summary>Answers, by real presses, whatever lesson or window comes up, and returns to the shop.</summary>
public sealed class LessonReader(TestGame game)
{
    private const float LETTERS_A_SECOND = 20;
    private const int MOST_PRESSES = 300;

    private TutorialStep? lastRead;

    public static bool IsInterrupted =>
        LessonSetUp.Playing is not null || NavigationPanel.Topmost != BackKeyTarget.Screen;

    // These are left at once: the newcomer would stay to collect what is ready, even with the bags full.
    private static bool IsInARoom => Manager.gameState is GameState.Heroes or GameState.Crafting or GameState.Store;

    public void ReturnToShop()
    {
        for (var presses = 0; IsInterrupted || Manager.gameState != GameState.MainMenu; presses++)
        {
            if (presses > MOST_PRESSES)
                throw new VisitException($"Stuck in {Manager.gameState}, lesson '{LessonSetUp.Playing?.name}'.");
            Read();
            var control = !IsInterrupted && IsInARoom ? game.Find("navBack") : Newcomer.NextControl();
            if (control?.Name == Newcomer.NAME_FIELD)
                game.Type(control.Name, Names.Next);
            else if (control is not null)
                game.Click(control);
            game.WaitAMoment();
        }
    }

    /// <summary>Opens a room and leaves it, since lessons and stories begin when a screen opens or closes.</summary>
    public void VisitRoom(string drawer)
    {
        game.Click(drawer);
        game.WaitAMoment();
        ReturnToShop();
        game.WaitAMoment();
        ReturnToShop();
    }

    private void Read()
    {
        if (LessonSetUp.Playing?.currentStep is not { } step || step == lastRead)
            return;
        lastRead = step;
        for (var i = 0; i < Markup.Strip(step.stepInstructions).Length / LETTERS_A_SECOND; i++)
            game.RunFrame(1);
    }
}
