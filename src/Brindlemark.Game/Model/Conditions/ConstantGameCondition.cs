namespace Brindlemark.Game.Model.Conditions;

/// <summary>Always gives the same answer.</summary>
public sealed class ConstantGameCondition : GameCondition
{
    public bool returnState;

    public override bool EvaluateCondition() => returnState;
}
