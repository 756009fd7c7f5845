namespace Brindlemark.Game.Model.Effects;

/// <summary>How grave an injury is.</summary>
public enum InjuryType
{
    minor,
    major,
    crippling,
}
