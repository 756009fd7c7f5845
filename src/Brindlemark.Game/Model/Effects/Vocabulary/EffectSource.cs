namespace Brindlemark.Game.Model.Effects;

/// <summary>What made a record. Saved as its number.</summary>
public enum EffectSource
{
    equipment,
    nonEquipmentItem,
    unit,
}
