namespace Brindlemark.Game.Model.World;

/// <summary>What the impacts on heroes and on crafters share: drawing bystanders and giving effects.</summary>
public abstract class TrapImpact
{
    /// <summary>What a hero who dies of it has died of.</summary>
    public string trapDamageDescription = "";

    /// <summary>
    /// What everybody who is hit gets. After a fight no rounds pass, so let it last in trips or seconds.
    /// </summary>
    public List<TrapEffectQuality> trapEffects = [];

    /// <summary>The opener, and as many of the others as it takes to reach a drawn number.</summary>
    protected static List<T> DrawVictims<T>(T opener, List<T> everybody, int least, int most) where T : IGameUnit
    {
        var others = everybody.FindAll(other => other.uniqueId != opener.uniqueId);
        var wanted = Math.Min(Chance.Range(least, most + 1), most);
        List<T> victims = [opener];
        while (victims.Count < wanted && others.Count > 0)
        {
            victims.Add(others[Chance.Range(0, others.Count)]);
            others.Remove(victims[^1]);
        }

        return victims;
    }

    protected void ApplyEffects(CombatSession? session, List<IGameEffectTarget> victims, IGameUnit opener,
        ItemInstance container)
    {
        foreach (var effect in trapEffects.Select(entry => entry.gameEffect))
            effect.ExecuteEffect(session, victims, opener, container, effect.receivingEffectCollection);
    }
}
