/*
 * Holds the fixed texts of the combat log and writes its longer sections into combatLog. The
 * sections follow the course of a fight: ExecutePreCombat has the combatants listed, SettleOutcome
 * the statistics, and PackUp the loot. Each method reads figures that an earlier step has set, so
 * calling one sooner would log old or empty numbers.
 */
namespace Brindlemark.Game.Model.Combat;

// The log that the player reads. Its viewer finds the sections by these very texts, whose tags no typed name can hold.
public sealed partial class CombatSession
{
    public const string COMBATLOG_RoundHeaderColor = "yellow";
    public const string COMBATLOG_HeroColor = "green";
    public const string COMBATLOG_MOBColor = "white";
    public const string COMBATLOG_CRITICALColor = "cyan";
    public const string COMBATLOG_DamageColor = "red";
    public const string COMBATLOG_CRITICALtext = "[Critical]";
    public const string CriticalPrefix = $"<b><color={COMBATLOG_CRITICALColor}>{COMBATLOG_CRITICALtext} </color></b>";
    public const string COMBATLOG_AMBUSHByHerosText = "<color=green><b>The Heroes have AMBUSHED the enemy!</b></color>";
    public const string COMBATLOG_AMBUSHByMOBsText = "<color=yellow><b>The Heroes have been AMBUSHED!</b></color>";
    public const string COMBATLOG_ROUNDSTART_Header = "Combat Round #";
    /// <summary>
    /// Leaves both tags open: BeginRound adds the round's number and then closes them.
    /// </summary>
    public const string ROUND_HEADING = $"<color={COMBATLOG_RoundHeaderColor}><b>{COMBATLOG_ROUNDSTART_Header}";
    public const string COMBATLOG_HEROES_DEFEATED = "\n<b>Your Heroes have been defeated!</b>";
    public const string COMBATLOG_PREPARATION_TEXT = "<b><color=white>Expedition Preparation:</color></b>";
    public const string COMBATLOG_UNIT_SUMMARY_TEXT = "<b><color=white>Combatants:</color></b>";
    /// <summary>
    /// SearchForLoot fills {0} by string.Format with the expedition's boost factor, and adds the
    /// line when that is above 0.
    /// </summary>
    public const string COMBATLOG_BONUSEXPEDITIONXP_TEXT = "\n<b>  {0}% Bonus Expedition XP Awarded!</b>";
    public const string COMBATLOG_SEARCHINGFORLOOT_TEXT = "\n<b><color=white> Searching for Loot...</color></b>";
    public const string COMBATLOG_STATISTICS = "<b>Combat Statistics:</b>";

    /// <summary>
    /// SettleOutcome puts this in place of the whole log, so nothing written before it remains.
    /// </summary>
    public const string COMBATLOG_NO_ENEMIES_DETECTED =
        "<b><color=white> Expedition Complete!</color>\n  No enemies were encountered.</b>";

    /// <summary>
    /// The name passes through Markup.Literal because the log's own tags surround it and the viewer
    /// searches for them.
    /// </summary>
    public static string HeroCombatLogName(HeroData hero) =>
        $"<color={COMBATLOG_HeroColor}>{Markup.Literal(hero.heroName)}</color>";

    public static string HeroCombatLogNamePossessive(HeroData hero) =>
        $"<color={COMBATLOG_HeroColor}>{Markup.Literal(hero.heroName)}'s</color>";

    public void AddCombatLogEntry(string text) => combatLog.Add(text);

    /// <summary>
    /// Runs after the preparation moves and before the ambush, so the health shown includes what
    /// the preparations changed.
    /// </summary>
    public void DescribeCombatSetup()
    {
        combatLog.Add(COMBATLOG_UNIT_SUMMARY_TEXT);
        combatLog.Add($"<b>Heroes: ({heroSide.liveMemberCount})</b>");
        foreach (var (index, hero) in heroes.Index())
        {
            // One colour is for exactly full health, the other for anything else: 99 of 100
            // already counts as hurt.
            var colour = hero.currentHealth == hero.maxHealth ? "#29E300" : "#DE0808";
            combatLog.Add($"  #{index + 1} - {Markup.Literal(hero.heroName)}   "
                + $"HP <color={colour}>{hero.effectTargetHP}</color>");
        }

        combatLog.Add("");
        combatLog.Add($"<b>MOBs: ({MOBSide.liveMemberCount})</b>");
        foreach (var (index, monster) in MOBInstances.Index())
            combatLog.Add($"  #{index + 1} - {monster.combatLogName}   HP {monster.effectTargetHP}");
    }

    /// <summary>
    /// Needs the totals from CreateSessionStatistics, which SettleOutcome calls just before.
    /// </summary>
    private void DescribeStatistics()
    {
        combatLog.Add(COMBATLOG_STATISTICS);
        Describe("Heroes:", heroAttackHits2, heroAttackCount, heroStrategyPoints);
        Describe("\nMOBs:", mobAttackHits, mobAttackAttempts, mobStrategyPoints);

        // Adds three entries for a side. 7 hits in 20 swings read 35.0%; no swings read 0.0%,
        // because Share does not divide by zero.
        void Describe(string side, int hits, int swings, int points) => combatLog.AddRange(
            side,
            $" Attack hits/swings: {hits}/{swings}  {Share(hits, swings) * 100:0.0}%",
            $" Strategy Points: {points}");
    }

    private void DescribeLoot(ExpeditionData trip)
    {
        // Counts items, not stacks: stacks of 3 and 2 make 5. Adding as long keeps large
        // quantities from overflowing. PackUp packs the loot first, so this is the count after
        // packing.
        var count = trip.lootItems.Sum(stack => (long)stack.quantity);
        combatLog.Add($"<b>   {count} item{(count < 2 ? "" : "s")} found!</b>");
        if (trip.lootGold > 0)
            combatLog.Add($"<b>   Found {trip.lootGold} gold!</b>");
    }
}
