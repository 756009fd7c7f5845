namespace Brindlemark.Game.Model.Effects;

/// <summary>Everything about one application of an effect but its targets. An override of 0 or "" is none.</summary>
public sealed record EffectApplication(
    CombatSession? Session,
    IGameUnit? CausingUnit,
    ItemInstance? CausingItem,
    ActiveEffectType Collection,
    bool IsEquipmentCaused,
    int OverrideMagnitude,
    int OverrideDuration,
    EquipmentSlotType Slot,
    string OverrideUniqueId,
    bool IsAnnouncementSuppressed);
