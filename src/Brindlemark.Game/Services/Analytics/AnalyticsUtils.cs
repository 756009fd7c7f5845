/*
 * Builds analytics events from the live game, the device and the build, and passes each to OnEvent
 * as a name with a dictionary. The public functions choose the values, the private properties read
 * the shared ones afresh at each use, and SendLesson, SendVideo and SendPurchase add what related
 * events have in common. All of them end in Send. Timing matters: the figures are those at the
 * moment of the call, and functions that use GoldBefore expect the price to have been deducted
 * already.
 */
using Value = (string Key, object Content);

namespace Brindlemark.Game.Services;

/// <summary>One function for each analytics event. The events have no effect inside the game.</summary>
public static class AnalyticsUtils
{
    public const string EVENT_GAME_STARTED = "GameStarted";
    public const string SKILL_TYPE_HERO = "LearnHeroSkill";
    public const string SKILL_TYPE_CRAFTER = "LearnCrafterSkill";

    /// <summary>Every event, with its values in order; <see cref="ServicesInitializer"/> writes it down.</summary>
    public static Action<string, Dictionary<string, object>>? OnEvent;

    /// <summary>
    /// Nearly every event reads this, so a game must be live when it is raised; otherwise the first
    /// value read throws.
    /// </summary>
    private static PlayerData Game => PlayerData.instance;
    private static Value Sessions => ("sessionsPlayed", Game.sessionsPlayed);
    private static Value SessionLength => ("sessionLength", (float)Clock.RealTime);
    /// <summary>
    /// Adds the stretch since lastStartedSeconds to the stored total, dropping the fraction: 3600
    /// stored, clock at 125.7 and start at 100.2 give 3600 + 25 = 3625. If secondsPlayed already
    /// held that stretch, it would be counted twice.
    /// </summary>
    private static Value PlayTime =>
        ("totalPlayTime", Game.secondsPlayed + (long)(Clock.RealTime - Game.lastStartedSeconds));
    private static Value Expeditions => ("expeditionsCompleted", Game.numberOfExpeditions);
    private static Value Crafted => ("itemsCrafted", Game.numberOfItemsCrafted);
    private static Value Heroes => ("heroCount", Game.heroes.Count);
    private static Value Crafters => ("crafterCount", Game.crafters.Count);
    /// <summary>
    /// Version and bundle code in one text: "1.4" and 57 give "1.4b57".
    /// </summary>
    private static Value Build => (
        "build",
        $"{BuildReleaseHistory.instance.latestVersion}b{BuildReleaseHistory.instance.latestBundleVersionCode}");

    /// <summary>
    /// The three counts share one text: 20 slots, 3 heroes and 2 crafters give "20|3|2".
    /// secondsPlayed goes out as stored, without the running stretch that PlayTime adds.
    /// </summary>
    public static void RaiseGameStartedEvent() => Send(
        EVENT_GAME_STARTED,
        ("INV_HERO_CRAFTER_COUNTS", $"{Game.inventoryOwnedSlots}|{Game.heroes.Count}|{Game.crafters.Count}"),
        ("tutorialsCompleted", Game.completedTutorialCount), Build, Sessions, Expeditions, Crafted,
        ("secondsPlayed", Game.secondsPlayed));

    public static void RecordTutorialStart(string tutorialName) => SendLesson("TutorialStarted", tutorialName);

    public static void RecordTutorialCompleted(string tutorialName) => SendLesson("TutorialCompleted", tutorialName);

    public static void RecordTutorialAbandoned(string tutorialName, int stepNumber) =>
        SendLesson("TutorialAbandoned", tutorialName, ("stepNumber", stepNumber));

    public static void RaiseWatchRewardedAd(string placementId) => SendVideo("WatchRewardedAd", placementId);

    public static void RaiseWatchRewardedAdComplete(string placementId) =>
        SendVideo("WatchRewardedAdComplete", placementId);

    public static void RecordShopSlotPurchase(long pricePaid) => SendPurchase("PurchaseShopSlot", pricePaid);

    public static void RecordInventorySlotPurchase(long pricePaid) => SendPurchase("PurchaseInventorySlot", pricePaid);

    /// <summary>
    /// Call it after the price is paid but with the price still at hand, because GoldBefore adds it
    /// back.
    /// </summary>
    public static void RecordHireNewHero(string className, int avatarId, long pricePaid) => Send(
        "HireHero", ("heroClass", className), ("heroSpriteId", avatarId), ("heroPrice", pricePaid),
        GoldBefore(pricePaid), Sessions, SessionLength, PlayTime, Expeditions, Heroes);

