namespace Brindlemark.Game.Model.World;

/// <summary>What a trap does in the workshop; crafters take no damage, only effects.</summary>
public sealed class CrafterTrapImpact : TrapImpact
{
    /// <summary>How many it hits, with the opener, between this and the next.</summary>
    public int minCraftersImpacted;
    public int maxCraftersImpacted;

    public void ApplyImpact(CrafterData mainActor, ItemInstance container)
    {
        var victims = DrawVictims(mainActor, PlayerData.instance.crafters, minCraftersImpacted, maxCraftersImpacted);
        ApplyEffects(null, [.. victims], mainActor, container);
        foreach (var victim in victims)
            victim.Refresh();
    }
}
