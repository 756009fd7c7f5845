/*
 * Holds the two weighted lists from which the presser draws its random deeds, and the helpers that
 * carry them out. Run takes Interruptions for about one step in eighty and Gestures for the
 * others; Step then draws by weight, so "press", with 140 of 200, makes up 70% of gestures. Deeds
 * that stop and start the program go through StartAgain, which carries the log, the audit and the
 * coverage over to the new run.
 */
namespace Brindlemark.Testing;

public sealed partial class Presser
{
    private static readonly (int Width, int Height)[] Windows = [(360, 640), (450, 800), (360, 900), (1138, 640)];

    private static readonly string[] Words = ["Ada", "Bo Brindle", "", " ", "<b>{0}%", "Žofie ☕", new('W', 60)];

    /// <summary>What a player does with pointer and keys, or by leaving the game alone.</summary>
    public IReadOnlyList<Deed> Gestures => field ??=
    [
        new("press", 140, Press),
        new("double click", 12, spot => Array.ForEach([spot, spot], game.ClickAt)),
        new("hold", 8, spot => Hold(spot, () => Wait(dice.Range(.5f, 1.5f)))),
        new("Escape while holding", 2, spot => Hold(spot, () => game.PressKey(Key.Escape))),
        new("sleep while holding", 1, spot => Hold(spot, () => game.Sleep(TimeAway()))),
        new("Escape while dragging", 1, spot => Hold(spot, () =>
        {
            // Hold still releases at the spot first pressed, not here.
            game.Stage.Pointer.Move(targets.Anywhere());
            game.PressKey(Key.Escape);
        })),
        new("press and Escape", 3, spot =>
        {
            game.Stage.Pointer.Press(spot);
            game.Stage.Pointer.Release(spot);
            game.PressKey(Key.Escape);
        }),
        new("drag", 8, spot => game.Drag(spot, targets.ChooseNext().Spot)),
        new("swipe", 4, spot => game.Drag(spot, spot + new Vector2(dice.Range(-700f, 700), dice.Range(-200f, 200)))),
        new("wheel", 3, () => game.Stage.Pointer.Wheel(targets.Anywhere(), new(0, dice.Range(-6, 7)))),
        new("Escape", 6, () => game.PressKey(Key.Escape)),
        new("wait", 4, () => Wait(dice.Range(1f, 15))),
        new("sleep", 6, () => game.Sleep(TimeAway())),
        new("minimise", 1, () => game.Minimise(TimeAway())),
        new("resize", 1, Resize),
    ];

    private IReadOnlyList<Deed> Interruptions => field ??=
    [
        new("way out", 12, () =>
        {
            // Each route starts at MainMenu, so a new one is drawn only once the game is back
            // there.
            game.GoToMenu();
            targets.ChangeRoute();
        }),
        new("play elsewhere", 2, PlayElsewhere),
        new("restart", 2, Restart),
        new("kill", 2, () => StartAgain(game.Kill)),
    ];

    public void Restart()
    {
        // A local game is compared with the last save noted, so a restart must bring back what is
        // held now; a kill, which skips this, must bring back only the last real save.
        audit.NoteSave();
        StartAgain(game.Restart);
    }

    private void Press(Vector2 spot)
    {
        game.ClickAt(spot);
        if (game.Stage.Focus is null)
            return;
        // Reached only when the click left something in focus; selecting all first lets the new
        // text replace the old.
        game.Stage.PressKey(Key.SelectAll);
        game.Stage.Type(dice.Value < .6f ? $"Pat {dice.Range(0, 1000)}" : Words[dice.Range(0, Words.Length)]);
        if (dice.Value < .7f)
            game.PressKey(Key.Enter);
    }

    private void Hold(Vector2 spot, Action meanwhile)
    {
        game.Stage.Pointer.Press(spot);
        game.RunFrame();
        meanwhile();
        game.Stage.Pointer.Release(spot);
        game.RunFrame();
    }

    /// <summary>Puts a copy of the live game into the cloud, as if another machine had played it further.</summary>
    private void PlayElsewhere()
    {
        // Goes to the front of the noted saves, so the last one still serves for a local load.
        audit.NoteCloudCopy();
        game.PutInCloud(copy => copy.secondsPlayed += 600);
    }

    private void Resize()
    {
        var (width, height) = Windows[dice.Range(0, Windows.Length)];
        game.Stage.Resize(width, height);
    }

    /// <summary>Seconds for which the player is away: from a few to some days.</summary>
    private double TimeAway() => Math.Pow(10, dice.Range(.5f, 5.5f));

    private void StartAgain(Action<double, bool> stopAndStart)
    {
        // Must come before linesRead returns to 0, or errors not yet read would be missed. A start
        // clears all events, so the audit's check and Coverage.Listen follow it.
        ReadLog();
        stopAndStart(TimeAway(), false);
        linesRead = 0;
        audit.Check();
        Coverage.Listen();
        Wait(dice.Range(SECONDS_TO_START, 3));
    }
}
