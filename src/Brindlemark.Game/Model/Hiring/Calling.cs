namespace Brindlemark.Game.Model.Hiring;

/// <summary>A profession or a hero class as the hiring window offers it.</summary>
/// <param name="Hired">How many of this kind the player has already.</param>
/// <param name="Refusal">Why it cannot be hired yet.</param>
public sealed record Calling(
    string UID, string Name, string Description, DisplaySprite Picture, int Hired, Refusal? Refusal, Asset Template)
{
    public static List<Calling> AllOf(HireNewMode mode) => mode == HireNewMode.Crafter
        ? CrafterDatabase.instance.crafterTemplates.ConvertAll(Of)
        : HeroClassDatabase.instance.heroClassDefinitions.ConvertAll(Of);

    private static Calling Of(CrafterTemplate trade)
    {
        var reason = trade.CannotHireReason();
        return new(
            trade.uid, trade.crafterName, Describe(trade), trade.displaySprite,
            PlayerData.instance.CrafterCountOfType(trade.uid),
            Refusal.When(reason != "", reason, Recruit.HIRE_REFUSAL_SECONDS), trade);
    }

    // A profession that is still closed says what will bring it to town.
    private static string Describe(CrafterTemplate trade)
    {
        var game = PlayerData.instance;
        var awaited = trade.discoveredLocations.Where(place => !game.isLocationExplored(place.uid))
            .Select(place => $"your heroes have been to {place.displayName}").ToList();
        if (game.crafters.Count < trade.minExistingCrafters)
            awaited.Insert(0, trade.minExistingCrafters == 1
                ? "you employ a crafter"
                : $"you employ {trade.minExistingCrafters} crafters");
        return awaited.Count == 0
            ? trade.shortDescription
            : $"<color=red>Not available</color> until {string.Join(" and ", awaited)}.";
    }

    private static Calling Of(HeroClassDefinition kind) => new(
        kind.uid, kind.className, kind.shortDescription, kind.displaySprite,
        PlayerData.instance.heroCountOfClass(kind.uid), null, kind);
}
