/*
 * Opens a container from a crafter's bench or from a bag, and shows its contents in a window that
 * cannot be closed at first. Init publishes both ways in as static delegates; each calls
 * OpenContainerItem and pushes its own game state only if that succeeds. The bench way also awards
 * experience and may celebrate a new level. Once enabled, the dialog blocks the back key, reveals
 * the finds and starts the timer after which Hide works.
 */
using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Ui.Inventory;

/// <summary>
/// Opens a container, for a crafter who has worked on it or straight from a bag, and shows what was inside.
/// </summary>
public sealed partial class dialogChestOpening : InitializeableComponent, IBarScreen
{
    /// <summary>
    /// The title for a container whose template is unlockable; others get the one below.
    /// </summary>
    public const string CONTAINER_TYPE_LOCKED = "Unlocked";
    public const string CONTAINER_TYPE_OPENED = "Opened";

    // Seconds.
    private const float EMPTY_NOTICE_DELAY = 1.2f;
    /// <summary>
    /// Counted from the moment the dialog is enabled.
    /// </summary>
    private const float CLOSING_DELAY = 1.5f;
    private const float CELEBRATION_DELAY = .1f;
    private const float CELEBRATION_DELAY_AFTER_TRAP = 2.1f;

    /// <summary>
    /// Returns whether the container was opened.
    /// </summary>
    public static Func<Crafter, bool>? RequestToOpenLootContainer;

    /// <summary>
    /// Takes the inventory, the container's unique id, and what to do when it was opened and when not.
    /// </summary>
    public static Action<List<ItemQuantity>, string, Action?, Action?>? RequestToOpenInventoryContainer;

    public float progressBarAnimationTime = .5f;
    public float progressBarAnimationDelay;
    public SoundClip? emptyContainerSound = SoundLibrary.Find("sigh");

    private bool closingEnabled;
    /// <summary>
    /// Set by AwardExperience only if the reward raised the level, otherwise null. The celebration
    /// and the closing words of the progress bar depend on it.
    /// </summary>
    private CrafterData? levelledCrafter;

    BarOffer IBarScreen.Offer => new(Hide);

    public override void Init()
    {
        BuildTree();
        RequestToOpenLootContainer = crafter => OpenLootFromCrafter(crafter.crafterData);
        RequestToOpenInventoryContainer += OpenLootFromInventory;
    }

    protected override void HandleEnabled()
    {
        NavigationPanel.IgnoreBackKey();
        CallLater(EnableAfterDelay, CLOSING_DELAY);
        StartRoutine(RevealFinds());
    }

    /// <summary>
    /// Frees the back key even if the dialog goes before its timer did so, and cancels waiting
    /// calls, so that no sigh or celebration comes from a closed dialog. Calls are cancelled by
    /// method name, so a new delayed call needs its own line here.
    /// </summary>
    protected override void HandleDisabled()
    {
        NavigationPanel.CancelIgnoreBackKey();
        CancelCall(nameof(ShowEmptyText));
        CancelCall(nameof(EnableAfterDelay));
        CancelCall(nameof(DisplayCelebrator));
    }

    public bool OpenLootFromCrafter(CrafterData crafter)
    {
        // The container is looked up among those being opened, not in the inventory, which only
        // serves as the target of the opening.
        var containerId = crafter.currentCraftingRequest.currentUniqueItemId;
        if (PlayerData.instance.GetOpeningContainerById(containerId) is not { } container)
        {
            Log.Error($"dialogChestOpening(OpenLootFromCrafter): Crafter '{crafter.crafterName}' trying to open " +
                $"UID:{containerId} but could not be found in the opening container list!");
            return false;
        }

        // A failure ends here, before any state is pushed or experience awarded.
        if (!OpenContainerItem(PlayerData.instance.inventory, container, crafter))
            return false;

        GameManager.instance.PushGameStateToStack(GameState.OpeningContainerByCrafter);
        // Has to run before the check below, as it decides whether levelledCrafter is set.
        AwardExperience(crafter, container);
        var delay = container.trapConfiguration is null ? CELEBRATION_DELAY : CELEBRATION_DELAY_AFTER_TRAP;
        if (levelledCrafter is not null)
            CallLater(DisplayCelebrator, delay);
        return true;
    }

