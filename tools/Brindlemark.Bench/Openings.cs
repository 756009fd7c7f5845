namespace Brindlemark.Bench;

/// <summary>Measures how long a screen takes to open and be painted: the first time, and later.</summary>
public sealed class Openings(Table table, TestGame game, Screen screen)
{
    public void Measure(string name, Action open, Action leave)
    {
        Painted(leave);
        table.Add($"{name}: the very first time, painted", Table.Milliseconds(() => Painted(open)), "ms");
        table.Time($"{name}: again, painted", () => Painted(open), before: () => Painted(leave));
    }

    private void Painted(Action step)
    {
        step();
        game.RunFrame();
        screen.Paint();
    }
}
