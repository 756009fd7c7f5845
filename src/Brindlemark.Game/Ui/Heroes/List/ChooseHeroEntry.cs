namespace Brindlemark.Game.Ui.Heroes;

/// <summary>One hero of the list: who it is, what it is doing, and the one button that takes it further.</summary>
public sealed partial class ChooseHeroEntry : Plank
{
    /// <summary>Ends a hero's expedition at once; the second argument asks for the celebration.</summary>
    public static Action<HeroData, bool>? RequestHastenExpedition;

    /// <summary>Hastening one expedition ends them all.</summary>
    public static bool cascadeHastening;

    private Action<HeroData>? selectActionCallback;
    private bool disableHeroDetails;
    private bool isStale;

    public ChooseHeroEntry() => BuildTree();

    public int listingIndex { get; private set; } = -1;

    public HeroData heroData { get; private set; } = null!;

    public static void OnHastenExpeditionRequested(HeroData hero, bool topRequest) =>
        HeroTrips.Hasten(hero, cascadeHastening, topRequest);

    /// <param name="isChoice">The row offers its hero to a party, and does not lead to the hero's page.</param>
    public void Setup(int index, HeroData data, Action<HeroData> selectAction, bool isChoice)
    {
        listingIndex = index;
        heroData = data;
        selectActionCallback = selectAction;
        disableHeroDetails = isChoice;
        DisplayHeroDetails();
    }

    public void DisplayHeroDetails()
    {
        (activity, ed, isStale) = (HeroTrips.ActivityOf(heroData), heroData.expedition, false);

        // The experience first: reading it credits what was gained on the road, which may bring a level to claim.
        experienceBar.Share = heroData.xpFiller;

        var shown = heroData.shown;
        portrait.Show(shown, isFallen: shown.currentHealth <= 0);
        (textName.Text, imageClass.Icon) = (Markup.Literal(heroData.heroName), heroData.heroClass?.displaySprite);
        var effectMark = shown.activeEffectCount > 0 ? "<color=yellow>*</color>" : "";
        textDetail.Text = $"{heroData.heroClassName}{effectMark} <color=orange>{shown.healthStatus}</color>";
        experienceBar.IsActive = ed is null && PlayerOptions.ShowXPProgressUnderHealth.Value;

        DisplayTools(shown);
        NameParts();
        DisplayActivity();
        CheckInventoryOverflow();
    }

    public void HeroActionClick() => selectActionCallback?.Invoke(heroData);

    public void HeroSpriteClick()
    {
        if (disableHeroDetails)
            SoundManager.instance.DoInvalidActionBeep();
        else
            HeroDetailsView.RequestHeroDetailsDisplay?.Invoke(heroData, false);
    }

    protected override void HandleEnabled()
    {
        HeroData.OnHeroRefresh += HandleHeroRefresh;
        GameEventManager.OnHeroExpeditionStarted += HandleExpeditionContinues;
    }

    protected override void HandleDisabled()
    {
        HeroData.OnHeroRefresh -= HandleHeroRefresh;
        GameEventManager.OnHeroExpeditionStarted -= HandleExpeditionContinues;
    }

    // A fight refreshes a hero at every blow; the row catches up once, with the frame.
    private void HandleHeroRefresh(HeroData hero) => isStale |= hero == heroData;

    private void HandleExpeditionContinues(ExpeditionData expedition, HeroData hero, bool isCancelled) =>
        HandleHeroRefresh(hero);

    private void HandleMiddleClick()
    {
        if (disableHeroDetails)
            HeroActionClick();
        else
            HeroSpriteClick();
    }

    private void DisplayTools(HeroData shown)
    {
        toolIcons.Show(
            PlayerOptions.ShowHeroTools.Value ? EquippingUtils.GetItemsInSlots(shown, EquippingUtils.beltSlots) : [],
            (icon, item) => icon.Icon = item.itemTemplate?.displaySprite);
    }

    /// <summary>Lessons point at a row by its class, or by its place in the list.</summary>
    private void NameParts()
    {
        var stem = Preferences.GetInt(TutorialStep.NAMING_CONVENTION) == 1
            ? $"Hero_{listingIndex}"
            : heroData.heroClassName;
        (actionButton.Name, middleBackground.Name) = ($"{stem}_action", $"{stem}_middle");
        heroBackground.Name = heroData.hasLevelledUp ? $"{stem}_type_levelled" : $"{stem}_type";
    }

    private void CheckInventoryOverflow()
    {
        var overflow = HeroTrips.OverflowOf(heroData);
        (textOverflow.Text, textOverflow.IsActive) = ($"{overflow}", overflow > 0);
    }
}
