namespace Brindlemark.Game.Ui.Missions;

public sealed partial class MissionsWindow
{
    private const float GAP = 20;

    private ThemedScrollView scrollView = null!;
    private Heading acceptedHeading = null!;
    private Heading availableHeading = null!;
    private Pool<MissionListItem> acceptedRows = null!;
    private Pool<MissionListItem> offeredRows = null!;
    private Plank noMissions = null!;
    private EmptyNote noMissionsNote = null!;
    private ThemedText textMissionLimit = null!;

    private static MissionListItem MakeRow() => new(MissionDetailsView.instance.DisplayQuestDetails);

    private void BuildTree()
    {
        Column accepted = new() { Gap = GAP }, offered = new() { Gap = GAP };
        (acceptedRows, offeredRows) = (new(accepted, MakeRow), new(offered, MakeRow));
        Add(new Room(RoomLook.Missions)
        {
            TitleKey = "Menu_Missions",
            Children =
            [
                scrollView = new ThemedScrollView
                {
                    Name = "MissionList", Place = Place.Fill(0, 270, 8, 238), Padding = (40, 16, 32, 40),
                    Children =
                    [
                        new Column
                        {
                            Gap = 14,
                            Children =
                            [
                                acceptedHeading = new Heading { Name = "AcceptedMissions", Label = { Outline = 4 } },
                                accepted,
                                availableHeading = new Heading { Text = "Available", Label = { Outline = 4 } },
                                offered,
                                noMissions = new Plank { Name = "NoMissions", Children = [noMissionsNote = new()] },
                                new Node { Grow = 1 },
                                LimitNote(),
                            ],
                        },
                    ],
                },
            ],
        });
    }

    private OpenPlace LimitNote() => new()
    {
        Children =
        [
            new Row
            {
                Padding = (40, 24), Gap = 32,
                Children =
                [
                    new Picture { Sprite = GUITheme.instance.rewardReputation, Width = 104, Height = 104 },
                    textMissionLimit = new ThemedText
                    {
                        Name = "MissionLimit", Style = TextStyle.Small, Wraps = true, Grow = 1,
                    },
                ],
            },
        ],
    };
}
