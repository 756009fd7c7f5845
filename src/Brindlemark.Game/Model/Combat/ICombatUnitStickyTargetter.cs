namespace Brindlemark.Game.Model.Combat;

/// <summary>A unit that remembers whom it attacked last.</summary>
public interface ICombatUnitStickyTargetter
{
    string lastTargetId { get; set; }
}
