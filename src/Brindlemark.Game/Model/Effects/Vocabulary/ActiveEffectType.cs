namespace Brindlemark.Game.Model.Effects;

/// <summary>The list of a holder that receives a record; only items have any but the ongoing one.</summary>
public enum ActiveEffectType
{
    /// <summary>No list: the effect acts and is not kept.</summary>
    None,

    /// <summary>What an item's hits pass on.</summary>
    AttackEffect,

    /// <summary>What happens to whoever consumes the item.</summary>
    ConsumeEffect,

    /// <summary>What the item does to its wearer.</summary>
    EquipEffect,

    /// <summary>What its holder is under now.</summary>
    OngoingEffect,
}
