namespace Brindlemark.Game.Ui.Options;

public sealed partial class SaveGameMetadataView
{
    private const float PICTURE = 210;

    private static readonly SKColor LiveColour = Tone.Hex("654420");

    private Plank plank = null!;
    private Tile chest = null!;
    private Slot emptyPlace = null!;
    private Column details = null!;
    private ThemedText textSlotLabel = null!;
    private ThemedText liveMark = null!;
    private ThemedText emptySlot = null!;
    private ThemedText description = null!;
    private ThemedText lastPlaytime = null!;
    private ThemedText lastModified = null!;
    private ThemedText lastDevice = null!;
    private ThemedButton button = null!;
    private RoundButton buttonLoadCloud = null!;
    private Row cloudRow = null!;
    private ThemedToggle toggleIsCloud = null!;
    private ThemedText toggleIsCloudCaption = null!;
    private ThemedText cloudRemark = null!;

    private void BuildTree() => plank = Add(new Plank
    {
        Children =
        [
            new Column
            {
                Padding = 32, Gap = 22,
                Children =
                [
                    new Row
                    {
                        Gap = 36,
                        Children =
                        [
                            chest = new Tile
                            {
                                Icon = Sprites.Parse("locked-chest"), Width = PICTURE, Height = PICTURE,
                            },
                            emptyPlace = new Slot { Mark = "sunrise", Width = PICTURE, Height = PICTURE },
                            new Column
                            {
                                Grow = 1,
                                Children =
                                [
                                    textSlotLabel = new ThemedText
                                    {
                                        Style = TextStyle.Heading, Colour = Tone.BrassLight,
                                    },
                                    liveMark = new ThemedText
                                    {
                                        Text = "You are playing this one", Style = TextStyle.Aside, Colour = Tone.Gain,
                                    },
                                    emptySlot = new ThemedText
                                    {
                                        Text = "Empty", Style = TextStyle.Aside, Colour = Tone.TextSoft,
                                    },
                                ],
                            },
                            buttonLoadCloud = new RoundButton
                            {
                                Name = "LoadCloudGame", Mark = "raven", Diameter = 128, OnClick = LoadCloudGame,
                            },
                            button = new ThemedButton { Name = "GameButton", Width = 400, OnClick = ButtonSaveClick },
                        ],
                    },
                    details = new Column
                    {
                        Gap = 6,
                        Children =
                        [
                            Pair(description = new ThemedText { Style = TextStyle.Strong, Grow = 1 },
                                lastPlaytime = Detail()),
                            Pair(lastModified = Detail(), lastDevice = Detail()),
                        ],
                    },
                    cloudRow = BuildCloudRow(),
                ],
            },
        ],
    });

    private Row BuildCloudRow() => new()
    {
        Gap = 24,
        Children =
        [
            toggleIsCloud = new ThemedToggle { Name = "CloudToggle", OnChange = _ => CloudSaveToggled() },
            toggleIsCloudCaption = new ThemedText { Style = TextStyle.Name },
            cloudRemark = new ThemedText
            {
                Name = "CloudRemark", Style = TextStyle.Aside, Grow = 1, Align = Alignment.End,
            },
        ],
    };

    private static ThemedText Detail() => new() { Style = TextStyle.Small, Colour = Tone.TextSoft };

    private static Row Pair(ThemedText left, ThemedText right)
    {
        (right.Grow, right.Align) = (1 - left.Grow, Alignment.End);
        return new Row { Gap = 30, Children = [left, right] };
    }
}
