/*
 * Lays out the card of one hero: portrait at the left, and beside it a column with the name, the
 * two bars, the used items and the effects. The parts are created with the card and put together
 * by BuildTree, which the constructor runs; Setup and Refresh then only change their contents.
 */
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Expeditions;

public sealed partial class CombatSummaryHeroDetails
{
    private const float ITEM = 120;
    private const float EFFECT = 84;
    /// <summary>
    /// Setup cuts both lists to this. Seven items take 7 * 120 plus six gaps of 20, so 960 units;
    /// seven effects take 7 * 84 + 6 * 16 = 684.
    /// </summary>
    private const int MOST_THINGS = 7; // in a row

    private readonly HeroPortrait imageHero = new() { MinWidth = 140, MinHeight = 158, Height = 158 };
    private readonly ThemedText textHeroName = new() { Name = "HeroName", Style = TextStyle.Caption, Grow = 1 };
    private readonly Bar healthBar = new() { Name = "Health", Kind = BarKind.Health, Grow = 1 };
    private readonly Bar experienceBar = new() { Name = "Experience", Kind = BarKind.Experience, Grow = 1 };
    private readonly Row itemRow = new() { Name = "UsedItems", Gap = 20, Padding = (0, 8, 0, 0) };
    private readonly Row effectRow = new() { Name = "Effects", Gap = 16, Padding = (0, 6, 0, 0) };
    /// <summary>
    /// Its text never changes; Setup only switches it on when the hero used no items, the same case
    /// in which itemRow is switched off.
    /// </summary>
    private readonly ThemedText textItemsUsed = new()
    {
        Text = NO_ITEMS_USED, Style = TextStyle.Aside with { Size = 40 }, Colour = Tone.TextSoft,
    };

    /// <summary>
    /// Both pools stay null until BuildTree, so Setup must not run before it.
    /// </summary>
    private Pool<UsedItemDisplay> itemDisplays = null!;
    private Pool<Emblem> imageEffectsAdded = null!;

    private void BuildTree()
    {
        itemDisplays = new(itemRow, () => new UsedItemDisplay { Width = ITEM, Height = ITEM });
        imageEffectsAdded = new(effectRow, () => new Emblem { MinWidth = EFFECT, MinHeight = EFFECT });
        Add(new Plank
        {
            Children =
            [
                new Row
                {
                    Padding = (24, 14, 28, 18), Gap = 40, Align = Alignment.Start,
                    Children =
                    [
                        imageHero,
                        new Column
                        {
                            Grow = 1, Gap = 12,
                            Children =
                            [
                                new Row { Gap = 20, Children = [textHeroName, textItemsUsed] },
                                new Row { Gap = 20, Children = [healthBar, experienceBar] },
                                itemRow,
                                effectRow,
                            ],
                        },
                    ],
                },
            ],
        });
    }
}
