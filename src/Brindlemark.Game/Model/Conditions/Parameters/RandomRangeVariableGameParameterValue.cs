namespace Brindlemark.Game.Model.Conditions;

/// <summary>A number drawn between two other numbers; where they cross, the upper one.</summary>
public sealed class RandomRangeVariableGameParameterValue : LimitedGameParameterValue
{
    public VariableGameParameterValue? minRange;
    public VariableGameParameterValue? maxRange;

    public override int value
    {
        get
        {
            var least = RaisedToMinimum(minRange?.value ?? 0);
            var most = CutToMaximum(maxRange?.value ?? 0);
            return most < least ? most : Chance.Range(least, most + 1);
        }
    }
}
