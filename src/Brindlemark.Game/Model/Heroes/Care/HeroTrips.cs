namespace Brindlemark.Game.Model.Heroes;

/// <summary>Where a hero stands between two expeditions or on one, and what can be done about it.</summary>
public static class HeroTrips
{
    private const float SHORTEST_HASTENING = 5;   // seconds

    public static HeroActivity ActivityOf(HeroData hero) => hero.expedition switch
    {
        null when hero.currentHealth <= 0 => HeroActivity.Fallen,
        null when !BrindlemarkUtils.IsHeroBattlePlanValid(hero.currentBattlePlan) => HeroActivity.InvalidPlan,
        null => HeroActivity.Ready,
        { isDungeon: true, isWaitingForDirections: true } => HeroActivity.AwaitingOrders,
        { isTimeComplete: false } => HeroActivity.UnderWay,
        { combatSession.isCombatFinalized: false } => HeroActivity.Finalizing,
        { isDungeon: true, combatSession: null } => HeroActivity.AwaitingOrders,
        _ => HeroActivity.Complete,
    };

    /// <summary>The world whose map is the hero's next step, if a map is.</summary>
    public static string? MapFor(HeroData hero) => (ActivityOf(hero), hero.expedition) switch
    {
        (HeroActivity.Ready, _) =>
            (WorldDatabase.GetWorldByUID(hero.lastWorldViewed) ?? WorldDatabase.instance.worlds[0]).uid,
        (HeroActivity.AwaitingOrders, { } trip) => trip.worldUID,
        (_, { isClaimed: false, isInsideDungeon: true, world: { } dungeon }) => dungeon.uid,
        _ => null,
    };

    public static bool IsFreeToJoin(HeroData hero) => !hero.isOnExpedition && hero.currentHealth > 0;

    /// <summary>How many of the stacks that the party would bring home find no room there.</summary>
    public static int OverflowOf(HeroData hero) => hero.expedition switch
    {
        { isDungeon: true } trip => trip.expeditionOverflowCount,
        { isTimeComplete: true } trip => trip.slotsMissingForLoot,
        _ => 0,
    };

    /// <summary>Why no video is offered to end the hero's trip.</summary>
    public static Refusal? HasteningRefusal(HeroData hero) =>
        AdPlacements.RushRefusal(AdPlacements.RUSH_EXPEDITION)
        ?? (TutorialManager.tutorialIsInProgress || !AdManager.IsReady
            || hero.expeditionSecondsRemaining <= SHORTEST_HASTENING
            ? new("You cannot hasten the expedition at this time")
            : null);

    /// <summary>
    /// What a video earns: ends the hero's trip at once, or every trip. One that has ended by itself is left as it is.
    /// </summary>
    public static void Hasten(HeroData hero, bool endsEveryTrip, bool celebrates)
    {
        if (hero.expedition is not { } own)
            return;

        var trips = (endsEveryTrip ? PlayerData.instance.activeExpeditions : [own])
            .FindAll(trip => !trip.isTimeComplete);
        foreach (var trip in trips)
            trip.HastenExpedition(true, 1, 0, trip == own && (celebrates || !endsEveryTrip));
        if (trips.Count > 0)
            AdPlacements.NoteReward();
        GameManager.instance.CheckMainMenuOverlays();
    }

    /// <summary>Brings home whoever is on an expedition of which the game has no record.</summary>
    public static void RecallTheLost()
    {
        foreach (var hero in PlayerData.instance.heroes.Where(hero => hero.isOnExpedition && hero.expedition is null))
        {
            Log.Warning($"ERROR LOST EXPEDITION Id:{hero.expeditionId} when showing '{hero.heroName}'");
            hero.ClearExpeditionData(hero.expeditionId, true);
        }
    }
}
