/*
 * Builds the item choice screen's tree: a sorting bar with a count, a place for the current
 * choice, the scrolling list, a tool shelf and a notice for an empty list. Init calls BuildTree
 * once, and the fields below are null until then. The header and the list's rows come from the
 * same MakeRow, so both report presses through the callbacks of the current request.
 */
using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Ui.Inventory;

public sealed partial class ChooseItem
{
    private Room room = null!;
    private RuzizuDropDown sortOrder = null!;
    private ThemedText textCount = null!;
    private ChooseItemEntry headerItem = null!;
    private Node headerPlace = null!;
    private ThemedList<ChooseItemEntry> itemEntryPool = null!;
    private Node toolShelf = null!;
    private EmptyListPlank emptyNotice = null!;

    private void BuildTree()
    {
        room = Add(new Room(RoomLook.Crafters, HEADING_CRAFT_ITEMS));
        toolShelf = Add(new ToolShelf { Place = Place.Bottom(300, Painter.HEIGHT - Room.CONTENT_BOTTOM, 40) });
        // From top to bottom: sorting bar, header, list. The list starts with no height and grows,
        // so it takes what the other two leave, and gains the header's room when that is hidden.
        Add(new Column
        {
            Place = Place.Fill(24, Room.CONTENT_TOP, 24, Painter.HEIGHT - Room.CONTENT_BOTTOM - 26), Gap = 16,
            Children =
            [
                new Row
                {
                    Padding = (16, 4, 16, 0),
                    Children =
                    [
                        sortOrder = new RuzizuDropDown
                        {
                            Width = 600, OptionKeys = RuzizuDropDown.ItemOrders,
                            OptionSelectedActions = DisplaySortedList,
                        },
                        textCount = new ThemedText
                        {
                            Grow = 1, Style = TextStyle.Aside, Align = Alignment.End, Outline = 3,
                        },
                    ],
                },
                headerPlace = new Node { Padding = (16, 10), Children = [headerItem = MakeRow()] },
                itemEntryPool = new ThemedList<ChooseItemEntry>
                {
                    Name = "ItemChoices", Height = 0, Grow = 1, RowHeight = ChooseItemEntry.HEIGHT,
                    MakeRow = MakeRow, FillRow = FillRow,
                },
            ],
        });
        // Hidden or shown by each request, which also supplies its text.
        emptyNotice = Add(new EmptyListPlank("wooden-crate") { Place = Place.Middle(Place.FIT, -200, 140) });
        (headerItem.imageBackground.Colour, headerItem.MinHeight) = (Tone.Teal.Darker(.55f), ChooseItemEntry.HEIGHT);
    }

    /// <summary>
    /// The lambdas read the callback fields when pressed, not when the row is made. Rows built for
    /// one list therefore serve the next request too, and a null callback makes the press do
    /// nothing.
    /// </summary>
    private ChooseItemEntry MakeRow() => new(
        position => currentSelectedItemCallback?.Invoke(position),
        position => currentSelectedItemLeftCallback?.Invoke(position));
}
