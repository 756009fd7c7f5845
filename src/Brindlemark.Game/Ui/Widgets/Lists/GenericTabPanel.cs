/*
 * Paints a strip of tabs from two sets of sprites and colours, one for the active tab and one for
 * the rest. The three lists run in parallel, one entry per tab, and are filled from outside this
 * class. Assigning activeTabIndex does the painting and then calls HandleRepainted for subclasses.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A strip of tabs that paints the active one; its owner shows and hides the pages.</summary>
public class GenericTabPanel : Row
{
    public Sprite? activeTabBorder;
    public Sprite? inactiveTabBorder;
    public SKColor activeTabBorderColor = SKColors.White;
    public SKColor inactiveTabBorderColor = SKColors.White;
    public Sprite? activeTabBackground;
    public Sprite? inactiveTabBackground;
    public SKColor activeTabBackgroundColor = SKColors.White;
    public SKColor inactiveTabBackgroundColor = SKColors.White;
    public SKColor activeTabTitleColor = Tone.Text;
    public SKColor inactiveTabTitleColor = Tone.TextSoft;
    /// <summary>
    /// This list's count drives the painting, so the other two need at least as many entries, or
    /// indexing them throws.
    /// </summary>
    public readonly List<Picture> imageTabBorders = [];
    public readonly List<Picture> imageTabBackgrounds = [];
    public readonly List<ThemedText> textTabTitles = [];

    /// <summary>An index outside the tabs paints them all inactive.</summary>
    public int activeTabIndex
    {
        get;
        set
        {
            // There is no check for an unchanged value, so assigning the same index again repaints
            // after tabs or colours have changed. With three tabs, 1 paints the middle one active
            // and -1 none.
            field = value;
            for (var i = 0; i < imageTabBorders.Count; i++)
            {
                var (border, ground) = (imageTabBorders[i], imageTabBackgrounds[i]);
                (border.Sprite, border.Colour, ground.Sprite, ground.Colour) = i == value
                    ? (activeTabBorder, activeTabBorderColor, activeTabBackground, activeTabBackgroundColor)
                    : (inactiveTabBorder, inactiveTabBorderColor, inactiveTabBackground, inactiveTabBackgroundColor);
                textTabTitles[i].Colour = i == value ? activeTabTitleColor : inactiveTabTitleColor;
            }
            // Called after the index is stored and the tabs are painted, so an override sees the
            // new state and can paint over it.
            HandleRepainted();
        }
    }

    protected virtual void HandleRepainted() { }
}
