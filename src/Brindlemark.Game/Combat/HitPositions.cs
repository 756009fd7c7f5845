namespace Brindlemark.Game.Combat;

/// <summary>The tables of where blows land, which the attacks of heroes and of monsters carry alike.</summary>
public static class HitPositions
{
    public static List<AttackedPositionChance> Defaults() =>
    [
        new(EquipmentSlotType.Armor, 40), new(EquipmentSlotType.Feet, 15), new(EquipmentSlotType.Hands, 20),
        new(EquipmentSlotType.Belt, 5), new(EquipmentSlotType.Helmet, 10),
    ];

    /// <summary>Turns the authored weights into percentages that rise to 100.</summary>
    public static void Accumulate(this List<AttackedPositionChance> table)
    {
        var (sum, total) = (0, table.Sum(position => position.chance));
        foreach (var position in table)
        {
            sum += position.chance;
            position.cumulative = total == 0 ? 0 : Maths.RoundToInt((float)sum / total * 100);
        }
    }

    public static EquipmentSlotType Draw(this List<AttackedPositionChance> table)
    {
        var draw = Chance.Range(0, 100);
        return (table.Find(position => position.cumulative > draw) ?? table[Chance.Range(0, table.Count)])
            .attackedLocation;
    }
}
