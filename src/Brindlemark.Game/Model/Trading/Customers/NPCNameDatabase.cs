/*
 * Makes full names for generated customers and looks first names up again. GetName narrows the
 * first names by gender and status, then draws pairs until one matches neither the roster nor a
 * template. HandleLoaded sets the shared instance that both look-ups read, so it must run before
 * them.
 */
namespace Brindlemark.Game.Model.Trading;

/// <summary>The first and last names out of which customers of the generic kinds are named.</summary>
[ContentFolder("shop/names")]
public sealed class NPCNameDatabase : Asset
{
    private const int MOST_DRAWS = 200;

    public static NPCNameDatabase instance = null!;

    public List<GenderedName> firstNames = [];
    public List<GenderedName> lastNames = [];

    public static GenderedName? GetFirstName(string name) => instance.firstNames.Find(row => row.name == name);

    /// <summary>A full name that nobody has yet, with a first name that nobody has where one is left.</summary>
    public static string GetName(Gender gender, SocialStatusEnum status)
    {
        var roster = NPCDatabase.Roster;
        var suitable = instance.firstNames.FindAll(row => row.gender.Suits(gender) && status.Fits(row.socialStatus));
        if (suitable.Count == 0)
            suitable = instance.firstNames;
        if (suitable.Count == 0 || instance.lastNames.Count == 0)
            return "";
        // A first name counts as used when a customer's name begins with it, so an Annabel on the
        // roster also rules out Ann.
        var unused =
            suitable.FindAll(row => !roster.Exists(npc => npc.name.StartsWith(row.name, StringComparison.Ordinal)));

        var fullName = "";
        // The cap ends the search when nearly every pair is taken; the last draw is then returned
        // even if somebody has it.
        for (var draw = 0; draw < MOST_DRAWS; draw++)
        {
            var firstName = RandomPick.From(unused.Count > 0 ? unused : suitable).name;
            fullName = $"{firstName} {RandomPick.From(instance.lastNames).name}";
            if (!roster.Exists(npc => npc.name == fullName) && NPCDatabase.GetNPCTemplateByName(fullName) is null)
                break;
        }
        return fullName;
    }

    protected internal override void HandleLoaded()
    {
        instance = this;
        firstNames.Sort((a, b) => string.CompareOrdinal(a.name, b.name));
        lastNames.Sort((a, b) => string.CompareOrdinal(a.name, b.name));
    }
}
