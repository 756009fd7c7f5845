namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The button for one page of the inventory.</summary>
public sealed class PagingWidget : InitializeableComponent
{
    public readonly int pageNumber;

    private readonly BaseInventoryWindow inventoryWindow;
    private readonly ThemedButton buttonImage;
    private bool initialized;

    public PagingWidget(BaseInventoryWindow window, int page)
    {
        inventoryWindow = window;
        pageNumber = page;
        Grow = 1;
        Width = 0;
        buttonImage = Add(new ThemedButton
        {
            Name = $"page_{page}", Caption = $"{page + 1}", MinHeight = 108, OnClick = SelectThisWidget,
        });
    }

    public override void Init()
    {
        if (!initialized) InventoryWindow.OnPagingWidgetSelected += OnPageChanged;
        initialized = true;
    }

    /// <summary>A page beyond the next slot for sale looks off, and still opens.</summary>
    public void OnPageChanged(int page) => buttonImage.Mood = page == pageNumber ? ButtonMood.Chosen
        : pageNumber * inventoryWindow.pageSize <= inventoryWindow.currentInventoryList?.Count ? ButtonMood.Plain
        : ButtonMood.Off;

    public void SelectThisWidget() => inventoryWindow.PagingWidgetHasBeenSelected(pageNumber);
}
