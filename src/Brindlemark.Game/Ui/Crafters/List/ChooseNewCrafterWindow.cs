/*
 * Lists the professions as tiles and hires one after a confirmation. Init builds the hidden window
 * and subscribes Show to ShowWindow; Show fills the tiles and pushes the game state. A tile's
 * press leads through Ask to a dialog, whose hire button calls AddNewCrafter, and that pays, adds
 * the crafter and pops the state again.
 */
namespace Brindlemark.Game.Ui.Crafters;

/// <summary>
/// The short way of hiring, for lessons: the player picks a profession and the crafter is named after it. Nothing in
/// the game opens it: lessons, too, hire in <see cref="Staff.ChooseNewHeroWindow"/>.
/// </summary>
public sealed class ChooseNewCrafterWindow : InitializeableComponent
{
    public static Action? ShowWindow;

    private static StateKeeper? keeper;

    private Pool<NewHireItem> tiles = null!;

    /// <summary>
    /// Also false before Init, while keeper is still null.
    /// </summary>
    public static bool isOpen => keeper is { IsOpen: true };

    /// <summary>
    /// Looked up at each use, so tiles and dialog show the price of the moment they were filled.
    /// </summary>
    private static int Price => GameManager.instance.priceForNextCrafter;

    public override void Init()
    {
        IsActive = false;
        var column = new Column { Gap = 24 };
        tiles = new(column, () => new NewHireItem());
        Add(new Room(RoomLook.Crafters, "Hire Crafter"));
        Add(new ThemedScrollView
        {
            Place = Place.Fill(0, 274, 8, 238), Padding = (40, 16, 32, 40), Children = [column],
        });
        ShowWindow += Show;
        keeper = StateKeeper.Keep(this, [GameState.ChooseNewCrafter]);
    }

    public void Show()
    {
        var build = GameManager.instance.bundleVersionCode;
        // Professions meant for a later build are left out: with build 40 running, one marked 40
        // appears and one marked 41 does not.
        tiles.Show(CrafterDatabase.instance.crafterTemplates.Where(profession => profession.build <= build), FillTile);
        IsActive = true;
        GameManager.instance.PushGameStateToStack(GameState.ChooseNewCrafter);
        MoveToFront();
    }

    public void DisplayForTutorialOnHiring()
    {
        // Matches the names that FillTile makes from crafterName, so changing that pattern or a
        // profession's name means changing this line too. Show must have filled the tiles first.
        foreach (var tile in tiles.Active)
            tile.IsActive = tile.Name is "Hire_Alchemist_Entry" or "Hire_Tailor_Entry";
    }

    /// <summary>Pays for and hires a crafter, and closes the window; false when the gold is short.</summary>
    public bool AddNewCrafter(string professionUID)
    {
        var (game, price) = (PlayerData.instance, Price);
        // Having exactly the price is enough: 500 gold at a price of 500 leaves 0.
        if (game.gold < price)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD);
            return false;
        }
        // Looked up before any gold is taken, so an unknown uid fails with nothing paid.
        var name = CrafterDatabase.GetCrafterTemplateByUID(professionUID)!.crafterName;
        SoundManager.instance.DoGoldComingIn();
        game.gold -= price;
        game.crafters.Add(new CrafterData(professionUID, name));
        CraftersList.RefreshCraftersList?.Invoke();
        GameManager.instance.PopGameStateFromStack();
        AnalyticsUtils.RecordHireCrafter(name, price);
        return true;
    }

    private void FillTile(NewHireItem tile, CrafterTemplate profession)
    {
        var hired = PlayerData.instance.CrafterCountOfType(profession.uid);
        // The note appears only from the first hire on, so a new profession shows its bare name.
        var note = hired > 0 ? $" <size=40><color=white><i>[{hired} Hired]</i></color></size>" : "";
        tile.Name = $"Hire_{profession.crafterName}_Entry";
        tile.Setup(profession.uid, profession.crafterName + note, profession.displaySprite, Price, null,
            _ => Ask(profession));
    }

    private void Ask(CrafterTemplate profession)
    {
        var cancel = DialogButtonSpecification.Cancel();
        var hire = new DialogButtonSpecification
        {
            caption = BrindlemarkUtils.AmountToLocalFormat(Price), spriteId = DialogBox.COINICON_SPRITE,
            buttonColor = DialogBox.BUTTON_COLOR_GREEN, isBackwardNavigation = true,
            buttonCallback = () =>
            {
                // The dialog is asked to close only after a successful hire. When gold is short,
                // AddNewCrafter has already shown the message.
                if (AddNewCrafter(profession.uid))
                    DialogBox.RequestCloseDialog?.Invoke();
            },
        };
        DialogBox.RequestShowDialog?.Invoke(
            "New Crafter", $"Hire {profession.crafterName}?", DialogBox.HIRECRAFTER_SPRITE, cancel, hire);
    }
}
