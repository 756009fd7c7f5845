using System.Globalization;
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Journal;

/// <summary>What the journal says about one thing. What the player has not met is listed too, in grey.</summary>
public sealed record JournalEntry(Sprite? Icon, int Level, string Title, string Subtitle, string Description)
{
    public bool IsUnknown { get; init; }

    /// <summary>Shows its card, where it has one.</summary>
    public Action? Open { get; init; }

    private static PlayerData Game => PlayerData.instance;

    public static JournalEntry Of(ActiveMission mission) => new(
        mission.missionSprite, mission.missionLevel, mission.missionName, mission.missionTypeDescription,
        mission.description);

    public static JournalEntry Of(MOBTemplate monster)
    {
        var kills = Game.countMOBTemplateKills(monster.uid);
        var kind = CultureInfo.InvariantCulture.TextInfo.ToTitleCase(
            $"{monster.mobTemplateSize} {monster.mobTemplateClass}");
        return new(
            monster.displaySprite, monster.level, monster.MOBName, kind,
            kills > 0 ? $"{monster.shortDescription}\n<i>{kills:N0} sent home</i>" : monster.shortDescription)
        {
            IsUnknown = kills == 0, Open = () => QuickView.instance.Show(monster),
        };
    }

    public static JournalEntry Of(WorldLocation place)
    {
        var isExplored = Game.isLocationExplored(place.uid);
        return new(
            place.displaySprite, place.level, place.displayName,
            isExplored ? "<color=green>Explored</color>" : "Unexplored", place.shortDescription)
        {
            IsUnknown = !isExplored, Open = () => QuickView.instance.Show(place),
        };
    }

    public static JournalEntry Of(ItemTemplate kind) =>
        new(kind.displaySprite, kind.itemLevel, kind.itemName, kind.displayableItemType, kind.shortDescription)
        {
            IsUnknown = !Game.KnowsItem(kind.uid), Open = () => QuickView.instance.Show(kind.BaseItem),
        };

    public static JournalEntry Of(NPC customer)
    {
        var standing = $"{customer.socialStatus}".Replace("Class", " Class");
        var hasVisited = customer.lastVisitTime > 0;
        return new(
            customer.npcPortrait, customer.level, customer.displayName, "", $"{standing} ({customer.personality.name})")
        {
            IsUnknown = !hasVisited, Open = hasVisited ? () => QuickView.instance.Show(customer) : null,
        };
    }
}
