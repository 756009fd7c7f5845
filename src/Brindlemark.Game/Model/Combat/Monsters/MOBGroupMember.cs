namespace Brindlemark.Game.Model.Combat;

/// <summary>One row of an encounter; its length is drawn between the two quantities, both included.</summary>
public sealed class MOBGroupMember
{
    public MOBTemplate mobTemplate = null!;
    public int minQuantity;
    public int maxQuantity;
}
