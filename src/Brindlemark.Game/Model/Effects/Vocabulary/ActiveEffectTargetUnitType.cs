namespace Brindlemark.Game.Model.Effects;

/// <summary>The kind of holder noted in a record. Saved as its number.</summary>
public enum ActiveEffectTargetUnitType
{
    Hero,
    MOBInstance,
    ItemInstance,
    Crafter,
}
