namespace Brindlemark.Game.Ui.Journal;

public sealed partial class PlayerJournal
{
    public const string HEADER_QUESTS_ACTIVE = "Active Missions ({0})";
    public const string HEADER_QUESTS_AVAILABLE = "Available Missions ({0})";

    // Of the missions' two sections, and of the atlas's regions, one at most is unfolded.
    private int openSection;
    private bool isExpanded;

    // The people's two sections fold as they like, and stay so while the program runs.
    private bool showEncountered;
    private bool showHidden;

    private void DisplayProgress()
    {
        var stats = new JournalStatistics(Game);
        var (crafters, places, items) = (stats.CrafterLevelsAndSkills, stats.Locations, stats.Items);
        AddHeading("Missions");
        AddFirst("scroll-quill", "Completed:", stats.Missions);
        AddHeading("Crafters");
        AddFirst("anvil-impact", "Classes Hired:", stats.Crafters);
        AddFirst("round-star", "Levels:", crafters);
        AddSecond("enlightenment", "Skills:", crafters);
        AddHeading("Exploring");
        AddFirst("compass", "Regions Unlocked:", places);
        AddSecond("treasure-map", "Locations Complete:", places);
        AddFirst("wooden-door", "Dungeons Delved:", stats.Dungeons);
        AddFirst(MONSTER, "MOBs Discovered:", stats.Monsters);
        AddHeading("Items");
        AddFirst("three-leaves", "Ingredients Found:", items);
        AddSecond("round-potion", "Items Crafted:", items);

        void AddFirst(string icon, string label, CompletionStat stat) =>
            Append(completionLines).Set(icon, label, $"{stat.stat1Achieved}/{stat.stat1Total}", stat.stat1Percentage);

        void AddSecond(string icon, string label, CompletionStat stat) =>
            Append(completionLines).Set(icon, label, $"{stat.stat2Achieved}/{stat.stat2Total}", stat.stat2Percentage);
    }

    private void DisplayQuests()
    {
        var byOffer = Game.activeMissions.ToLookup(mission => mission.isOffered);
        if (AddSection(0, string.Format(HEADER_QUESTS_ACTIVE, byOffer[false].Count())))
            AddEntries(byOffer[false].Select(JournalEntry.Of), "Nothing accepted. Errands are taken from the board.");
        if (AddSection(1, string.Format(HEADER_QUESTS_AVAILABLE, byOffer[true].Count())))
            AddEntries(byOffer[true].Select(JournalEntry.Of), "Nothing on offer. Somebody will think of something.");
    }

    private void DisplayBestiary() => AddIndex(
        from monster in MOBDatabase.instance.mobTemplates
        where IsOnThisPage(monster.sortName)
            && (!monster.onlyDisplayInJournalAfterEncountered || Game.countMOBTemplateKills(monster.uid) > 0)
        select JournalEntry.Of(monster),
        MONSTER, $"No creature that you have heard of begins with {subTab}. Enjoy it while it lasts.");

    private void DisplayItems() => AddIndex(
        ItemDatabase.instance.itemTemplates
            .Where(kind => IsOnThisPage(kind.sortName))
            .OrderBy(kind => kind.sortName, StringComparer.CurrentCulture)
            .Select(JournalEntry.Of),
        "round-potion", $"Nothing that is made or found begins with {subTab}. There is a gap in the market.");

    private void DisplayAtlas()
    {
        var stats = new JournalStatistics(Game);
        foreach (var (index, region) in JournalStatistics.Regions.Index())
        {
            var title = $"{region.worldName} ({stats.ExploredIn(region)}/{region.worldLocationDetails.Count})";
            if (!AddSection(index, title))
                continue;
            AddEntries(
                region.locations.Where(place => !place.excludeFromJournal).Select(JournalEntry.Of),
                "Nobody has written anything down about it.");
        }
    }

    private void DisplayPeople()
    {
        var byMet = Game.npcs.ToLookup(npc => npc.isIntroduced && npc.lastVisitTime > 0);
        AddFold($"Encountered ({byMet[true].Count()})", true, showEncountered, () => showEncountered ^= true);
        if (showEncountered)
            AddEntries(byMet[true].Select(JournalEntry.Of), "Nobody has come in yet. Listen for the bell.");
        AddFold($"Rumored ({byMet[false].Count()})", true, showHidden, () => showHidden ^= true);
        if (showHidden)
            AddEntries(byMet[false].Select(JournalEntry.Of), "Everybody you have heard of has been in.");
        if (showEncountered || showHidden)
            return;
        AddNote("dwarf-face", "Who is who", Game.npcs.Count == 0
            ? "Nobody has heard of the shop yet. Listen for the bell."
            : "Tap a heading to see who has been in, and who is only said to be coming.");
    }

    private bool IsOnThisPage(string sortName) => sortName.Length > 0 && char.ToUpperInvariant(sortName[0]) == subTab;

    /// <summary>Adds the heading of a section, and says whether its entries are to follow.</summary>
    private bool AddSection(int index, string title)
    {
        var isOpen = index == openSection && isExpanded;
        AddFold(title, index == openSection, isOpen, () =>
        {
            (openSection, isExpanded) = (index, !isOpen);
            scroll.ScrollToTop();
        });
        return isOpen;
    }
}
