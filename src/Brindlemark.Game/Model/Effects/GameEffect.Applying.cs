namespace Brindlemark.Game.Model.Effects;

public partial class GameEffect
{
    /// <summary>Applies the effect to each holder. Whether it fires at all is the caller's roll.</summary>
    /// <returns>The last record made, also when it was merged or refused; null when every holder prohibits it.</returns>
    public virtual ActiveEffect? ExecuteEffect(
        CombatSession? combatSession,
        List<IGameEffectTarget> targets,
        IGameUnit? causingUnit,
        ItemInstance? causingItem,
        ActiveEffectType collection,
        bool isEquipmentCaused = false,
        int overrideMagnitude = 0,
        int overrideDuration = 0,
        EquipmentSlotType heroEquipmentSlot = EquipmentSlotType.Armor,
        string overrideUniqueEffectId = "",
        bool suppressAnnouncement = false) => Apply(
        targets,
        new EffectApplication(
            combatSession, causingUnit, causingItem, collection, isEquipmentCaused, overrideMagnitude, overrideDuration,
            heroEquipmentSlot, overrideUniqueEffectId, suppressAnnouncement));
}
