namespace Brindlemark.Game.Model.Combat;

/// <summary>The side on which a target is looked for, as the attacker sees it.</summary>
public enum TargetGroupSide
{
    Enemies,
    Allies,
}
