/*
 * Lays out a varying number of clickable icons under a heading, or a faint emblem when there are
 * none. A subclass turns its own data into Decal entries and passes them to Show, which fills
 * pooled buttons and then sizes the grid from the number in use.
 */
namespace Brindlemark.Game.Ui.Crafters;

/// <summary>A plank of small pictures of what acts on a job; each opens its card.</summary>
public abstract class CraftingDecals : Plank
{
    private const int MOST_IN_ONE_ROW = 3;

    private readonly Grid grid = new() { Gap = new(6, 0), Place = Place.Middle(Place.FIT, 28) };
    private readonly Emblem vacancy = new() { Place = Place.Anchored(Anchor.Centre, 0, 30, 116, 116), Opacity = .12f };
    private readonly Pool<Pressable> decals;

    protected CraftingDecals(string heading)
    {
        (Name, IsOdd) = ($"Crafting{heading}", true);
        Add(new ThemedText
        {
            Text = heading, Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre,
            Place = Place.Top(60, 8),
        });
        Add(vacancy);
        decals = new(Add(grid), () => new Pressable { Children = [new Emblem()] });
    }

    protected void Show(IEnumerable<Decal> entries)
    {
        decals.Show(entries, (decal, entry) =>
            (decal.Name, decal.Find<Emblem>(true)!.Icon, decal.OnClick) = entry);
        var count = decals.Active.Count();
        vacancy.IsActive = count == 0;
        // Up to three stand in one row; more are split over two, rounded up, so 5 give 3 columns.
        // The lower bound keeps an empty grid at 1 column.
        grid.Columns = count > MOST_IN_ONE_ROW ? (count + 1) / 2 : Math.Max(1, count);
        grid.CellSize = new(count < MOST_IN_ONE_ROW ? 120 : count == MOST_IN_ONE_ROW ? 104 : 96);
        Grow = Math.Max(MOST_IN_ONE_ROW, grid.Columns); // a master's many skills take room from the other planks
    }

    /// <summary>
    /// The order of the parameters matters, since Show deconstructs an entry by position.
    /// </summary>
    protected readonly record struct Decal(string Name, Sprite? Icon, Action Open);
}
