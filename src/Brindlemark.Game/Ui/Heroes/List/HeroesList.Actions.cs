using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Heroes;

// Where the one button of a row leads.
public sealed partial class HeroesList
{
    public const string HERO_REVIVED_CELEBRATOR = "{0} has revived!";
    public const string HASTEN_EXPEDITION = "Watch a Video Ad to complete the Expedition?";
    public const string QUESTION_REVIVE_HERO = "Do you wish to revive <i>{0}</i>?";

    private const float NO_GOLD_SECONDS = 1.2f;

    private HeroData? offeredHastening;

    private void HandleHeroAction(HeroData hero)
    {
        var activity = HeroTrips.ActivityOf(hero);
        if (HeroTrips.MapFor(hero) is { } worldUID)
            MapPanel.ShowMapForHero?.Invoke(hero, worldUID);
        else if (activity == HeroActivity.InvalidPlan)
            RefuseForPlan(hero);
        else if (activity == HeroActivity.Fallen)
            OfferRevival(hero);
        else if (activity == HeroActivity.UnderWay)
            OfferHastening(hero);
        else if (activity == HeroActivity.Finalizing)
            SoundManager.instance.DoInvalidActionBeep();
        else if (hero.expedition is { slotsMissingForLoot: > 0 })
            RefuseForFullBags();
        else if (hero.expedition is { combatSession: not null } trip)
            ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow?.Invoke(hero, trip);
    }

    private static void HandleHeroChosenForParty(HeroData hero)
    {
        if (HeroTrips.ActivityOf(hero) == HeroActivity.InvalidPlan)
        {
            RefuseForPlan(hero);
            return;
        }

        GameManager.instance.Leave(GameState.ChooseNewPartyMember);
        BeginExpeditionPanel.AddHeroToParty?.Invoke(hero);
    }

    private static void HandleChoiceCancelled()
    {
        GameManager.instance.Leave(GameState.ChooseNewPartyMember);
        BeginExpeditionPanel.AddHeroToPartyCancelled?.Invoke();
    }

    private static void HandleHireHero()
    {
        if (PlayerData.instance.gold >= GameManager.instance.priceForNextHero)
            ChooseNewHeroWindow.ChooseNewHero?.Invoke();
        else
            DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD, NO_GOLD_SECONDS);
    }

    private static void RefuseForFullBags()
    {
        DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, 1);
        TutorialManager.instance.CheckPlayNextTutorial();   // one explains it
    }

    private static void RefuseForPlan(HeroData hero)
    {
        SoundManager.instance.DoInvalidActionBeep();
        Float($"<color=red>{Markup.Literal(hero.heroName)} has an Invalid Battle Plan</color>");
    }

    private void OfferHastening(HeroData hero)
    {
        if (HeroTrips.HasteningRefusal(hero) is { } refusal)
        {
            Float(refusal.Text);
            return;
        }

        offeredHastening = hero;
        DialogBox.RequestShowDialog?.Invoke("Hasten Expedition", HASTEN_EXPEDITION, DialogBox.HOURGLASS_SPRITE,
            DialogButtonSpecification.Cancel(), null, Watch(AdPlacements.RUSH_EXPEDITION, () => HastenByVideo(hero)),
            () => offeredHastening = null);
    }

    private static void HastenByVideo(HeroData hero)
    {
        DialogBox.RequestCloseDialog?.Invoke();
        ChooseHeroEntry.RequestHastenExpedition?.Invoke(hero, true);
    }

    /// <summary>Nobody should sit through a video for a trip that has ended by itself.</summary>
    private void WithdrawLateHastening()
    {
        if (offeredHastening is { expeditionIsComplete: true } && !AdManager.showingInterstitial
            && DialogBox.currentContentAdId == AdPlacements.RUSH_EXPEDITION)
            DialogBox.RequestCloseDialog?.Invoke();
    }

    private static void OfferRevival(HeroData hero)
    {
        var pay = new DialogButtonSpecification
        {
            caption = $"{GameManager.instance.PriceReviveHero(hero):N0}", spriteId = DialogBox.COINICON_SPRITE,
            buttonCallback = () => ReviveForGold(hero),
        };
        var watch = HeroRevival.IsVideoOnOffer ? Watch(AdPlacements.REVIVE_HERO, () => ReviveByVideo(hero)) : null;
        var question = string.Format(QUESTION_REVIVE_HERO, Markup.Literal(hero.heroName));
        DialogBox.RequestShowDialog?.Invoke("Fallen Hero", question, DialogBox.REVIVE_SPRITE, pay, null, watch);
    }

    private static void ReviveForGold(HeroData hero)
    {
        if (HeroRevival.ReviveForGold(hero))
        {
            CelebrateRevival(hero);
            return;
        }

        DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD, NO_GOLD_SECONDS);
        OfferRevival(hero);   // a dialog's button acts once for each question
    }

    private static void ReviveByVideo(HeroData hero)
    {
        HeroRevival.ReviveByVideo(hero);
        CelebrateRevival(hero);
    }

    private static void CelebrateRevival(HeroData hero)
    {
        TextCelebrator.RequestCelebrator?.Invoke(string.Format(HERO_REVIVED_CELEBRATOR, Markup.Literal(hero.heroName)));
        SoundManager.instance.DoRevived();
        DialogBox.RequestCloseDialog?.Invoke();
    }

    private static DialogButtonSpecification Watch(string placementId, Action reward) => new()
    {
        caption = "Watch", buttonColor = DialogBox.BUTTON_COLOR_PURPLE, isForwardNavigation = true,
        adPlacementId = placementId, buttonCallback = reward,
    };

    private static void Float(string text) => FloatingTextManager.RequestShowText?.Invoke(text, null, true, false, 3);
}
