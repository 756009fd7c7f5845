namespace Brindlemark.Game.Model.Effects;

/// <summary>The resistance that weakens a kind of damage.</summary>
public enum ResistanceType
{
    none,
    poison,
    fire,
    frost,
    electricity,
    breath,
    physical,
}
