/*
 * Builds the mission window and keeps hold of the parts that Refresh fills. BuildTree calls Page
 * for the scrolling middle and Buttons for the row beneath, and both assign fields while they
 * create the nodes. Until it has run, the fields are null despite their types, so nothing may show
 * a mission earlier.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Missions;

public sealed partial class MissionDetailsView
{
    private OverlayWindow window = null!;
    private QuickViewHeader header = null!;
    private FittedScrollView scroll = null!;
    private ThemedText textQuestBody = null!;
    private Column progress = null!;
    private ThemedText textProgress = null!;
    private Bar progressBar = null!;
    private Heading rewardsHeading = null!;
    private Heading textParticipants = null!;
    private Pool<MissionRewardLineItem> rewardLines = null!;
    private Pool<QuickViewLineItem> participantLines = null!;
    private ThemedText textPenalty = null!;
    private ThemedButton acceptButton = null!;
    private ThemedButton rejectButton = null!;

    private void BuildTree()
    {
        // Made ahead of the window because it is used there twice, as its Heading and as the first
        // child of the column.
        header = new QuickViewHeader { Padding = (34, 0, 34, 14), OnPictureTapped = HeaderImageClicked };
        // Page runs here and creates the text parts and both pools. Header and buttons stay
        // outside the scroll view, so a long mission does not push them out of sight.
        scroll = new FittedScrollView(tallest: 1400) { Padding = (30, 10, 36, 24), Children = [Page()] };
        window = Add(new OverlayWindow
        {
            Name = "MissionDetails", Heading = header,
            Content =
            [
                new Column { Gap = 6, Children = [header, scroll, Buttons()] },
                new RoundButton
                {
                    Name = "MissionClose", Mark = "close", Mood = ButtonMood.Refuse, OnClick = CloseWindow,
                    IgnoresLayout = true, Place = Place.Anchored(Anchor.TopRight, 0, -2, 124, 124),
                },
            ],
        });
        // A tap beside the window does the same as the close button.
        window.Dim.OnClick = CloseWindow;
        window.Window.Ground = Tone.Hex("3A261E");
        window.Window.Padding = (24, 60, 24, 24);
        window.Window.Place = Place.Middle(Place.FIT, -90, 60);
    }

    private Column Page()
    {
        var rewards = new Column { Gap = 12 };
        var participants = new Grid { Columns = 2, CellSize = new(596, 148), Gap = new(16, 16) };
        // Each pool gets the container for its lines and a way to make one. The same two
        // containers have to appear among the children below, or the lines would have no place on
        // the page.
        rewardLines = new(rewards, () => new MissionRewardLineItem());
        participantLines = new(participants, () => new QuickViewLineItem());
        return new Column
        {
            Gap = 14,
            Children =
            [
                textQuestBody = new ThemedText { Name = "MissionText", Wraps = true, Padding = (12, 8) },
                progress = new Column
                {
                    Gap = 12, Padding = (12, 8),
                    Children =
                    [
                        textProgress = new ThemedText { Name = "MissionStatus", Style = TextStyle.Strong },
                        progressBar = new Bar { MinHeight = 48 },
                    ],
                },
                rewardsHeading = new Heading { Text = "Rewards:" },
                rewards,
                textParticipants = new Heading { Padding = (0, 14, 0, 0) },
                participants,
            ],
        };
    }

    /// <summary>
    /// The reject button has a fixed width of 440. Penalty text and accept button both grow, but
    /// Refresh shows the one only while the mission is under way and the other only while it is
    /// not, so a single part takes the spare width.
    /// </summary>
    private Row Buttons() => new()
    {
        Padding = (36, 18, 36, 40), Gap = 36,
        Children =
        [
            textPenalty = new ThemedText { Style = TextStyle.Aside, Colour = Tone.TextSoft, Wraps = true, Grow = 1 },
            rejectButton = new ThemedButton
            {
                Name = "MissionReject", Mood = ButtonMood.Refuse, Width = 440, OnClick = RejectAbandonButtonClick,
            },
            acceptButton = new ThemedButton
            {
                Name = "MissionAccept", Mood = ButtonMood.Confirm, Grow = 1, OnClick = AcceptButtonClick,
            },
        ],
    };
}
