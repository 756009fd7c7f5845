/*
 * Shows a filtered list of perks on pooled rows and reports the choice through a callback. Callers
 * invoke the static ChoosePerk, which fills the rows and pushes the chooser's game state. A row's
 * button only runs the callback, so the callback has to leave that state, as ApplyChosenPerk does.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Staff;

/// <summary>Lists perks and hands the chosen one to whoever asked; the answer closes the window.</summary>
public sealed class ChoosePerkWindow : InitializeableComponent
{
    public delegate void OnPerkChoosingRequested(string title, List<string> exclusions, List<Perk> perks,
        Action<Perk>? chosenPerkAction);

    public static OnPerkChoosingRequested? ChoosePerk;

    private Room room = null!;
    private ThemedScrollView choosePerkWindow = null!;
    private Pool<ChoosePerkEntry> rows = null!;

    public override void Init()
    {
        var column = new Column { Padding = (40, 14, 40, 44), Gap = 20 };
        room = Add(new Room(RoomLook.Crafters, "Choose Perk"));
        choosePerkWindow = Add(new ThemedScrollView
        {
            Place = Place.Fill(0, Room.CONTENT_TOP - 14, 0, Painter.HEIGHT - Painter.BAR_TOP), Children = [column],
        });
        rows = new Pool<ChoosePerkEntry>(column, () => new ChoosePerkEntry());
        ChoosePerk += DisplayPerksToChoose;
    }

    /// <param name="exclusions">Names or uids of perks to leave out.</param>
    public void DisplayPerksToChoose(string title, List<string> exclusions, List<Perk> perks,
        Action<Perk>? chosenPerkAction)
    {
        room.Sign.Title = title;
        // Must be read before the push below, which makes the chooser itself the current state and
        // would lose who asked.
        room.Look = GameManager.instance.gameState is GameState.ChooseNewHero or GameState.HeroDetails
            ? RoomLook.Heroes
            : RoomLook.Crafters;
        // A match on either name or uid is enough to drop a perk. Rows are numbered after this
        // filter, so odd and even still alternate without gaps.
        var offered = perks.Where(perk => !exclusions.Contains(perk.perkName) && !exclusions.Contains(perk.uid));
        rows.Show(offered.Index(), (row, entry) => row.Setup(
            entry.Item, entry.Index, () => chosenPerkAction?.Invoke(entry.Item),
            () => QuickView.instance.Show(entry.Item)));
        choosePerkWindow.ScrollToTop();

        GameManager.instance.PushGameStateToStack(GameState.ChoosePerkList);
    }
}
