namespace Brindlemark.Game.Model.Combat;

/// <summary>Tables of where blows land.</summary>
public static class AttackedPositions
{
    /// <summary>Fills an empty table with the usual chances, and sums any table up to 100.</summary>
    public static void Prepare(this List<AttackedPositionChance> table)
    {
        if (table.Count == 0)
        {
            table.AddRange(new(EquipmentSlotType.Armor, 40), new(EquipmentSlotType.Feet, 15),
                new(EquipmentSlotType.Hands, 20), new(EquipmentSlotType.Belt, 5), new(EquipmentSlotType.Helmet, 10));
        }

        var (total, sum) = (table.Sum(row => row.chance), 0);
        foreach (var row in table)
        {
            sum += row.chance;
            row.cumulative = total == 0 ? 0 : Maths.RoundToInt(100f * sum / total);
        }
    }

    /// <summary>A table without any chance gives each of its rows the same.</summary>
    public static EquipmentSlotType DrawLocation(this List<AttackedPositionChance> table)
    {
        var draw = Chance.Range(0, 100);
        return (table.Find(row => row.cumulative > draw) ?? table[Chance.Range(0, table.Count)]).attackedLocation;
    }
}
