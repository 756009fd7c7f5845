namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>A card over the map that lists a party waiting in a dungeon. A tap beside it puts it away.</summary>
public sealed class ExpeditionSummary : OverlayWindow
{
    public const string LocalizationKey_ExpeditionSummaryHeading = "ExpeditionSummary_Heading";

    private readonly List<ExpeditionMemberDetails> expeditionMembers = [];
    private readonly Column contents = new() { Gap = 18 };
    private readonly Amount textGold = new() { Name = "PartyGold", Style = TextStyle.Figure };

    public ExpeditionSummary()
    {
        (Name, IsActive, Ribbon.Colour) = (nameof(ExpeditionSummary), false, RoomLook.Expeditions.Paint);
        Dim.OnClick = () => IsActive = false;
        var caption = new ThemedText { Text = "Last found", Style = TextStyle.Aside, Colour = Tone.TextSoft };
        Content =
        [
            new Column
            {
                Gap = 26,
                Children = [contents, new Row { Gap = 26, Justify = Alignment.Centre, Children = [caption, textGold] }],
            },
        ];
    }

    public void ShowExpedition(ExpeditionData expeditionData)
    {
        Title = string.Format(LocalizationManager.GetLocalizedString(LocalizationKey_ExpeditionSummaryHeading),
            expeditionData.world?.worldName);
        textGold.Text = BrindlemarkUtils.MoneyString(expeditionData.lootGold);
        expeditionMembers.ForEach(row => row.IsActive = false);
        foreach (var (index, hero) in expeditionData.heroes.Index())
        {
            var row = expeditionMembers.ElementAtOrDefault(index) ?? AddExpeditionMember();
            row.SetHeroData(index, hero).IsActive = true;
        }

        MoveToFront();
        IsActive = true;
    }

    public ExpeditionMemberDetails AddExpeditionMember()
    {
        expeditionMembers.Add(contents.Add(new ExpeditionMemberDetails { Name = $"Member_{expeditionMembers.Count}" }));
        return expeditionMembers[^1];
    }
}
