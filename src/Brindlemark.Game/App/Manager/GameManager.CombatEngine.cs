namespace Brindlemark.Game.App;

// The routine that computes each expedition's fight as soon as it has set out, long before the party is back.
public sealed partial class GameManager
{
    public bool isRunning;

    public IEnumerable<Wait> CombatEngine()
    {
        if (isRunning)
        {
            CombatTrace.Write($"<color=red>ENDING Combat ENGINE!</color>");
            yield break;
        }

        isRunning = true;
        CombatTrace.Write($"<color=red>STARTING Combat ENGINE!</color>");
        var engine = new CombatEngine();
        while (isRunning)
        {
            MainLoop.Guard(engine.Step);
            yield return Wait.EndOfFrame;
        }
    }
}
