namespace Brindlemark.Game.Model.Conditions;

/// <summary>A number that can be held between two limits.</summary>
public abstract class LimitedGameParameterValue : GameParameterValue
{
    /// <summary>The least, if the next field is on.</summary>
    public int hardMinLimit;
    public bool enforceMinLimit;

    /// <summary>The most, if the next field is on.</summary>
    public int hardMaxLimit;
    public bool enforceMaxLimit;

    protected int RaisedToMinimum(int number) => enforceMinLimit ? Math.Max(number, hardMinLimit) : number;
    protected int CutToMaximum(int number) => enforceMaxLimit ? Math.Min(number, hardMaxLimit) : number;
}
