namespace Brindlemark.Game.Model.Combat;

/// <summary>One row of a table of where blows land.</summary>
public sealed class AttackedPositionChance
{
    public EquipmentSlotType attackedLocation;

    /// <summary>Its share of the blows, against the other rows' chances.</summary>
    public int chance;
    public int cumulative;   // rises to 100 down the table

    public AttackedPositionChance()
    {
    }

    public AttackedPositionChance(EquipmentSlotType location, int chance) =>
        (attackedLocation, this.chance, cumulative) = (location, chance, chance);

    /// <summary>Reads the short form "Helmet 10".</summary>
    public static AttackedPositionChance FromText(string text) => text.Split(' ') is [var location, var share]
        ? new(Enum.Parse<EquipmentSlotType>(location), int.Parse(share))
        : throw new FormatException("expected a place and its chance, as in \"Helmet 10\"");
}