    /// <summary>
    /// Calls one of the two callbacks, if given: notOpened when the container is missing or could
    /// not be opened, opened after the state was pushed.
    /// </summary>
    public void OpenLootFromInventory(
        List<ItemQuantity> targetInventory, string currentUniqueItemId, Action? opened, Action? notOpened)
    {
        if (targetInventory.GetInventoryItemByUID(currentUniqueItemId) is not { } container
            || !OpenContainerItem(targetInventory, container, null))
        {
            notOpened?.Invoke();
            return;
        }

        // Replaces the title that OpenContainerItem chose, so a container from a bag is always
        // headed "Opened".
        window.Title = CONTAINER_TYPE_OPENED;
        (textExperience.Text, textExperience.Style, textExperience.Colour) =
            ("No Experience Awarded", TextStyle.Aside, Tone.TextSoft);
        // AwardExperience switches the bar on again for the next opening at a bench.
        animatedProgressBar.IsActive = false;
        GameManager.instance.PushGameStateToStack(GameState.OpeningContainerFromInventory);
        opened?.Invoke();
    }

    /// <summary>Does nothing in the first moments, so that a hasty finger cannot hide what was found.</summary>
    public void Hide()
    {
        if (!closingEnabled)
            return;

        // Switched off before the state is popped, so a second tap cannot pop the state below as
        // well.
        closingEnabled = false;
        SoundManager.instance.DoButtonClick();
        GameManager.instance.PopGameStateFromStack();
    }

    /// <summary>
    /// Shared by both ways in; a null opener means the container is opened in the bag. It fills the
    /// window but pushes no state, which is left to the caller.
    /// </summary>
    private bool OpenContainerItem(List<ItemQuantity> targetInventory, ItemInstance container, CrafterData? opener)
    {
        var contents = opener is null
            ? ContainerOpening.OpenInBag(targetInventory, container)
            : ContainerOpening.OpenAtBench(targetInventory, container, opener);
        // Null means that the container was not opened; an empty list means that it was, but held
        // nothing.
        if (contents is null)
            return false;

        closingEnabled = false;
        window.Title = container.itemTemplate!.isUnlockable ? CONTAINER_TYPE_LOCKED : CONTAINER_TYPE_OPENED;
        ShowContents(container, contents);
        // The notice comes after 1.2 seconds, a little before the Done button.
        if (contents.Count == 0)
            CallLater(ShowEmptyText, EMPTY_NOTICE_DELAY);
        return true;
    }

    private void AwardExperience(CrafterData crafter, ItemInstance container)
    {
        // Level and experience are noted before Reward changes them, as the bar has to start from
        // the old values.
        var (level, before) = (crafter.level, crafter.experience);
        var floor = crafter.crafterTemplate.GetXPForLevel(level);
        // The experience between this level and the next; 0 at the highest level, where there is
        // no next one to ask for.
        var span = crafter.isMaxLevel ? 0 : crafter.crafterTemplate.GetXPForLevel(level + 1) - floor;

        var (gain, bonus) = ContainerOpening.Reward(crafter, container);
        levelledCrafter = crafter.level > level ? crafter : null;

        (textExperience.Text, textExperience.Style) = ($"+{gain:N0} Experience!", TextStyle.Figure);
        textExperience.Colour = Tone.Experience.Lighter(.4f);
        animatedProgressBar.IsActive = true;
        // The bar counts from the start of the old level and stops at its end. If the level runs
        // from 1000 to 1500, 1200 before and a gain of 400 give a start of 200, an end of
        // Math.Min(600, 500) = 500 and a span of 500. The words for a new level are added by the
        // callback handed to the bar.
        animatedProgressBar.Setup(before - floor, Math.Min(before + gain - floor, span), span,
            span == 0 ? "Max Level" : "XP {0:N0}/{1:N0}",
            0, bonus, crafter.experience - before, progressBarAnimationTime, progressBarAnimationDelay,
            () => textExperience.Text += levelledCrafter is null ? "" : " LEVEL UP!!!");
    }

    private void ShowEmptyText()
    {
        objectEmptyContainer.IsActive = true;
        // The random factor varies the sound a little from one empty container to the next.
        SoundManager.instance.PlaySoundEffect(emptyContainerSound, Chance.Range(.9f, 1.1f));
    }

    private void EnableAfterDelay()
    {
        // The flag and the button change together, so Done is visible only when Hide will obey it.
        // The back key is freed in the same step.
        closingEnabled = objectButtonDone.IsActive = true;
        NavigationPanel.CancelIgnoreBackKey();
    }

    /// <summary>
    /// Scheduled only when levelledCrafter is set, which is why it is used here without a check.
    /// </summary>
    private void DisplayCelebrator()
    {
        SoundManager.instance.DoLevelUp();
        CrafterLevelupCelebrator.RequestCelebrator?.Invoke(
            levelledCrafter!.crafterTemplateUID, levelledCrafter.level, true, 0);
    }
}
