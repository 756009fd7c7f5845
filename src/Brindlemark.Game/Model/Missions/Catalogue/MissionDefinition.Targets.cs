namespace Brindlemark.Game.Model.Missions;

// Who and where a mission is about.
public partial class MissionDefinition
{
    /// <summary>Customers and places above this level are left in peace.</summary>
    public const int HIGHEST_TARGET_LEVEL = 50;

    public static string RandomExploreSynonym =>
        Picking.Draw<string>(["Investigate", "Examine", "Explore", "Reconnoiter", "Survail"])!;

    /// <summary>The uid of a customer who is not missing, escorted or in the shop; empty when there is none.</summary>
    public static string GetRandomNPC(List<SocialStatusEnum> classes, List<string> excluded, int minLevel, int maxLevel)
    {
        var busy = game.busyNPCUIDs;
        return Picking.Draw(game.npcs.FindAll(npc =>
            npc.level >= minLevel && npc.level <= maxLevel && classes.Contains(npc.socialStatus)
            && !busy.Contains(npc.UID) && !excluded.Contains(npc.UID)))?.UID ?? "";
    }

    /// <summary>A visible place that no mission, story or party uses, to which a search can move.</summary>
    /// <param name="disallowed">The uids of places to leave out.</param>
    /// <param name="keptWorldLocationUID">Unless empty, only the world of this place is searched.</param>
    /// <param name="minLevel">The lowest level of the place.</param>
    /// <param name="maxLevel">Its highest level.</param>
    public static WorldLocation? DeriveRandomWorldLocation(
        List<string> disallowed, string keptWorldLocationUID, int minLevel, int maxLevel)
    {
        if (game.heroes is not [var firstHero, ..])
            return null;
        var excluded = game.activeLocationUIDs.Concat(disallowed).ToHashSet();
        var keptWorld = WorldDatabase.GetWorldLocationByUID(keptWorldLocationUID)?.world;
        return Picking.Draw<WorldLocation>(
        [
            .. from world in WorldDatabase.instance.worlds
               where keptWorldLocationUID.Length == 0 || world == keptWorld
               from place in world.locations
               where !excluded.Contains(place.uid) && place.level >= minLevel && place.level <= maxLevel
                   && place.isVisibleLocation(firstHero)
               select place,
        ]);
    }

    protected static NPC? DrawCustomer(List<SocialStatusEnum> classes, NPC? except = null) =>
        game.GetNPCByUID(GetRandomNPC(classes, except is null ? [] : [except.UID], 1, HIGHEST_TARGET_LEVEL));
}
