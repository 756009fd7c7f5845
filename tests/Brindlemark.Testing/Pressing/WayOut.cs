/*
 * Brings a game back to the main menu from wherever it is, and checks that a screen is neither
 * blank nor left with dead buttons. GoToMenu repeats StepBack until IsInMenu holds, while
 * CheckScreen only looks and is run by the presser after each deed. Failures are thrown as
 * VisitException.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Testing;

/// <summary>Leaves whatever is open by what the screen offers, and throws when a screen offers no way out.</summary>
public static class WayOut
{
    private const int MOST_TRIES = 120;

    private static GameState State => GameManager.instance.gameState;

    /// <summary>
    /// The state alone is not enough: a dialog or video may lie on top, or a lesson may still be
    /// playing.
    /// </summary>
    private static bool IsInMenu =>
        State == GameState.MainMenu && NavigationPanel.Topmost == BackKeyTarget.Screen && LessonSetUp.Playing is null;

    public static void GoToMenu(this TestGame game)
    {
        for (var tries = 0; !IsInMenu; tries++)
        {
            // Tested before stepping, so the visit fails only after 120 steps back.
            if (tries == MOST_TRIES)
                throw new VisitException($"There is no way from {Coverage.Screen} to the menu.");
            game.StepBack();
        }
        if (game.Stage.Pointer.Gate is not null || GameManager.instance.gameStateStack.Count > 0)
            throw new VisitException("The menu has something left over it or under it.");
    }

    /// <summary>Closes what lies on top, leaves a lesson by Next or Quit, and any other screen by Escape.</summary>
    public static void StepBack(this TestGame game)
    {
        // The order counts: a video goes first, and a quit being confirmed is answered before the
        // test for other things on top, which leaves those to Escape. Next stands before Quit, so
        // Quit is clicked only when no Next can be reached.
        string[] offers = NavigationPanel.Topmost == BackKeyTarget.Video ? ["SkipVideo"]
            : LessonSetUp.Playing is null ? []
            : LessonSetUp.View.isConfirmingQuit ? [DialogBox.DIALOG_BUTTON_2_NAME]
            : NavigationPanel.Topmost != BackKeyTarget.Screen ? []
            : [TutorialUI.NEXT_STEP_BUTTON_NAME, TutorialUI.QUIT_BUTTON_NAME];
        if (offers.SelectMany(game.FindAll).FirstOrDefault(game.IsReachable) is { } control)
            game.Click(control);
        else
            game.PressKey(Key.Escape);
        game.RunFrame(.3f);
    }

    public static void CheckScreen(this TestGame game)
    {
        if (game.Stage.Pointer is { Gate: null } pointer && pointer.NodeAt(game.Stage.Size / 2) is null)
            throw new VisitException($"{Coverage.Screen} is blank.");
        if (NavigationPanel.Topmost != BackKeyTarget.Screen)
            return;
        var (forward, back) = (NavigationPanel.OnNavigateForwardClick, NavigationPanel.OnNavigateBackWardClick);
        var isOffered = NavigationPanel.isForwardNavigationVisible && game.IsShown("navForward");
        if (isOffered && forward is null)
            throw new VisitException($"The forward button of {State} does nothing.");
        // A handler whose owner is no longer shown was left by an earlier screen. Forward counts
        // only while offered, back in either case; handlers that belong to no Node pass.
        foreach (var action in new[] { isOffered ? forward : null, back })
        {
            if (action?.Target is Node { IsShown: false } owner)
                throw new VisitException($"{State} still has {owner.Name}'s {action.Method.Name} on the bar.");
        }
    }
}
