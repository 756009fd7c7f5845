namespace Brindlemark.Game.Model.Effects;

/// <summary>The list of a holder that receives a record; only items have any but the ongoing one.</summary>
public enum ActiveEffectType
{
    None,
    AttackEffect,
    ConsumeEffect,
    EquipEffect,
    OngoingEffect,
}
