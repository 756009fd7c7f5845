/*
 * Plays a pretend job on the card with a repeating call once a second, using a counter of its own
 * and touching no crafter data.
 */
namespace Brindlemark.Game.Ui.Crafters;

// A lesson can let the card act out a job while no crafting takes place.
public sealed partial class Crafter
{
    private const int fakeCountDownTotal = 240;

    private int fakeCountDownSeconds;

    public void TutorialShowBusyCrafter()
    {
        (textTitle.Text, fakeCountDownSeconds) = ("Crafting Small Healing Potion", 0);
        ShowBusyLook();
        // Counts the first second at once, so the card opens at 239 left.
        TutorialCountingDown();
        // Drops an earlier run's timer, or two would count together.
        CancelCall(nameof(TutorialCountingDown));
        CallRepeating(TutorialCountingDown, 1, 1);
    }

    public void TutorialCountingDown()
    {
        fakeCountDownSeconds++;
        ShowTimeLeft(fakeCountDownTotal - fakeCountDownSeconds);
        // Without the cast, integer division would give 0 until the end.
        progressBar.Share = (float)fakeCountDownSeconds / fakeCountDownTotal;
        if (fakeCountDownSeconds >= fakeCountDownTotal)
            TutorialFinishedCrafting();
    }

    public void TutorialFinishedCrafting()
    {
        CancelCall(nameof(TutorialCountingDown));
        ShowComplete("Finished");
    }

    protected override void HandleDisabled() => CancelCall(nameof(TutorialCountingDown));
}
