namespace Brindlemark.Game.Ui.Crafters;

/// <summary>A profession or a hero class as the hiring window offers it.</summary>
/// <param name="Hired">How many of this kind the player has already.</param>
/// <param name="Refusal">Why it cannot be hired yet, or empty.</param>
public sealed record Calling(
    string UID, string Name, string Description, DisplaySprite Picture, int Hired, string Refusal, Action ShowCard)
{
    public static List<Calling> AllOf(HireNewMode mode) => mode == HireNewMode.Crafter
        ? CrafterDatabase.instance.crafterTemplates.ConvertAll(Of)
        : HeroClassDatabase.instance.heroClassDefinitions.ConvertAll(Of);

    private static Calling Of(CrafterTemplate trade) => new(trade.uid, trade.crafterName, trade.shortDescription, trade.displaySprite,
        PlayerData.instance.CrafterCountOfType(trade.uid), trade.CannotHireReason(), () => QuickView.instance.Show(trade));

    private static Calling Of(HeroClassDefinition kind) => new(kind.uid, kind.className, kind.shortDescription, kind.displaySprite,
        PlayerData.instance.heroCountOfClass(kind.uid), "", () => LaterCards.RequestShow?.Invoke(kind));
}
