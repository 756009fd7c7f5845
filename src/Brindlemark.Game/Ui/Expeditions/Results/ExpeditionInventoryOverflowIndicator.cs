using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>
/// Wax on the corner of the party's bag: yellow counts the stacks that nobody can carry, red those without room at
/// home.
/// </summary>
public sealed class ExpeditionInventoryOverflowIndicator : Row
{
    private readonly Badge tooHeavy = new() { Name = "TooHeavy", Colour = Tone.Hex("D9A21E"), IgnoresLayout = false };
    private readonly Badge noRoom = new() { Name = "NoRoomAtHome", IgnoresLayout = false };

    public ExpeditionInventoryOverflowIndicator()
    {
        (IgnoresLayout, Gap, Place) = (true, 8, Place.Anchored(Anchor.TopRight, 26, -46));
        Add(tooHeavy);
        Add(noRoom);
    }

    public void Refresh()
    {
        var trip = MapPanel.instance?.selectedHero?.expedition;
        Show(tooHeavy, trip?.carryingOverflow ?? 0);
        Show(noRoom, trip?.expeditionOverflowCount ?? 0);
    }

    protected override void HandleEnabled() => Refresh();

    private static void Show(Badge badge, int count) => (badge.Text, badge.IsActive) = ($"{count}", count > 0);
}
