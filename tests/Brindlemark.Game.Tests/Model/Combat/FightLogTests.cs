/*
 * Plays one fight from a fixed seed and compares its whole log with a text kept here, so that a
 * change in any rule the fight touches shows up as a difference. The test sets the numbers of the
 * moves, monsters and heroes itself, seeds Chance, fights to the end and compares. Anything that
 * adds, drops or reorders a random draw changes the log from that point on.
 */
namespace Brindlemark.Game.Tests;

public class FightLogTests
{
    /// <summary>
    /// Every number of this fight stands here, so new content cannot change it: a rule has. When the failure, which
    /// shows the whole new log, differs only where that rule was meant to change, put the new log in this one's place.
    /// </summary>
    private const string LOG = """
        Combatants:
        Heroes: (2)
          #1 - Ann   HP 40/40
          #2 - Bea   HP 40/40

        MOBs: (3)
          #1 - Rat #1   HP 15/15
          #2 - Rat #2   HP 15/15
          #3 - Newt #3   HP 25/25
        Combat Round #1
        Rat #2 bites Bea for 9 damage (31/40Hp)
        Rat #1 bites Ann but misses
        Ann strikes at Rat #1 for 9 damage (6/15Hp)
        Bea strikes at Rat #2 for 9 damage (6/15Hp)
        Newt #3 breathes on Bea for 6 damage [Resisted 6] (25/40Hp)

        Combat Round #2
        Rat #1 bites Ann but she dodges!
        Rat #2 bites Bea for 7 damage (18/40Hp)
        Ann strikes at Rat #1 for 6 damage and kills it!
        Newt #3 breathes on Ann for 6 damage [Resisted 6] (34/40Hp)
        [Critical] Bea strikes at Rat #2 for 6 damage and kills it!
        The Newt advances!

        Combat Round #3
        Ann strikes at Newt #3 for 7 damage [slime absorbed 2!] (18/25Hp)
        Bea strikes at Newt #3 for 7 damage [slime absorbed 2!] (11/25Hp)
        Newt #3 breathes on Ann for 6 damage [Resisted 6] (28/40Hp)

        Combat Round #4
        Ann strikes at Newt #3 but misses
        Newt #3 breathes on Ann for 12 damage (16/40Hp)
        Bea strikes at Newt #3 for 7 damage [slime absorbed 2!] (4/25Hp)

        Combat Round #5
        Ann strikes at Newt #3 but it defends!
        Newt #3 breathes on Ann for 12 damage (4/40Hp)
        Bea strikes at Newt #3 for 4 damage [slime absorbed 2!] and kills it!


        Combat Statistics:
        Heroes:
         Attack hits/swings: 9/10  90.0%
         Strategy Points: 10

        MOBs:
         Attack hits/swings: 8/9  88.9%
         Strategy Points: 9
        """;

    [Fact]
    public void A_fight_goes_as_its_log_was_written_down()
    {
        using var game = TestGame.Start();
        // This is the game's own move, altered in place. The heroes' plan names it, so their blows
        // carry the new verb and multiple.
        var strike = (HeroAttackAction)game.Move("Standard Attack");
        (strike.actionVerb, strike.attackDamageMultiple) = ("strikes at", 1);
        strike.targetingProfile = new() { groupSelection = GroupTargetingOptions.closest };
        strike.allowedTargetingProfiles = [strike.targetingProfile];
        // The bite varies between 4 and 9 and can be dodged. The flame does a fixed 12 of fire
        // damage, which the log shows either whole or halved by 6 resisted.
        var (bite, flame) = (Dummies.Attack("bites", 4), Dummies.Attack("breathes on", 12));
        (bite.maxDamage, bite.canBeEvaded, flame.resistance) = (9, true, ResistanceType.fire);
        // Heroes and monsters all pick the closest target by one shared profile.
        bite.targetingProfile = flame.targetingProfile = strike.targetingProfile;
        // The newt's slime takes 2 off each blow: 9 becomes 7, and 25 health becomes 18, as round
        // 3 of the log shows.
        var (rat, newt) = (Dummies.Kind("Rat", 15, bite), Dummies.Kind("Newt", 25, flame));
        (rat._initiative, rat.accuracy, rat._evade, rat._evadesPerRound) = (30, 60, 30, 1);
        (newt._defense, newt._defendsPerRound, newt.mobArmor, newt.mobArmorName) = (25, 1, 2, "slime");
        HeroData[] party = [Fighter("Ann", 80), Fighter("Bea", 2)];

        // Seeded last, just before the monsters are made, so that draws during the preparation
        // cannot shift the fight.
        Chance.Seed(36);
        var fight = game.StartFight(game.MakeMonsters((rat, 2), (newt, 1)), party).FightOut();

        // The story has lines holding a single space where LOG has empty ones, so they are evened
        // out before comparing.
        var story = fight.Story().Replace("\n \n", "\n\n");
        // A plain comparison of strings would show only a piece around the first difference. This
        // message carries the whole new log, ready to be copied.
        Assert.True(story == LOG, $"A rule of fights has changed. See the remark on LOG. The new log:\n{story}");
    }

    // Without a class, whose numbers would take the place of these.
    private static HeroData Fighter(string name, int level)
    {
        // The pronoun is needed for lines such as "but she dodges!".
        var hero = new HeroData { heroName = name, uniqueUnitId = name, pronouns = new() { subjectPronoun = "she" } };
        // These are the figures the log repeats: 40 health, and 9 damage for a plain hit on a rat.
        SavedJson.ReadInto($$"""
            {
              "_level": {{level}}, "_bonusLuck": 60, "_maxHealth": 40, "_currentHealth": 40, "_accuracy": 70,
              "_damage": 9, "_criticalChance": 10, "_resistFire": 10, "_evade": 10, "_evadesPerRound": 1
            }
            """, hero);
        hero.SetPlan("Standard Attack");
        return hero;
    }
}
