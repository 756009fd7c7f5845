/*
 * Gathers the choices for one hire in a Recruit and carries it out. HireNewHero and HireNewCrafter
 * both go through Show, which starts a fresh recruit, fills the tiles and pushes the game state.
 * The handlers change the recruit and then redraw from it, mostly through Refresh, so the recruit
 * and not the nodes holds the truth. AddNewHeroClass, offered on the bar once the name is usable,
 * either shows a refusal or hires and goes back.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Staff;

/// <summary>
/// The window in which a crafter is hired or a hero recruited: calling, face, name, pronouns and perk.
/// </summary>
public sealed partial class ChooseNewHeroWindow : InitializeableComponent, IBarScreen
{
    private const string CRAFTER_TITLE = "Hire Crafter";
    private const string CHOOSE_PERK = "Choose Perk";

    public static Action? ChooseNewHero;
    public static Action? ChooseNewCrafer;

    /// <summary>
    /// Null until the first Show and replaced at every one, so no choice carries over to the next
    /// hire.
    /// </summary>
    private Recruit recruit = null!;

    // The lessons' short window has the same game state, and shows in place of this one.
    private static bool IsReplaced => ChooseNewCrafterWindow.isOpen;

    /// <summary>
    /// The middle action is null while the name is empty or taken, and nothing at all is offered
    /// while the short window stands in.
    /// </summary>
    BarOffer IBarScreen.Offer =>
        IsReplaced ? default : new(NavigateBack, HasUsableName ? AddNewHeroClass : null, "Recruit");

    private bool HasUsableName => recruit.Name != "" && !recruit.IsNameTaken;

    public override void Init()
    {
        BuildTree();
        ChooseNewHero += HireNewHero;
        ChooseNewCrafer += HireNewCrafter;
    }

    public void HireNewHero() =>
        Show(HireNewMode.Hero, RoomLook.Heroes, "Recruit Hero", "Hiring Heroes", GameState.ChooseNewHero);

    public void HireNewCrafter() =>
        Show(HireNewMode.Crafter, RoomLook.Crafters, CRAFTER_TITLE, "Hiring Crafters", GameState.ChooseNewCrafter);

    // Also on the way back from the perk chooser.
    protected override void HandleEnabled()
    {
        // Show has set the recruit before it pushes the state, so Refresh finds one here.
        if (!IsReplaced)
            Refresh();
    }

    public void ChangeSilhouette(int direction)
    {
        recruit.ChangeSilhouette(direction);
        Refresh();
    }

    public void ChangePronouns()
    {
        recruit.ChangePronouns();
        DisplayPronouns();
    }

    public void DoQuickViewForCurrentClass()
    {
        if (recruit.Calling.Template is CrafterTemplate trade)
            QuickView.instance.Show(trade);
        else if (recruit.Calling.Template is HeroClassDefinition heroClass)
            QuickView.instance.Show(heroClass);
    }

    /// <summary>
    /// Leaves nothing out itself, as the recruit has already settled which perks are on offer.
    /// </summary>
    public void ChoosePerk() =>
        ChoosePerkWindow.ChoosePerk?.Invoke(CHOOSE_PERK, [], recruit.PerksOnOffer, ApplyChosenPerk);

    public void DisplayPerk()
    {
        if (recruit.chosenPerk is { } perk)
            QuickView.instance.Show(perk);
        else
            ChoosePerk();
    }

    /// <summary>
    /// A refusal is shown and the window stays open with the choices kept. Otherwise the hiring
    /// comes before the list's refresh, so that the list can include the newcomer.
    /// </summary>
    public void AddNewHeroClass()
    {
        if (recruit.HiringRefusal is { } refusal)
        {
            refusal.Show();
            return;
        }

        recruit.Hire();
        if (recruit.hireNewMode == HireNewMode.Hero)
            HeroesList.RefreshList?.Invoke(true);
        else
            CraftersList.RefreshCraftersList?.Invoke();
        NavigateBack();
    }

    public void NavigateBack() => GameManager.instance.PopGameStateFromStack();

    /// <summary>
    /// The order matters. The tiles are drawn from the new recruit, and the push enables the
    /// window, whose Refresh marks the selected face. Only then can that face be looked up and
    /// revealed, which is why it comes last, after the scroll to the top.
    /// </summary>
    private void Show(HireNewMode mode, RoomLook look, string title, string glossaryEntry, GameState state)
    {
        recruit = new Recruit(mode);
        (room.Look, room.Sign.Title, fixedGlossaryLink.link) = (look, title, glossaryEntry);
        inputTextField.Text = "";
        DisplayClasses();
        DisplayAvatars();
        avatarView.ScrollToTop();
        GameManager.instance.PushGameStateToStack(state);
        if (contentAvatars.Active.FirstOrDefault(tile => tile.isSelected) is { } firstFree)
            avatarView.Reveal(firstFree);
    }

    /// <summary>
    /// A tile's id is its place in the list of callings and becomes selectedClassId when tapped. A
    /// locked calling shows 0 as its number, whatever Hired says.
    /// </summary>
    private void DisplayClasses() => contentClasses.Show(recruit.Callings.Index(), (tile, entry) =>
    {
        tile.Setup(entry.Index, null, entry.Item.Picture, SelectClass);
        (tile.Name, tile.IsLocked) = ($"Class{entry.Index}", entry.Item.Refusal is not null);
        tile.numberAlreadyUsed = tile.IsLocked ? 0 : entry.Item.Hired;
    });

    private void DisplayAvatars() => contentAvatars.Show(AvatarDatabase.instance.avatarSprites.Index(), (tile, face) =>
    {
        tile.Setup(face.Index, null, face.Item, SelectAvatar);
        (tile.Name, tile.isInUse) = ($"Avatar{face.Index}", Recruit.isAvatarSpriteInUse(face.Index));
    });

    private void DisplayPronouns() => textPronouns.Value = recruit.Pronouns.demo;

    /// <summary>
    /// The first tap selects; a tap on the calling already selected opens its card as well.
    /// </summary>
    private void SelectClass(ClickableImageWithBackground tile)
    {
        SoundManager.instance.DoButtonClick();
        if (tile.id == recruit.selectedClassId)
            DoQuickViewForCurrentClass();
        recruit.selectedClassId = tile.id;
        Refresh();
    }

    private void SelectAvatar(ClickableImageWithBackground tile)
    {
        SoundManager.instance.DoButtonClick();
        recruit.selectedAvatarId = tile.id;
        Refresh();
        imageNewAvatar.Pop(1.08f);
    }

    /// <summary>
    /// No redraw is needed here: leaving the chooser enables this window again, and HandleEnabled
    /// refreshes it. The perk must therefore be stored before leaving.
    /// </summary>
    private void ApplyChosenPerk(Perk perk)
    {
        recruit.chosenPerk = perk;
        GameManager.instance.Leave(GameState.ChoosePerkList);
    }

    /// <summary>
    /// Compares the text with the old name, so the name is replaced only afterwards. From an empty
    /// name, "a" is no ending of it and the field becomes "A". From "Anna" to "nna" the rest is an
    /// ending, so it stays small. Emptied text counts as an ending too and is left alone. If
    /// setting the field calls this again, the names differ only in case and the second pass writes
    /// nothing.
    /// </summary>
    private void HandleNameTyped(string text)
    {
        // Whoever deletes the first letter is about to type another, and the second must not become a capital.
        var lostItsFront = recruit.Name.EndsWith(text.TrimEnd(), StringComparison.OrdinalIgnoreCase);
        recruit.Name = text;
        if (!lostItsFront)
            inputTextField.Text = text.UppercaseFirst();
        CheckComplete();
    }

    private void CheckComplete()
    {
        textError.IsActive = recruit.IsNameTaken;
        textNameHint.IsActive = recruit.Name == "";
    }

    /// <summary>
    /// Copies the recruit into all the nodes that depend on it, except the name field, which would
    /// otherwise be overwritten during typing. The price turns to the loss colour only when gold is
    /// below it: 500 against 500 is enough, 499 is not.
    /// </summary>
    private void Refresh()
    {
        var calling = recruit.Calling;
        foreach (var tile in contentClasses.Active)
            tile.isSelected = tile.id == recruit.selectedClassId;
        (textHeroClass.Text, textHeroClass.Colour) = (calling.Name, calling.Refusal is null ? Tone.Text : Tone.Loss);
        textClassDescription.Text = calling.Description;
        (price.Text, price.Colour) =
            ($"{recruit.Price:N0} gp", PlayerData.instance.gold < recruit.Price ? Tone.Loss : Tone.BrassLight);

        foreach (var tile in contentAvatars.Active)
            tile.isSelected = tile.id == recruit.selectedAvatarId;
        // An id outside the list gives an empty portrait instead of an exception.
        imageNewAvatar.Portrait = AvatarDatabase.instance.avatarSprites.ElementAtOrDefault(recruit.selectedAvatarId);
        imageSilhouette.Icon = SilhouetteDatabase.GetSilhouetteById(recruit.selectedSilhouetteId);
        DisplayPronouns();

        var perk = recruit.chosenPerk;
        imageChosenPerk.Icon = perk?.displaySprite ?? spriteDefaultNoPerk;
        textPerkName.Text = perk?.perkName ?? CHOOSE_PERK;
        (textPerkSummary.Text, textPerkSummary.Colour) =
            perk is null ? ("Everybody is good at something.", Tone.TextSoft) : (perk.briefImpactSummary, Tone.Gain);
        (perkButton.Mark, perkButton.Mood) = perk is null ? ("plus", ButtonMood.Confirm) : ("swap", ButtonMood.Plain);
        CheckComplete();
    }
}
