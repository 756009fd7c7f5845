namespace Brindlemark.Game.Model.Combat;

/// <summary>The rolls and options that all fights share.</summary>
public static partial class CombatSystem
{
    /// <summary>While set, blows write their figures into the combat log.</summary>
    public static bool debugCombat;

    public static void LoadOptions() => debugCombat = PlayerOptions.DebugCombat.Value;

    /// <summary>A hero's resistance roll, helped by luck. Blows and plain damage cannot be resisted.</summary>
    public static bool CheckResist(IResister unit, ResistanceType damageType) =>
        ResistanceOf(unit, damageType) is { } resistance
            && Chance.Range(0, 101) - Chance.Range(0, unit.luck + 1) <= resistance;

    internal static float? ResistanceOf(IResister unit, ResistanceType damageType) => damageType switch
    {
        ResistanceType.poison => unit.resistPoison,
        ResistanceType.fire => unit.resistFire,
        ResistanceType.frost => unit.resistFrost,
        ResistanceType.electricity => unit.resistShock,
        ResistanceType.breath => unit.resistBreath,
        _ => null,
    };
}
