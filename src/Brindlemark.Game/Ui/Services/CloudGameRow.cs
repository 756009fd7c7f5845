using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Ui.Services;

/// <summary>One cloud copy in the picker, with a word on how it compares with the game in a slot.</summary>
public sealed class CloudGameRow : Plank
{
    private const float PICTURE = 170;

    private readonly ThemedText summary = new() { Style = TextStyle.Strong };
    private readonly ThemedText playtime = new() { Style = TextStyle.Small, Colour = Tone.TextSoft };
    private readonly ThemedText saved = new() { Style = TextStyle.Small, Colour = Tone.TextSoft };
    private readonly ThemedText standing = new() { Name = "Standing", Style = TextStyle.Aside, Grow = 1, Wraps = true };
    private ISavedGameMetadata game = null!;

    public CloudGameRow(Action<ISavedGameMetadata> choose, Action<ISavedGameMetadata> delete) => Add(new Column
    {
        Padding = 28, Gap = 20,
        Children =
        [
            new Row
            {
                Gap = 32,
                Children =
                [
                    new Tile { Icon = GUITheme.instance.saveCloudSprite, Width = PICTURE, Height = PICTURE },
                    new Column { Grow = 1, Gap = 4, Children = [summary, playtime, saved] },
                ],
            },
            new Row
            {
                Gap = 24,
                Children =
                [
                    standing,
                    new RoundButton
                    {
                        Name = "DeleteCloudGame", Mark = "death-skull", Mood = ButtonMood.Refuse, Diameter = 116,
                        OnClick = () => delete(game),
                    },
                    new ThemedButton
                    {
                        Name = "ChooseCloudGame", Caption = "Load", Mood = ButtonMood.Confirm, Width = 300,
                        Height = 124, OnClick = () => choose(game),
                    },
                ],
            },
        ],
    });

    public void Show(ISavedGameMetadata copy)
    {
        var entry = new LocalSavedGameMetadata();
        entry.TakeFromCloud(game = copy);
        var (contents, device) = SaveGameMetadataView.Describe(entry);
        Name = $"CloudGame-{entry.name}";
        summary.Text = Markup.Literal(contents.Split('\n')[0].Trim());
        playtime.Text = $"Playtime: {entry.playtime}   {Markup.Literal(device.ReplaceLineEndings(" "))}";
        saved.Text = $"Last Saved: {entry.lastModifiedTimestamp:G}";
        (standing.Text, standing.Colour) = Compare(entry);
    }

    private static (string Words, SKColor Colour) Compare(LocalSavedGameMetadata copy)
    {
        if (copy.version > GameManager.instance.bundleVersionCode)
            return ("From a newer Brindlemark", Tone.Loss);
        if (Persistence.gameMetadata.Find(game => game.name == copy.name) is not { } twin)
            return ("Not on this machine", Tone.TextSoft);
        var local = copy.isCurrentGame ? "the game you are playing" : $"slot #{twin.localSlot}";
        return copy.playtimeSeconds.CompareTo(twin.playtimeSeconds) switch
        {
            < 0 => ($"Played less than {local}, which it would replace", Tone.Loss),
            > 0 => ($"Played further than {local}", Tone.Gain),
            _ => ($"Played as far as {local}", Tone.TextSoft),
        };
    }
}
