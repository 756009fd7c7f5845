/*
 * Holds two separate lists of grid cuts. The ratio list is searched by width over height, and the
 * overloads for an area or a node only work out that ratio first. The list of exact sizes is
 * searched by whole width and height and gives null when no entry is equal.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>How one grid is cut for each shape of window.</summary>
[ContentFolder("frame/grids")]
public sealed class ScreenSizeGridSetting : Asset
{
    public bool isDebugging;
    public KnownScreenSizes? knownScreenSizes;
    public List<RatioSizing> ratioSizings = [];   // from narrow to wide
    public List<ScreenSizeSetting> sizing = [];

    /// <summary>The first entry that serves the ratio, else the last; none without entries.</summary>
    public ScreenSizeSetting? GetSettings(float targetRatio)
    {
        if (ratioSizings.Count == 0)
            return null;
        // The first entry at or above the target wins, so the list must rise: with .5, .75 and
        // 1.5, a target of .6 takes .75, while 2 matches nothing and falls back to 1.5.
        var matched = ratioSizings.FindIndex(entry => entry.ratio >= targetRatio);
        var index = matched < 0 ? ratioSizings.Count - 1 : matched;
        if (isDebugging)
            LogSearch(targetRatio, matched);
        var found = ratioSizings[index];
        // The setting is new at each call, but its padding is the entry's own object, so changing
        // it changes the entry too.
        return new(matched < 0 ? "default" : "matched", default, found.gridSize, found.spacing, found.padding);
    }

    public ScreenSizeSetting? GetSettings(Vector2 area) => GetSettings(area.X / area.Y);

    public ScreenSizeSetting? GetSettings(Node container) =>
        GetSettings(container.Place.AnchorMax - container.Place.AnchorMin);

    public ScreenSizeSetting? GetSettings(int x, int y) => sizing.Find(entry => entry.screenSize == new Vector2(x, y));

    public bool hasScreenSettings(int x, int y) => GetSettings(x, y) is { gridDimensions.Count: > 0 };

    protected internal override void HandleLoaded()
    {
        // An unnamed entry for 1080 by 1920 becomes "1080x1920".
        foreach (var entry in sizing.Where(entry => entry.name == ""))
            entry.name = $"{entry.screenSize.X}x{entry.screenSize.Y}";
        sizing = [.. sizing.OrderBy(entry => entry.screenSize.X).ThenBy(entry => entry.screenSize.Y)];
    }

    private void LogSearch(float target, int matched)
    {
        Log.Info($"<b>ScreenSizeGridSetting(GetSettings):Retrieving Settings from Library:{name}</b> Target={target}");
        for (var i = 0; i < (matched < 0 ? ratioSizings.Count : matched); i++)
            Log.Info($"<color=red>DISCARDING #{i}:{ratioSizings[i].ratio} against {target}</color>");
        Log.Info(matched < 0
            ? $"<color=yellow>DEFAULTING TO #{ratioSizings.Count - 1}:{ratioSizings[^1].ratio} vs {target}</color>"
            : $"<b><color=green>Matched #{matched}:{ratioSizings[matched].ratio} against {target}</color></b>");
    }
}
