/*
 * Builds a row of tabs and tells its listener when another is chosen. Each entry becomes a
 * Pressable whose click goes to Choose, which sets the active index, then calls OnChange, then
 * lets the tutorial look. HandleRepainted fits heights, widths and captions to the active index.
 * The background, border and title lists run parallel to Children, so one index must mean the same
 * tab in all of them.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>Tabs that stand on the upper edge of a board; the chosen one has the room's paint and is taller.</summary>
public sealed class Tabs : GenericTabPanel
{
    private const float LOWER = 18;
    /// <summary>
    /// The pictures reach this far below the tab, where the panel's clipping cuts them off, so no
    /// lower edge shows.
    /// </summary>
    private const float FOOT = 30;
    private const int MOST_CAPTIONS = 4;

    public Tabs(SKColor paint, params TabEntry[] entries)
    {
        MinHeight = 112;
        Gap = 14;
        Align = Alignment.Stretch;
        Padding = (6, 6, 6, 0);
        ClipsChildren = true;
        activeTabBackground = new SurfaceSprite(Surface.Tab, paint);
        inactiveTabBackground = new SurfaceSprite(Surface.Tab, Skin.Plank);
        activeTabBorder = new SurfaceSprite(Surface.Rim, Tone.Ink);
        activeTabTitleColor = GUITheme.instance?.tabActive.textColor ?? Tone.Text;
        inactiveTabTitleColor = GUITheme.instance?.tabInactive.textColor ?? Tone.TextSoft;
        // Children.Count is read before the tab is added, so it is the new tab's own index, which
        // its click handler keeps.
        foreach (var entry in entries)
            AddTab(entry, Children.Count);
        activeTabIndex = 0;
    }

    /// <summary>
    /// The player chose another tab. Setting <see cref="GenericTabPanel.activeTabIndex"/> gives no notice.
    /// </summary>
    public Action<int>? OnChange { get; set; }

    public void Choose(int index)
    {
        // Pressing the open tab again must not notify anyone. The index is set before OnChange
        // runs, so a listener already reads the new one.
        if (index == activeTabIndex)
            return;
        activeTabIndex = index;
        OnChange?.Invoke(index);
        TutorialManager.instance?.CheckPlayNextTutorial(); // some lessons wait for the page that they speak of
    }

    protected override void HandleRepainted()
    {
        // With five tabs, only the chosen one shows its caption, and it grows by 2.3 against 1 for
        // the others. With four, all show captions and grow alike.
        var isCrowded = Children.Count > MOST_CAPTIONS;
        for (var i = 0; i < Children.Count; i++)
        {
            var isChosen = i == activeTabIndex;
            Children[i].Padding = (0, isChosen ? 0 : LOWER, 0, 0);
            Children[i].Grow = isCrowded && isChosen ? 2.3f : 1;
            textTabTitles[i].IsActive = isChosen || !isCrowded;
        }
    }

    private void AddTab(TabEntry entry, int index)
    {
        imageTabBackgrounds.Add(new Picture { Place = Place.Fill(0, 0, 0, -FOOT) });
        imageTabBorders.Add(new Picture { Place = Place.Fill(0, 0, 0, -FOOT) });
        textTabTitles.Add(new ThemedText { Name = "Caption", Text = entry.Caption, Style = TextStyle.Strong });
        var icon = new Picture { Sprite = Sprites.Parse(entry.Icon), Width = 68, Height = 68 };
        Add(new Pressable
        {
            Name = entry.Name, OnClick = () => Choose(index), Pivot = Anchor.Bottom,
            Children =
            [
                imageTabBackgrounds[index],
                imageTabBorders[index],
                new Row
                {
                    Padding = (14, 0), Gap = 12, Justify = Alignment.Centre, Children = [icon, textTabTitles[index]],
                },
            ],
        });
    }
}
