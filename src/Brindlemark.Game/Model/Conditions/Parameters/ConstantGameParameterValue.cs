/*
 * Answers every reading with the authored constantValue, without any draw, limit or look at the
 * player's progress.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Always the same number.</summary>
public sealed class ConstantGameParameterValue : GameParameterValue
{
    public int constantValue;

    public override int value => constantValue;
    public override int baseValue => constantValue;
    public GameParameterBasis baseValueSeed => GameParameterBasis.ConstantValue;
}
