namespace Brindlemark.Game.Ui.Missions;

/// <summary>One notice on the board: what is asked, how far it has come, and whether it waits for the player.</summary>
public sealed class MissionListItem : Pressable
{
    private const float PICTURE = 210;
    private const float WIDTH = 1360;

    // Both hold three lines of text; a longer one makes its row taller.
    private const float OFFER_HEIGHT = 276;
    private const float ACCEPTED_HEIGHT = 334;

    private readonly Plank plank = new();
    private readonly Pressable icon;
    private readonly Likeness picture = new();
    private readonly ThemedText title = new()
    {
        Name = "MissionTitle", Style = TextStyle.Name, Wraps = true, TightestLine = .85f,
    };
    private readonly Bar bar = new() { MinHeight = 40 };
    private readonly ThemedText percentage = ThemedText.Centred(TextStyle.Name);
    private readonly Badge marker = new() { Name = "MissionMarker", Place = Place.Centre(124, 124) };

    private readonly RoundButton claimMark = new()
    {
        Name = "MissionDone", Mark = "check", Mood = ButtonMood.Confirm, Gleams = true, Place = Place.Centre(140, 140),
    };

    private readonly ThemedText description = new()
    {
        Style = TextStyle.Small, Colour = Tone.TextSoft, Wraps = true, Grow = 1, VerticalAlign = Alignment.Start,
    };

    private ActiveMission mission = null!;

    public MissionListItem(Action<ActiveMission> open)
    {
        icon = new() { Width = PICTURE, Height = PICTURE, Children = [picture, Nail()] };
        OnClick = icon.OnClick = claimMark.OnClick = () => open(mission);
        percentage.Colour = Tone.TextSoft;
        Add(plank).Add(new Row
        {
            Padding = (28, 26, 20, 30), Gap = 22, Align = Alignment.Stretch,
            Children =
            [
                new Column { Justify = Alignment.Centre, Padding = (0, 0, 32, 0), Children = [icon] },
                new Column { Grow = 1, Gap = 6, Children = [title, description, bar] },
                new Node { Width = 150, Children = [percentage, marker, claimMark] },
            ],
        });
    }

    /// <summary>Paints the rows' planks ahead, on any thread.</summary>
    public static void Prepare(float pixelsPerUnit)
    {
        foreach (var height in (float[])[OFFER_HEIGHT, ACCEPTED_HEIGHT])
        {
            new Plank().Prepare(new(WIDTH, height), pixelsPerUnit);
            new Plank { IsOdd = true }.Prepare(new(WIDTH, height), pixelsPerUnit);
        }
    }

    public void Setup(ActiveMission shown, int index, bool showsAlert)
    {
        mission = shown;
        (Name, icon.Name, plank.IsOdd) = ($"Mission_{index}", $"Mission_Icon_{index}", index % 2 == 1);
        MinHeight = mission.isOffered ? OFFER_HEIGHT : ACCEPTED_HEIGHT;
        picture.Show(mission.missionSprite, $"{mission.missionLevel}");
        (title.Text, description.Text) = (mission.missionName, mission.description);
        description.Padding = mission.isOffered ? 0 : (0, 0, 0, 12); // its last line keeps off the bar

        var share = mission.progressShare;
        (bar.IsActive, bar.Share, bar.Colour) = (!mission.isOffered, share, mission.isComplete ? Tone.Leaf : null);
        claimMark.IsActive = showsAlert && mission.isComplete;
        marker.IsOffer = mission.isOffered;
        marker.IsActive = mission.isOffered || (showsAlert && !mission.isComplete);
        (percentage.Text, percentage.IsActive) = ($"{(int)(share * 100)}%", !marker.IsActive && !claimMark.IsActive);
    }

    private static Drawing Nail() => new("mission nail", (painter, box) => painter.Nail(box.MidX, box.MidY, 13))
    {
        Place = Place.Around(PICTURE / 2, 4, 48, 48),
    };
}
