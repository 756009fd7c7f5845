namespace Brindlemark.Game.Model.Effects;

public sealed partial class ActiveEffect
{
    private IGameEffectTarget? holder;

    /// <summary>The holder; after a load it is looked up in the live game.</summary>
    public IGameEffectTarget? activeEffectOwner => holder ?? FindHolder();

    /// <summary>False for an effect that a blow carries and that nobody holds yet.</summary>
    public bool hasHolder => !string.IsNullOrEmpty(_targetUnitUID);

    /// <summary>Notes the holder, whichever of the four kinds it is.</summary>
    public void AssignTo(IGameEffectTarget target)
    {
        _targetUnitType = KindOf(target);
        _targetUnitUID = target.uniqueId;
        _targetUnitName = target.effectTargetName;
        holder = target;
    }

    public void AssignToHeroFromEquipment(HeroData hero, string equipmentItemUID, EquipmentSlotType slot)
    {
        AssignTo(hero);
        _sourceUnitUID = _targetUnitUID;
        _sourceItemUID = equipmentItemUID;
        effectDurationUnit = EffectTimeUnit.unequipped;
        _effectSource = EffectSource.equipment;
        _equipmentSlot = slot;
        _sourceUnitOrItemDisplayName = slot.ToString();
    }

    public bool isAssignedTo(IGameEffectTarget target) =>
        _targetUnitType == KindOf(target) && _targetUnitUID == target.uniqueId;

    /// <summary>Ends the effect now, through its kind's way of wearing off.</summary>
    public void ExpireEffect(CombatSession? combatSession = null, bool forcedByRevive = false)
    {
        if (activeEffectOwner is { } owner)
            ExpireEffectOn(owner, combatSession, forcedByRevive);
    }

    /// <summary>Ends the effect on a holder that the caller knows, which a look-up by id might not find.</summary>
    public void ExpireEffectOn(
        IGameEffectTarget owner, CombatSession? combatSession = null, bool forcedByRevive = false) =>
        gameEffect?.CustomEffectWearsOffLogic(combatSession, owner, FindSource(combatSession), this, forcedByRevive);

    private static ActiveEffectTargetUnitType KindOf(IGameEffectTarget target) => target switch
    {
        HeroData => ActiveEffectTargetUnitType.Hero,
        ItemInstance => ActiveEffectTargetUnitType.ItemInstance,
        CrafterData => ActiveEffectTargetUnitType.Crafter,
        _ => ActiveEffectTargetUnitType.MOBInstance,
    };

    private IGameEffectTarget? FindHolder()
    {
        var game = PlayerData.instance;
        switch (_targetUnitType)
        {
            case ActiveEffectTargetUnitType.Hero:
                return game?.GetHeroById(_targetUnitUID);
            case ActiveEffectTargetUnitType.MOBInstance:
                return game?.GetMOBInstanceByUID(_targetUnitUID);
            case ActiveEffectTargetUnitType.ItemInstance:
                return game?.GetItemByUID(_targetUnitUID);
            case ActiveEffectTargetUnitType.Crafter:
                return game?.GetCrafterById(_targetUnitUID);
            default:
                Log.Error(
                    $"Unknown target unit type for Effect! {_targetUnitType} - {_targetUnitUID} - {_targetUnitName}");
                return null;
        }
    }

    private IGameUnit? FindSource(CombatSession? combatSession)
    {
        if (combatSession?.GetCombatantById(_sourceUnitUID) is { } participant)
            return participant.combatant;
        var game = PlayerData.instance;
        IGameUnit? hero = game?.heroes.Find(candidate => candidate.uniqueId == _sourceUnitUID);
        return hero ?? game?.crafters.Find(candidate => candidate.crafterId == _sourceUnitUID);
    }
}
