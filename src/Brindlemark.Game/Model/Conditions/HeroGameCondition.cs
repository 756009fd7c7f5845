namespace Brindlemark.Game.Model.Conditions;

/// <summary>A question about one hero.</summary>
public class HeroGameCondition : GameCondition
{
    public override bool EvaluateCondition()
    {
        Log.Error("HeroGameCondition:BASE CLASS for HeroGameConditions. This method MUST NOT BE USED!");
        return false;
    }

    /// <summary>A kind without a test of its own lets every hero pass.</summary>
    public virtual bool EvaluateCondition(HeroData? hero)
    {
        Log.Error("HeroGameCondition:BASE CLASS for HeroGameConditions. This method MUST BE OVERRIDDEN!");
        return true;
    }
}
