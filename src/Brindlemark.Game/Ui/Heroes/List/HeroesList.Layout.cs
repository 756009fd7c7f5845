using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Heroes;

public sealed partial class HeroesList
{
    private const float GAP = 20;

    private Room room = null!;
    private RuzizuDropDown dropDownSorting = null!;
    private ThemedText textCount = null!;
    private ThemedScrollView scrollView = null!;
    private Column heroesContainer = null!;
    private Pool<ChooseHeroEntry> chooseHeroEntries = null!;
    private NewHireItem newHireEntry = null!;
    private Node emptyNotice = null!;

    private void BuildTree()
    {
        room = Add(new Room(RoomLook.Heroes, "Heroes")
        {
            Children =
            [
                dropDownSorting = new RuzizuDropDown
                {
                    Name = "HeroSortOrder", Place = Place.At(40, 290, 620, 100), OptionKeys = HeroSorting.Captions,
                    OptionSelectedActions = CreateSortingIndexList,
                },
                textCount = new ThemedText
                {
                    Name = "HeroCount", Place = Place.At(700, 290, 700, 100), Style = TextStyle.Aside, Outline = 3,
                    Align = Alignment.End,
                },
                scrollView = new ThemedScrollView
                {
                    Place = Place.Fill(0, 408, 8, 238), Padding = (40, 16, 32, 40),
                    Children =
                    [
                        new Column
                        {
                            Gap = GAP,
                            Children =
                            [
                                heroesContainer = new Column { Gap = GAP },
                                newHireEntry = new NewHireItem(),
                                emptyNotice = new EmptyListPlank(
                                    "beer-stein", "Nobody else who is free has the level for this place."),
                                new ArmsShelf(),
                            ],
                        },
                    ],
                },
            ],
        });
        chooseHeroEntries = new(heroesContainer, () => new ChooseHeroEntry());
    }
}
