namespace Brindlemark.Bench;

/// <summary>What counting effects down costs.</summary>
public static class EffectFigures
{
    private const int HOLDERS = 100;
    private const int EVENTS = 10_000;

    // One that fires and writes to the log each round, three that count rounds, one that counts something else.
    private static readonly string[] Held = ["Poisoned", "Steady Hand", "Stone Foot", "Quickstep", "Sweet Luck"];

    [Figures]
    public static void TimeUnitEvents(Table table)
    {
        using var game = TestGame.Start();
        List<MOBInstance> holders = [.. Enumerable.Range(0, HOLDERS).Select(_ => game.MakeMonster(int.MaxValue))];
        var fight = new CombatSession([], holders, "bench", 1);
        foreach (var holder in holders)
        {
            foreach (var name in Held)
                game.Effect(name).ApplyTo(holder, fight, duration: int.MaxValue);
        }

        table.Time("10,000 round events on holders with 5 effects, one of them firing", () =>
        {
            for (var i = 0; i < EVENTS; i++)
                holders[i % HOLDERS].HandleEffectUsage(EffectTimeUnit.combatRound, "", fight);
        }, before: fight.combatLog.Clear);
    }
}
