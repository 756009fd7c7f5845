using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>
/// A tag on the corner of the party's bag: in yellow the stacks that nobody can carry, in red those without room at
/// home.
/// </summary>
public sealed class ExpeditionInventoryOverflowIndicator : Node
{
    private readonly CountTag objectIndicator;

    public ExpeditionInventoryOverflowIndicator()
    {
        IgnoresLayout = true;
        objectIndicator = Add(new CountTag { Name = "BagOverflow", Place = Place.Anchored(Anchor.TopRight, 18, -18) });
    }

    public void Refresh()
    {
        var trip = MapPanel.instance?.selectedHero?.expedition;
        var (tooHeavy, homeless) = (trip?.carryingOverflow ?? 0, trip?.expeditionOverflowCount ?? 0);
        objectIndicator.Text = $"{Figure(tooHeavy, "yellow")} {Figure(homeless, "red")}".Trim();
        objectIndicator.IsActive = tooHeavy > 0 || homeless > 0;
    }

    protected override void HandleEnabled() => Refresh();

    private static string Figure(int count, string colour) => count > 0 ? $"<color={colour}>{count}</color>" : "";
}
