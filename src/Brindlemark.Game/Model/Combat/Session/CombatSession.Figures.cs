/*
 * Gives a fight's state as figures and flags that are worked out at each read from the combatants,
 * the sides and the running expedition. Once the fighting is over, SettleOutcome calls
 * CreateSessionStatistics, which adds up the combatants' own counters into the session's totals.
 * The qualities divide those totals through Share, so in a new session they read 0 until then.
 */
namespace Brindlemark.Game.Model.Combat;

// The figures of a fight, which conditions may name. Qualities run from 0 to 1.
public sealed partial class CombatSession
{
    public ExpeditionData? expedition => ExpeditionData.FindRunning(expeditionId);

    /// <summary>There is nobody to fight: the party walks through a room that it has cleared before.</summary>
    public bool isWalk => expedition is { isInClearedRoom: true };
    /// <summary>
    /// A new list at each read, in the present order of combatants and with the fallen included.
    /// BeginRound sorts combatants by initiative, so leadHero can change from round to round.
    /// </summary>
    public List<HeroData> heroes => [.. combatants.Select(member => member.heroData).OfType<HeroData>()];
    public List<MOBInstance> MOBInstances => [.. combatants.Select(member => member.mobInstance).OfType<MOBInstance>()];
    public HeroData? leadHero => heroes.FirstOrDefault();
    public int liveMOBCount => MOBSide.liveMemberCount;

    /// <summary>
    /// Before round 1 the combatants still stand as InitCombat put them, heroes first.
    /// </summary>
    public CombatSide initiativeWinningSide =>
        combatants is [var first, ..] ? GetSideById(first.participantSideID) : heroSide;

    public float heroAttackQuality => Share(heroAttackHits2, heroAttackCount);
    public float mobAttackQuality => Share(mobAttackHits, mobAttackAttempts);
    /// <summary>
    /// The whole is successes plus attempts: 3 defends and 1 attempt give 3 / 4 = 0.75.
    /// </summary>
    public float heroDefendQuality => Share(heroDefends, heroDefends + heroDefendAttempts);
    public float heroEvadeQuality => Share(heroEvades, heroEvades + heroEvadeAttempts);
    public float heroTotalCombatQuality => (heroAttackQuality + heroDefendQuality + heroEvadeQuality) / 3;
    public float survivorCountPercentage => Share(survivingHeroCount, heroCount) * 100;
    /// <summary>
    /// Without DefaultIfEmpty, Average would throw when there are no heroes; with it the result is
    /// 0.
    /// </summary>
    public float averageHeroLevel => heroes.Select(hero => (float)hero.level).DefaultIfEmpty().Average();
    public float averageLuck => heroes.Select(hero => hero.bonusLuck).DefaultIfEmpty().Average();
    public float highestLuck => heroes.Select(hero => hero.bonusLuck).Append(0).Max();
    public float expeditionSecondsRemaining => leadHero?.expeditionSecondsRemaining ?? 0;

    /// <summary>
    /// Half the time is the way there: a trip of 600 seconds arrives at 300.
    /// </summary>
    public bool hasArrivedAtLocation =>
        expedition is { } trip && trip.secondsOnExpedition >= trip.secondsToCompleteExpedition / 2;

    public bool hasReturnedToRuzizu =>
        expedition is { } trip && trip.secondsOnExpedition >= trip.secondsToCompleteExpedition;

    /// <summary>
    /// Overwrites the totals, so a second call counts nothing twice. The fields must stand in the
    /// order in which Totals returns them: all are int, and the compiler would not notice a swap.
    /// </summary>
    public void CreateSessionStatistics()
    {
        (heroAttackHits2, heroAttackCount, heroDefends, heroDefendAttempts, heroEvades, heroEvadeAttempts) =
            Totals(combatants.FindAll(member => member.isHero));
        (mobAttackHits, mobAttackAttempts, mobDefends, mobDefendAttempts, mobEvades, mobEvadeAttempts) =
            Totals(combatants.FindAll(member => !member.isHero));

        static (int, int, int, int, int, int) Totals(List<CombatantOrderedParticipant> side) => (
            Total(side, member => (long)member.hitCount + member.hitImmobileCount),
            Total(side, member => member.attackCount),
            Total(side, member => member.defendCount), Total(side, member => member.defendAttempt),
            Total(side, member => member.evadeCount), Total(side, member => member.evadeAttempt));

        // An edited saved game may hold counts of any size, whose sum must not overflow.
        static int Total(List<CombatantOrderedParticipant> side, Func<CombatantOrderedParticipant, long> count) =>
            int.CreateSaturating(side.Sum(count));
    }

    /// <summary>
    /// The cast must come before the division, as 3 / 4 in whole numbers is 0.
    /// </summary>
    internal static float Share(int part, int whole) => whole == 0 ? 0 : Maths.Clamp01((float)part / whole);
}
