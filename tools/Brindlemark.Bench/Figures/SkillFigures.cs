namespace Brindlemark.Bench;

/// <summary>What each late skill is worth to the party of Page Zero, in fights that differ.</summary>
public static class SkillFigures
{
    private const int FIGHTS = 200;
    private const int LATE = 35;
    private const string POTION = "Grand Healing Potion";

    // Few and huge, one and huge, large, middling, small, and a mixture.
    private static readonly string[] places =
    [
        "Yakweather Heights", "Page Zero", "The Hollow Where Sound Sleeps", "The Monastery of Enough",
        "Cricket Terrace", "Last Inn but One",
    ];

    // The two that no fitting party has.
    private static readonly FittingParty.Member[] others =
    [
        new("Pocketeer", 1,
            "Opal Sabre, Opal Sabre, Black-Button Coat, Opal Amulet, Ember Diadem, Opal Ring, Cinder Boots, "
            + "Forgehand Gloves, Quartermaster's Belt",
            "", "Back of the Knee, Two at Once"),
        new("Balladeer", 2,
            "Ironwood Staff, Black-Button Coat, Opal Amulet, Ember Diadem, Opal Ring, Cinder Boots, "
            + "Forgehand Gloves, Quartermaster's Belt",
            "", "Round of the Long Table, Lullaby"),
    ];

    [Figures(RunsAside = true)]
    public static void LateSkills(Table table)
    {
        using var game = TestGame.Start();
        var usual = FittingParty.At("Page Zero");
        foreach (var heroClass in ContentLibrary.Current.All<HeroClassDefinition>())
        {
            // Three who are always there, and a fourth.
            var known = usual.Members.Concat(others).ToList();
            var fourth = heroClass.className is "Doorward" or "Hedgebow" or "Poulticer" ? "Kettlewitch" : heroClass.className;
            var fitting = usual with
            {
                Members = [.. known.Where(one => one.Class is "Doorward" or "Hedgebow" or "Poulticer" || one.Class == fourth)],
            };

            var skills = heroClass.skillTrees.SelectMany(tree => tree.nodePositions).Select(node => node.skill)
                .OfType<HeroSkill>().ToLookup(skill => skill.minSkillHolderLevel >= LATE);
            foreach (var place in places)
            {
                var without = Score(game, fitting with { Place = place, Level = game.Location(place).level - 4 }, heroClass, [.. skills[false]], null);
                Console.Error.Write($"{heroClass.className,-12}{place,-24}{without,7:0.0} ");
                foreach (var skill in skills[true])
                {
                    var gain = Score(game, fitting with { Place = place, Level = game.Location(place).level - 4 }, heroClass, [.. skills[false]], skill) - without;
                    Console.Error.Write($" | {skill.name} {gain:0.0} ({gain / skill.skillCost:0.00})");
                }
                Console.Error.WriteLine();
            }
        }
        table.Add("done", 1, "");
    }

    // Percent of the party's health that is left, less that of the monsters'.
    private static double Score(TestGame game, FittingParty fitting, HeroClassDefinition heroClass,
        List<HeroSkill> early, HeroSkill? late)
    {
        PlayerData.instance.heroes.Clear();
        var party = fitting.Enlist(game, isTidy: true);
        var hero = party.First(one => one?.heroClass == heroClass)!;
        hero.ResetSkills();
        foreach (var skill in late is null ? early : [.. early, late])
        {
            if (!hero.HasSkill(skill, true))
                hero.skills.Add(new(skill.uid, skill.minSkillHolderLevel, skill.skillCost, "", ""));
        }
        hero.RecalculateHeroDetails(null, false, false);
        var moves = hero.currentBattlePlan.heroActions.Select(entry => entry.heroAction!.name).ToList();
        hero.SetPlan(["Patch Up", .. late?.bestowedHeroActions.Select(move => move.name) ?? [], .. moves]);
        var score = 0.0;
        for (var seed = 0; seed < FIGHTS; seed++)
        {
            foreach (var pocket in hero.emptyBeltSlots)
                game.Dress(hero, POTION, pocket);
            var fight = fitting.Fight(game, party, seed);
            score += Left(fight.heroes) - Left(fight.MOBInstances);
        }
        return 100 * score / FIGHTS;
    }

    private static double Left(IEnumerable<ICombatUnit> side) =>
        (double)side.Sum(one => Math.Max(one.currentHealth, 0)) / side.Sum(one => one.maxHealth);
}
