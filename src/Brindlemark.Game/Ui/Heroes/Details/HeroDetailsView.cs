using Brindlemark.Game.Ui.BattlePlans;
using Brindlemark.Game.Ui.Inspector;
using static Brindlemark.Game.Ui.Frame.DisplayErrorMessage;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The page of one hero: what is worn, the ways to plan, effects and class, and four tabs.</summary>
public sealed partial class HeroDetailsView : InitializeableComponent, IBarScreen
{
    public const string LAST_TAB_INDEX = "LAST_TAB_INDEX";

    public delegate void OnViewHero(HeroData hero, bool dungeonMode);

    public static HeroDetailsView? instance;
    public static OnViewHero? RequestHeroDetailsDisplay;

    private bool isInDungeon;
    private bool isStale;

    public HeroData? currentHero { get; private set; }

    BarOffer IBarScreen.Offer => new(HandleBack, SelectItemToConsume, NavigationPanel.FORWARDCAPTION_Consume);

    // Always set while the page shows, and only then can anything on it be pressed.
    private HeroData hero => currentHero!;

    public override void Init()
    {
        instance = this;
        BuildTree();
        HeroData.OnHeroRefresh += RefreshHeroDetails;
        RequestHeroDetailsDisplay += ShowHeroDetails;
    }

    public void ShowHeroDetails(HeroData? data, bool dungeonMode)
    {
        if (data is null)
        {
            Log.Error("Error - requested NULL HERO DETAILS!");
            return;
        }

        detailTabs.OpenAt(data == currentHero ? Preferences.GetInt(LAST_TAB_INDEX) : 0);
        (currentHero, isInDungeon) = (data, dungeonMode || data.isDungeoneering);
        if (IsShown)
            DisplayHeroDetails();
        GameManager.instance.PushGameStateToStack(GameState.HeroDetails);
        dismissTool.IsActive = GameManager.instance.gameStateStack is [.., GameState.Heroes];
        SoundManager.instance.DoButtonClick();
    }

    /// <summary>A fight refreshes a hero many times over; the page catches up once, with the frame.</summary>
    public void RefreshHeroDetails(HeroData refreshedHero) => isStale |= refreshedHero == currentHero;

    public void DisplayHeroDetails()
    {
        if (hero.hasExpiredTimeEffects)
            hero.RecalculateHeroDetails(null, expireTimeEffects: true, returnExtraBeltItems: false);
        HeroOutfitting.EmptyClosedHand(hero);

        (room.Sign.Title, room.Sign.Icon) = (Markup.Literal(hero.heroName), hero.heroClass?.displaySprite);
        detailTabs.DisplayHero(hero);
        isStale = false;
    }

    /// <summary>Claims one earned level, or says why it has to wait.</summary>
    public void CheckLevelUp()
    {
        if (currentHero is not { hasLevelledUp: true })
            return;

        if (HeroTraining.LevelRefusal(hero) is { } refusal)
            refusal.Show();
        else
            HeroLevelupDetails.DisplayLevelupDetails?.Invoke(hero);
    }

    public void PortraitClicked()
    {
        if (hero is { shown.currentHealth: <= 0, isOnExpedition: true })
            Request(EQUIP_WHILE_HERO_IS_QUESTING);
        else if (hero.shown.currentHealth <= 0)
            SoundManager.instance.DoInvalidActionBeep();
        else if (hero.hasLevelledUp)
            CheckLevelUp();
        else
            ShowQuickViewForClass();
    }

    public void ShowQuickViewForClass()
    {
        SoundManager.instance.DoButtonClick();
        if (hero.heroClass is { } kind)
            QuickView.instance.Show(kind);
    }

    public void ShowHeroEffects() => ActiveEffectsWindow.instance.DisplayEffectsForHero(hero);

    public void ShowBattlePlan()
    {
        var refusal = HeroReach.WhenOnTheRoadOrFallen(hero,
            CHANGEBATTLEPLAN_WHILE_HERO_IS_QUESTING, CHANGEBATTLEPLAN_WHILE_HERO_IS_UNCONSCIOUS, Refusal.LONG);
        if (refusal is null)
            BattlePlanWindow.ShowBattlePlanForHero?.Invoke(hero);
        else
            refusal.Show();
    }

    // Also on the way back from every list and window that this screen opens, so whatever they changed is shown.
    protected override void HandleEnabled()
    {
        if (currentHero is not null)
            DisplayHeroDetails();
    }

    protected override void HandleFrame()
    {
        if (isStale)
            DisplayHeroDetails();
    }

    private void HandleBack()
    {
        if (!detailTabs.CloseNoteOnBackKey())
            GameManager.instance.PopGameStateFromStack();
    }

    /// <summary>A tree needs the room, so above it the hero stands on a plank and without the wardrobe.</summary>
    private void DisplayHeader(int page)
    {
        var isBrief = page == HeroDetailsTabPanel.TABPAGE_SKILLTREE;
        (wardrobe.IsActive, briefHeader.IsActive) = (!isBrief, isBrief);
        detailTabs.Place = Place.Fill(0, isBrief ? BRIEF_TABS_TOP : TABS_TOP, 0, Painter.HEIGHT - Room.CONTENT_BOTTOM);
        if (isBrief)
        {
            briefFigure.Show(hero.shown, isInDungeon);
            textClass.Text = hero.heroClassName;
            textLPAvailable.Text = $"{hero.learningPointsAvailable}";
            textLPAvailable.Colour = hero.learningPointsAvailable > 0 ? Tone.BrassLight : Tone.TextSoft;
        }
        else
        {
            DisplayWardrobe();
        }
    }

    private void DisplayWardrobe()
    {
        var shown = hero.shown;
        figure.Show(shown, isInDungeon);
        wardrobe.Ground = isInDungeon ? Tone.Hex("24262B") : Skin.Board;
        imageSilhouette.Icon = SilhouetteDatabase.GetSilhouetteById(hero.heroSilhouetteId);
        classButton.Mark = hero.heroClass is { } kind ? Sprites.IconOf(kind.displaySprite) : "secret-book";
        invalidPlanMark.IsActive = !BrindlemarkUtils.IsHeroBattlePlanValid(hero.currentBattlePlan);
        badEffectsMark.IsActive = shown.healthStatus != "";
        textNoPockets.IsActive = shown.ItemIn(EquipmentSlotType.Belt) is null && shown.beltSlotsAvailable == 0;
        equipmentSlots.ForEach(slot => slot.DisplaySlotForHero(shown));
    }
}
