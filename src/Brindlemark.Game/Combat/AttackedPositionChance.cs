namespace Brindlemark.Game.Combat;

/// <summary>One row of a table of where blows land.</summary>
public sealed class AttackedPositionChance
{
    public EquipmentSlotType attackedLocation;
    public int chance;
    public int cumulative;   // rises to 100 down the table
}
