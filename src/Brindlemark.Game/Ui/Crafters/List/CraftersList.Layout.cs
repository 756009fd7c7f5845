using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Crafters;

public sealed partial class CraftersList
{
    private const float GAP = 24;

    private RuzizuDropDown dropDownSorting = null!;
    private ThemedText textAtWork = null!;
    private ThemedScrollView scrollView = null!;
    private Column panelCraftEntries = null!;
    private NewHireItem hireTile = null!;

    private void BuildTree() => Add(new Room(RoomLook.Crafters)
    {
        TitleKey = "Crafters_Heading",
        Children =
        [
            dropDownSorting = new RuzizuDropDown
            {
                Name = "CrafterSortOrder", Place = Place.At(40, 290, 620, 100),
                OptionKeys = CrafterSorting.Captions,
                OptionSelectedActions = CreateSortingIndexList,
            },
            textAtWork = new ThemedText
            {
                Name = "CraftersAtWork", Place = Place.At(700, 290, 700, 100), Style = TextStyle.Aside, Outline = 3,
                Align = Alignment.End,
            },
            scrollView = new ThemedScrollView
            {
                Place = Place.Fill(0, 408, 8, 238), Padding = (40, 16, 32, 40),
                Children =
                [
                    panelCraftEntries = new Column
                    {
                        Gap = GAP, Children = [hireTile = new NewHireItem(), new ToolShelf()],
                    },
                ],
            },
        ],
    });
}
