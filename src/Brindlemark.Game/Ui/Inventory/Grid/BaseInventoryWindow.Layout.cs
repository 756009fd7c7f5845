/*
 * Builds the window's node tree for Init and keeps the parts that other methods need in fields,
 * which are null until then. The slot views and paging widgets are made first and then hung into
 * the tree through the same lists that the rest of the class works on. From top to bottom come the
 * sort bar, the grid, the page buttons, a hidden notice row and the detail panel, whose callbacks
 * lead back into the selection code.
 */
namespace Brindlemark.Game.Ui.Inventory;

public abstract partial class BaseInventoryWindow
{
    protected Room room = null!;
    protected Row toolRow = null!;
    protected Grid containerTransform = null!;
    protected Row pagingPanel = null!;
    protected Row noticePanel = null!;
    protected ItemDetailPanel detailPanel = null!;
    protected RuzizuDropDown sortOrder = null!;

    private void BuildTree()
    {
        // Makes one view for each place on a page, reused for all pages: with pageSize 30 and 6
        // columns the grid has 5 rows.
        inventorySlots.AddRange(
            Enumerable.Range(0, pageSize).Select(i => new InventoryItemView { Name = $"initialized_{i}" }));
        // maxPages is read here, so raising it later adds no page buttons.
        widgets.AddRange(Enumerable.Range(0, maxPages).Select(page => new PagingWidget(this, page)));
        room = Add(new Room(RoomLook.Inventory, "Inventory"));
        Add(new Column
        {
            Place = Room.WideContent, Gap = 24,
            Children =
            [
                toolRow = new Row
                {
                    Padding = (16, 4, 16, 0), Gap = 24, Height = 104,
                    Children =
                    [
                        sortOrder = new RuzizuDropDown
                        {
                            Width = 560, OptionKeys = RuzizuDropDown.ItemOrders,
                            OptionSelectedActions = DisplaySortedList,
                        },
                    ],
                },
                new Board
                {
                    Padding = 38,
                    Children =
                    [
                        containerTransform = new Grid
                        {
                            Columns = 6, CellSize = new(208, 205), Gap = new(13, 14), Children = inventorySlots,
                        },
                    ],
                },
                pagingPanel = new Row { Name = "Pages", Padding = (16, 4), Gap = 20, Height = 116, Children = widgets },
                noticePanel = new Row { Padding = (16, 4), Gap = 20, Height = 116, IsActive = false },
                new Node
                {
                    Padding = (16, 0, 16, 6), Height = 0, Grow = 1,
                    Children = [detailPanel = new ItemDetailPanel(ShowQuickViewCurrentItem, ChangePriceDisplay)],
                },
            ],
        });
    }
}