    /// <summary>
    /// A location that the world no longer has is sent as an empty name, so the value is never
    /// null. The hero must still carry the details of the death when this is called.
    /// </summary>
    public static void RecordHeroDeath(HeroData hero) => Send(
        "HeroKilled", ("heroClass", hero.heroClassName), ("heroLevel", hero.level),
        ("killedLocationUID", hero.killedLocationUID),
        ("killedLocation", WorldDatabase.GetWorldLocationByUID(hero.killedLocationUID)?.name ?? ""),
        ("causeOfDeath", hero.causeOfDeath), Sessions, SessionLength, PlayTime, Expeditions);

    public static void RecordReviveHeroWithGold(
        string className, int level, long pricePaid, string killedLocationUID, string killedLocation,
        string causeOfDeath) => Send(
        "ReviveHeroGold", ("heroClass", className), ("heroLevel", level), ("revivePrice", pricePaid),
        ("killedLocationUID", killedLocationUID), ("killedLocation", killedLocation), ("causeOfDeath", causeOfDeath),
        GoldBefore(pricePaid), Sessions, SessionLength, PlayTime);

    /// <summary>
    /// An ad costs no gold, so GoldBefore(0) sends the current gold under the same key as the paid
    /// revival.
    /// </summary>
    public static void RecordReviveHeroWithAd(
        string className, int level, string killedLocationUID, string killedLocation, string causeOfDeath) => Send(
        "ReviveHeroWithAd", ("heroClass", className), ("heroLevel", level), ("killedLocationUID", killedLocationUID),
        ("killedLocation", killedLocation), ("causeOfDeath", causeOfDeath), GoldBefore(0), Sessions, SessionLength,
        PlayTime);

    public static void RecordHireCrafter(string professionName, long pricePaid) => Send(
        "HireCrafter", ("crafterTemplate", professionName), Crafters, ("crafterPrice", pricePaid),
        GoldBefore(pricePaid), SessionLength, Sessions, PlayTime, Expeditions, Crafted, Heroes);

    /// <summary>
    /// The event name comes from the caller and tells the kinds of learner apart. The keys stay the
    /// same, so crafterTemplate and crafterLevel carry the learner's template and level whoever it
    /// is.
    /// </summary>
    public static void RecordSkillLearned(
        string eventName, string learnerName, string skillName, string learnerTemplateName, int skillCount,
        long pricePaid, int skillPoints, int learnerLevel) => Send(
        eventName, ("crafterTemplate", learnerTemplateName), ("skillName", skillName), GoldBefore(pricePaid), Sessions,
        PlayTime, ("crafterLevel", learnerLevel), Crafters);

    /// <summary>
    /// Reads no game, only the device and the build, so it can be raised before a game is live.
    /// </summary>
    public static void RecordNewScreenSizeDetected()
    {
        var device = Device.Current;
        var (width, height) = device.ScreenSize;
        Send(
            "NewScreenSizeDetected", ("screenWidth", width), ("screenHeight", height),
            ("screenDimensions", $"{width}x{height}"), ("deviceModel", device.Model), ("deviceName", device.Name),
            ("deviceType", device.Kind), Build);
    }

    /// <summary>
    /// Gold as it was before paying: 900 left after a price of 100 gives 1000. Called before the
    /// deduction, it would be too high by the price.
    /// </summary>
    private static Value GoldBefore(long pricePaid) => ("playerGold", Game.gold + pricePaid);

    /// <summary>
    /// The details land between the tutorial's name and the device values; starting and completing
    /// pass none.
    /// </summary>
    private static void SendLesson(string eventName, string tutorialName, params Value[] details) => Send(
        eventName,
        [
            ("tutorialName", tutorialName), .. details, ("deviceUID", Device.Current.UniqueId),
            ("deviceName", Device.Current.Name), Sessions, PlayTime,
        ]);

    private static void SendVideo(string eventName, string placementId) => Send(
        eventName, ("rewardedAdPlacement", placementId), ("rewardedAdCount", Game.rewardedAdCount),
        ("inventorySlotCount", Game.inventoryOwnedSlots), Crafters, Sessions, Expeditions, Crafted, Heroes);

    /// <summary>
    /// Both slot purchases share these keys, so crafterPrice holds the price of the slot.
    /// playerGold is the gold at the time of the call, without the price added back: 900 left after
    /// paying 100 is sent as 900, where GoldBefore would give 1000.
    /// </summary>
    private static void SendPurchase(string eventName, long pricePaid) => Send(
        eventName, ("inventorySlotsAfter", Game.inventoryOwnedSlots), ("crafterNumber", Game.crafters.Count),
        ("crafterPrice", pricePaid), ("playerGold", Game.gold), Sessions, SessionLength, PlayTime, Expeditions, Crafted,
        Heroes);

    /// <summary>
    /// Keys must differ within one event, since ToDictionary throws on a repeated one; check this
    /// when adding a value to a shared helper. Without a listener no dictionary is built, but the
    /// values have been read by then, so a missing game still throws.
    /// </summary>
    private static void Send(string eventName, params Value[] values) =>
        OnEvent?.Invoke(eventName, values.ToDictionary(value => value.Key, value => value.Content));
}
