namespace Brindlemark.Game.Model.Conditions;

/// <summary>
/// An authored question about the live game. One that is set up wrongly logs an error and answers no.
/// </summary>
[ContentFolder("guidance/conditions")]
public class GameCondition : Asset
{
    /// <summary>Tells in the log what it found.</summary>
    public bool debugCondition;
    public string uid = "";

    public virtual bool EvaluateCondition()
    {
        Log.Error("GAME CONDITION - EvaluateCondition - has not been overridden!");
        return false;
    }

    /// <summary>Passes an answer on, and writes it to the log for an author who asked to see it.</summary>
    protected bool Traced(bool answer)
    {
        if (debugCondition)
            Log.Info($"Condition '{name}' is {(answer ? "TRUE" : "FALSE")}");
        return answer;
    }
}
