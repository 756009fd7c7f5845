/*
 * Judges the late skills of every hero class by simulated fights. For each place, PartyFor puts
 * together a party with the class in it, and Score fights with the early skills alone and then
 * with one late skill added. LateSkills turns the differences into gains per skill point and
 * counts the places where a skill keeps up with the usual gain. All scores use the same game, so
 * Score clears the heroes before it enlists a party.
 */
namespace Brindlemark.Bench;

/// <summary>In how many of some late fights a skill is worth its points, compared with the class's other late ones.</summary>
public static class SkillFigures
{
    private const int FIGHTS = 200;
    private const int LATE = 35;
    private const int LEVELS_BELOW_PLACE = 4;
    private const double CHANCE = 1;   // a smaller gain may as well be luck

    // Huge monsters, a single one, large ones, middling ones, small ones, and a crowd of all sorts.
    private static readonly string[] places =
    [
        "Yakweather Heights", "Page Zero", "The Hollow Where Sound Sleeps", "The Monastery of Enough",
        "Cricket Terrace", "Last Inn but One",
    ];

    private static readonly string[] company = ["Doorward", "Hedgebow", "Poulticer"];

    // The two classes that no fitting party has.
    private static readonly FittingParty.Member[] others =
    [
        new("Pocketeer", 1,
            "Opal Sabre, Opal Sabre, Black-Button Coat, Opal Amulet, Ember Diadem, Opal Ring, Cinder Boots, "
            + "Forgehand Gloves",
            "", "Back of the Knee, Two at Once"),
        new("Balladeer", 2,
            "Ironwood Staff, Black-Button Coat, Opal Amulet, Ember Diadem, Opal Ring, Cinder Boots, Forgehand Gloves",
            "", "Round of the Long Table, Lullaby"),
    ];

    [Figures(RunsAside = true)]
    public static void LateSkills(Table table)
    {
        using var game = TestGame.Start();
        foreach (var heroClass in ContentLibrary.Current.All<HeroClassDefinition>())
        {
            // Splits the skills by level: those under true need at least level 35, and the rest
            // are the base that every comparison shares.
            var skills = heroClass.skillTrees.SelectMany(tree => tree.nodePositions).Select(node => node.skill)
                .OfType<HeroSkill>().ToLookup(skill => skill.minSkillHolderLevel >= LATE);
            var worth = skills[true].ToDictionary(skill => skill, _ => 0);
            foreach (var fitting in places.Select(place => PartyFor(game, place, heroClass.className)))
            {
                var without = Score(game, fitting, heroClass, [.. skills[false]]);
                // The late skill goes last in the list, because Score looks there for the one
                // whose moves lead the plan. A gain of 6 for a skill that costs 3 is 2 a point.
                var gains = worth.Keys.Select(skill => (Skill: skill, PerPoint:
                    (Score(game, fitting, heroClass, [.. skills[false], skill]) - without) / skill.skillCost)).ToList();
                // The median, but at least 0, so a skill that does harm is not counted merely
                // because others do more. With gains of -1, 0.5 and 2 a point the bar is 0.5.
                var usual = Math.Max(Table.Median([.. gains.Select(gain => gain.PerPoint)]), 0);
                foreach (var (skill, perPoint) in gains)
                    worth[skill] += perPoint >= usual && perPoint * skill.skillCost > CHANCE ? 1 : 0;
            }

            foreach (var (skill, fights) in worth)
                table.Add($"{heroClass.className}, {skill.skillName}: worth its points", fights, $"of {places.Length}");
        }
    }

    // Three who are always there, and a fourth.
    private static FittingParty PartyFor(TestGame game, string place, string className)
    {
        var fitting = FittingParty.At("Page Zero");
        // A class that is already in the company is joined by a Kettlewitch; any other class takes
        // the fourth place itself.
        var fourth = company.Contains(className) ? "Kettlewitch" : className;
        return fitting with
        {
            Place = place, Level = game.Location(place).level - LEVELS_BELOW_PLACE,
            Members = [.. fitting.Members.Concat(others).Where(one => one.Class == fourth || company.Contains(one.Class))],
        };
    }

    /// <returns>Percent of the party's health that is left, less that of the monsters'.</returns>
    private static double Score(
        TestGame game, FittingParty fitting, HeroClassDefinition heroClass, List<HeroSkill> skills)
    {
        PlayerData.instance.heroes.Clear();
        var party = fitting.Enlist(game, isTidy: true);
        var hero = party.First(one => one?.heroClass == heroClass)!;
        hero.ResetSkills();
        // Adds only what the hero does not hold after the reset, so no skill is there twice.
        foreach (var skill in skills.Where(skill => !hero.HasSkill(skill, true)))
            hero.skills.Add(new(skill.uid, skill.minSkillHolderLevel, skill.skillCost, "", ""));
        game.FillBelt(hero);
        hero.RecalculateHeroDetails(null, false, false);

        // A late skill's moves lead the plan.
        var taught = skills[^1].minSkillHolderLevel >= LATE ? skills[^1].bestowedHeroActions : [];
        var moves = hero.currentBattlePlan.heroActions.Select(entry => entry.heroAction!);
        // The new list is complete before SetPlan is called, so the old plan is still there when
        // the lazy moves are read from it.
        hero.SetPlan(["Throw Something", .. taught.Concat(moves).Select(move => move.name)]);

        var score = 0.0;
        // The same seeds serve every score, so scores with and without a skill compare like with
        // like.
        for (var seed = 0; seed < FIGHTS; seed++)
        {
            // Fills the pockets that are empty before each fight.
            hero.emptyBeltSlots.ForEach(pocket => game.Dress(hero, "Bottled Thunder", pocket));
            var fight = fitting.Fight(game, party, seed);
            score += Left(fight.heroes) - Left(fight.MOBInstances);
        }

        // The mean over the fights: a party left with 60% against monsters left with 10% scores
        // 50.
        return 100 * score / FIGHTS;
    }

    /// <summary>
    /// Health below zero counts as zero, so one unit's overkill takes nothing from the others. A
    /// side needs at least one unit, since 0 / 0 is not a number here.
    /// </summary>
    private static double Left(IEnumerable<ICombatUnit> side) =>
        (double)side.Sum(one => Math.Max(one.currentHealth, 0)) / side.Sum(one => one.maxHealth);
}
