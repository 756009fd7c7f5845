/*
 * Fills the card for a place in the world and the one for an expedition's difficulty. A place
 * shows its level, time, cost and region, then the monsters that may be met, then the loot. Loot
 * is split by the player's history: what was found here is named and linked, and the rest of the
 * loot table appears only as unknown rows, which give away how many items are missing but not
 * which.
 */
using System.Globalization;

namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string POSSIBLE_ENCOUNTERS = "Possible Encounters:";
    public const string POSSIBLE_LOOT = "Possible Loot:";

    private const string NO_CREATURES = "No Creatures Observed";
    private const string UNDISCOVERED_ITEM = "Undiscovered item";

    public void Show(WorldLocation location) => Open(QuickViewFocusType.WorldLocationData, location, () =>
    {
        SetHeader(
            location.displaySprite, location.displayName,
            $"{Labelled("Level:", location.level)}    {Labelled("XP Awarded:", $"{location.locationXP:N0}")}",
            Labelled("Expedition Time:", BrindlemarkUtils.SecondsToTimeString(location.secondsToComplete, true)),
            Labelled("Cost:", $"{location.questCost:N0} gp"));
        // The short description stands in when the long one is empty.
        var description = location.longDescription == "" ? location.shortDescription : location.longDescription;
        SetBody($"Region: <i><color=#CCCC00>{location.world?.name}</color></i>\n\n{description}");
        AddEncounters(location);
        AddLoot(location);
    });

    /// <param name="levelDifference">A whole number: how far the monsters stand above the party.</param>
    public void ShowExpeditionDifficulty(string levelDifference) =>
        Open(QuickViewFocusType.ExpeditionDifficulty, levelDifference, () =>
        {
            // The text is parsed by the rules of the current culture, and int.Parse throws if it
            // is not a whole number. The number picks the band, while the header repeats the text
            // as it was given.
            var band = QualitySystem.GetQualityForLevelDiff(int.Parse(levelDifference, CultureInfo.CurrentCulture));
            SetHeader(
                band.levelDifferenceDisplaySprite, Coloured(band, band.levelDifferenceName),
                "Expedition Challenge Level", $"Difficulty: {levelDifference}");
            SetBody(band.levelDifferenceDescription);
        });

    /// <summary>Stands for a find that nobody has brought home from here.</summary>
    public void DoUnknownItemEntry(int index)
    {
        var row = GetLineItem();
        // A click on the row only makes a sound, since there is no card to open.
        row.Setup(
            index, UNDISCOVERED_ITEM, GUITheme.instance.questionSymbol, _ => SoundManager.instance.DoButtonClick());
        row.SetTextColor(Tone.TextSoft);
    }

    private static string Labelled(string label, object value) =>
        $"<color=grey>{label}</color> <color=white>{value}</color>";

    private void AddEncounters(WorldLocation location)
    {
        // The heading follows the location's own flag and not the list built below it.
        AddHeading(location.isEmptyLocation ? NO_CREATURES : POSSIBLE_ENCOUNTERS);
        // The same monster may stand in several groups, so one row is kept for each name, the
        // first met. An encounter without a group adds none.
        var monsters = location.possibleMOBGroups.SelectMany(encounter => encounter.mobGroup?.mobs ?? [])
            .Select(member => member.mobTemplate).DistinctBy(monster => monster.name);
        foreach (var monster in monsters)
            AddLink(monster.displaySprite, monster.MOBName, monster.shortDescription, () => Show(monster));
    }

    private void AddLoot(WorldLocation location)
    {
        // This comes from the player's history alone, so an item found here is listed even if it
        // is not in the loot table.
        var found = PlayerData.instance.itemTemplateHistory
            .Where(history => history.foundLocationUIDs.Contains(location.uid))
            .Select(history => ItemDatabase.GetTemplateByUID(history.itemTemplateUID)).OfType<ItemTemplate>().ToList();
        // Except also drops duplicates, so an item on two rows of the table counts once. With loot
        // A, A, B, C and A already found, two are unknown.
        var unknown = (location.loot?.lootDropItems ?? [])
            .Select(row => row.itemTemplate).OfType<ItemTemplate>().Except(found).Count();
        if (found.Count + unknown > 0)
            AddHeading(POSSIBLE_LOOT);
        foreach (var find in found)
            AddLink(find.displaySprite, find.itemName, find.shortDescription, () => Show(find.BaseItem));
        // The numbering goes on from the found items: after 3 of them, two unknown rows get 3 and
        // 4.
        for (var i = 0; i < unknown; i++)
            DoUnknownItemEntry(found.Count + i);
    }
}
