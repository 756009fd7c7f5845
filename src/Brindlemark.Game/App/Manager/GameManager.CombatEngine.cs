namespace Brindlemark.Game.App;

// The engine that fights every expedition's combat as soon as it sets out, long before the party is back.
public sealed partial class GameManager
{
    public bool isRunning;

    /// <summary>Visits one expedition a frame, in a circle, and stays with a fight for one step a frame.</summary>
    public IEnumerable<Wait> CombatEngine()
    {
        if (isRunning)
        {
            CombatTrace.Write($"<color=red>ENDING Combat ENGINE!</color>");
            yield break;
        }

        isRunning = true;
        CombatTrace.Write($"<color=red>STARTING Combat ENGINE!</color>");
        var engine = new ExpeditionRound();
        while (isRunning)
        {
            MainLoop.Guard(engine.Step);
            yield return Wait.EndOfFrame;
        }
    }
}
