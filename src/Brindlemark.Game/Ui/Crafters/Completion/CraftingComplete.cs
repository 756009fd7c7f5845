using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>Collects a finished job and shows what came of it, with the offer to make it again.</summary>
public sealed partial class CraftingComplete : InitializeableComponent, IBarScreen
{
    private const float DONE_BUTTON_DELAY = .5f;
    private const float BOOST_OFFER_DELAY = .1f;

    /// <summary>With the card, the made item and its ingredients; the job is still the crafter's current one.</summary>
    public static Action<Crafter, ItemInstance, List<ItemQuantity>>? OnCraftingComplete;

    // In seconds.
    public float xpAnimationTime = .5f;
    public float xpAnimationDelay = .2f;
    public float delayBeforeClosable = 1;

    public SoundClip? defaultCraftingCompleteSound = SoundLibrary.Find("recoveredItem");

    private CrafterData currentCrafterData = null!;
    private ItemInstance currentItem = null!;
    private string cannotCraftReason = "";
    private double timeCanClose;

    public bool canClose => Clock.RealTime >= timeCanClose;

    BarOffer IBarScreen.Offer => new(Hide);

    private bool bCanRepeatCrafting => cannotCraftReason == "";

    private ItemTemplate currentItemTemplate => currentItem.itemTemplate!;

    private bool IsBoostOnOffer => !TutorialManager.tutorialIsInProgress && boostButton.CheckOffer();

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        OnCraftingComplete += Show;
        StateKeeper.Keep(this, [GameState.CraftingComplete], HandleBarFilled);
    }

    public void Show(Crafter crafter, ItemInstance item, List<ItemQuantity> ingredientsUsed)
    {
        (currentCrafterData, currentItem) = (crafter.crafterData, item);
        GameManager.instance.PushGameStateToStack(GameState.CraftingComplete);
        var harvest = CraftingHarvest.Collect(currentCrafterData, item, ingredientsUsed);
        cannotCraftReason = CraftingHarvest.RepeatRefusal(currentCrafterData, currentItemTemplate)?.Text ?? "";

        MoveToFront();
        IsActive = true;
        ShowItem(harvest);
        ShowExperience(harvest);
        PlaySound(currentItemTemplate);
    }

    public void Hide()
    {
        if (!IsActive)
            return;
        IsActive = false;
        CraftersList.RefreshCraftersList?.Invoke();
        GameManager.instance.PopGameStateFromStack();
    }

    public void RepeatCrafting()
    {
        if (!canClose)
        {
            SoundManager.instance.DoInvalidActionBeep();
        }
        else if (!bCanRepeatCrafting)
        {
            DisplayErrorMessage.RequestShowError?.Invoke(cannotCraftReason, 1, false, false);
        }
        else
        {
            SoundManager.instance.DoButtonClick();
            Hide();
            CraftersList.GetCrafterById?.Invoke(currentCrafterData.crafterId)?.RepeatCrafting(currentItemTemplate);
        }
    }

    protected override void HandleEnabled()
    {
        timeCanClose = Clock.RealTime + delayBeforeClosable;
        repeatButton.IsActive = doneButton.IsActive = boostButton.IsActive = levelUpMark.IsActive = false;
        repeatButton.Mood = bCanRepeatCrafting ? ButtonMood.Plain : ButtonMood.Off;
        boostPlace.IsActive = IsBoostOnOffer; // kept free from the start, so that no button moves under the finger
        CallLater(() => Reveal(doneButton), DONE_BUTTON_DELAY);
    }

    protected override void HandleDisabled()
    {
        CancelCalls();
        currentCrafterData.CheckIdleStatus();
    }

    private void HandleClosingPress()
    {
        if (!canClose)
        {
            SoundManager.instance.DoInvalidActionBeep();
            return;
        }
        SoundManager.instance.DoButtonClick();
        Hide();
    }

    private void HandleInspect()
    {
        SoundManager.instance.DoButtonClick();
        QuickView.instance.Show(currentItem, true, false);
    }

    private void HandleBarFilled()
    {
        Reveal(repeatButton);
        if (currentCrafterData.hasLevelledUp)
            Reveal(levelUpMark);
        CallLater(OfferBoost, BOOST_OFFER_DELAY);
    }

    private void OfferBoost()
    {
        if (IsBoostOnOffer)
            Reveal(boostButton);
    }

    private void ShowItem(CraftingHarvest harvest)
    {
        var item = harvest.Item;
        (itemTile.Icon, itemTile.Quality) = (item.itemTemplate!.displaySprite, item.qualityBand);
        itemTile.Count = harvest.Count > 1 ? $"x{harvest.Count}" : "";
        (textItemName.Text, textQuality.Text) = (item.itemName, item.qualityLevel.QualityDisplay(item.itemQualityInt));
        itemTile.Tween(Tweens.SCALE, .45f, Ease.OutBack, share => itemTile.Scale = float.Lerp(.3f, 1, share));
        sparks.Burst(10 + 3 * item.qualityBand);
    }

    /// <summary>The bar spans the level that the crafter had, and stops at its end.</summary>
    private void ShowExperience(CraftingHarvest harvest)
    {
        var profession = currentCrafterData.crafterTemplate;
        var previousExperience = profession.GetXPForLevel(harvest.LevelBefore);
        var neededExperience = profession.GetXPForLevel(harvest.LevelBefore + 1);
        var currentNeededRelativeExperience = neededExperience - previousExperience;
        var before = harvest.ExperienceBefore - previousExperience;
        var (from, to, whole, format) = currentNeededRelativeExperience > 0
            ? (before, Math.Min(currentNeededRelativeExperience, before + harvest.totalExperienceGiven),
                currentNeededRelativeExperience, "XP  {0:N0} / {1:N0}")
            : (1, 1, 1, Crafter.MAX_LEVEL_CAPTION);
        textExperience.Text = $"+{harvest.totalExperienceGiven:N0} XP";
        experienceBar.Setup(from, to, whole, format, 0, 0, harvest.totalExperienceGiven, xpAnimationTime,
            xpAnimationDelay, HandleBarFilled);
    }

    private void PlaySound(ItemTemplate template)
    {
        if (template.suppressCraftingSound)
            return;
        var clip = template.craftedSoundClip ?? currentCrafterData.crafterTemplate.defaultCraftingSound;
        SoundManager.instance.PlaySoundEffect(clip ?? defaultCraftingCompleteSound, Chance.Range(.95f, 1.05f));
    }

    private static void Reveal(Node node)
    {
        node.IsActive = true;
        node.Pop(.8f, .2f);
    }
}
