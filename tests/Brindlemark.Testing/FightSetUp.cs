namespace Brindlemark.Testing;

/// <summary>Fights that belong to no expedition, stepped by hand.</summary>
public static class FightSetUp
{
    public static MOBTemplate Monster(this TestGame game, string name) =>
        ContentLibrary.Current.Find<MOBTemplate>(name) ?? throw new VisitException($"There is no monster '{name}'.");

    /// <summary>Monsters row by row, the front one first.</summary>
    public static List<MOBInstance> MakeMonsters(this TestGame game, params (MOBTemplate Kind, int Count)[] rows)
    {
        List<MOBInstance> monsters = [];
        foreach (var (row, (kind, count)) in rows.Index())
        {
            for (var column = 0; column < count; column++)
            {
                monsters.Add(kind.CreateInstance(monsters.Count + 1));
                (monsters[^1].row, monsters[^1].column) = (row + 1, column);
            }
        }

        return monsters;
    }

    /// <param name="party">By places: the first three are the front row.</param>
    public static CombatSession StartFight(this TestGame game, List<MOBInstance> monsters, params HeroData?[] party)
    {
        foreach (var (place, hero) in party.Index())
            hero?._combatPosition = place + 1;
        return new CombatSession(party, monsters, "nowhere", 1);
    }

    public static CombatSession FightOut(this CombatSession fight)
    {
        while (!fight.isCombatFinalized)
            fight.ExecuteRound();
        return fight;
    }

    /// <summary>Replaces the hero's plan by these moves, each aimed and triggered as when it is first added.</summary>
    public static void SetPlan(this HeroData hero, params IEnumerable<string> moves)
    {
        var plan = hero.currentBattlePlan.heroActions =
            [.. moves.Select(move => HeroClassDatabase.GetHeroActionByName(move)!.DefaultInstruction(hero))];

        // A move that the hero does not know would drop out of the plan.
        hero.additionalKnownHeroActions.AddRange(
            plan.Select(entry => entry.heroActionUID).Except(BrindlemarkUtils.HeroKnownActions(hero, false)));
    }

    /// <summary>Full health, and none of what an earlier fight left behind.</summary>
    public static void Rest(this HeroData hero)
    {
        foreach (var effect in hero.activeEffects.FindAll(effect => effect.effectSource != EffectSource.equipment))
            effect.ExpireEffectOn(hero, new CombatSession());
        hero.currentHealth = hero.maxHealth;
    }

    /// <summary>The log as it is read, without colours.</summary>
    public static string Story(this CombatSession fight) => Markup.Strip(string.Join("\n", fight.combatLog));
}
