namespace Brindlemark.Game.Model.Trading;

/// <summary>Makes the shop known to one more customer: a particular person before anybody of a generic kind.</summary>
public static class RosterGrowth
{
    private const int GENERICS_WITHOUT_CRAFTERS = 3;

    /// <summary>Looks at one template a frame, since their conditions may be costly.</summary>
    public static IEnumerable<Wait> Grow(PlayerData game)
    {
        var candidates = new List<NPCTemplate>();
        foreach (var kind in NPCDatabase.instance.npcTemplates.Where(kind => !game.isNPCKnown(kind.UID)))
        {
            if (kind.canBeIntroduced)
                candidates.Add(kind);
            yield return Wait.EndOfFrame;
        }
        if (game != PlayerData.instance)
            yield break;

        if (candidates.Exists(kind => !kind.isGeneric))
            candidates.RemoveAll(kind => kind.isGeneric);
        else if (game.npcs.Count(npc => npc.template is { isGeneric: true }) >= AllowedGenerics(game))
            yield break;
        if (candidates.Count > 0 && RandomPick.From(candidates).CreateNPCFromTemplate() is { hasPortrait: true } npc)
        {
            game.npcs.Add(npc);
            NPCDatabase.Trace($"Created a new NPC '{npc.name}'");
        }
    }

    private static int AllowedGenerics(PlayerData game) =>
        game.crafters.Count + GENERICS_WITHOUT_CRAFTERS
        + NPCTrading.CustomerSkills(game).Sum(skill => skill.additionalNPCSlots);
}
