/*
 * Builds the window in which a move of the plan is configured: a header, the description, then
 * sections for when, at whom and with what, and a button to close. Controls that need no wiring
 * are made with the object, while sections, slider and item pool come into being in BuildTree.
 * That must therefore run before any of them is filled. Each section is kept as a field, so that
 * it can be handled as a whole together with its heading.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

public sealed partial class ConfigureHeroAction
{
    private readonly Tile imageAction = new() { Width = 200, Height = 200 };
    private readonly ThemedText textHeroActionName = new() { Name = "MoveName", Style = TextStyle.Heading };
    private readonly ThemedText textHeroActionType = new() { Colour = Tone.TextSoft };
    private readonly ThemedText textHeroActionCost = new() { Style = TextStyle.Strong };
    private readonly ThemedText textDescription = new() { Style = TextStyle.Small, Wraps = true };
    /// <summary>
    /// ChoiceList puts this name before that of each choice, so a toggle here is called Trigger_
    /// and the asset's name, and one in the next list Target_.
    /// </summary>
    private readonly ChoiceList triggerToggles = new() { Name = "Trigger" };
    private readonly ChoiceList targetListToggles = new() { Name = "Target" };
    private readonly ThemedText textTargetDescription = Remark(Tone.TextSoft);
    private readonly ThemedText textNoMatchingitems = Remark(Tone.Loss);

    /// <summary>
    /// These four are null until BuildTree has run.
    /// </summary>
    private Column listItemsUsed = null!;
    private Column triggerConditions = null!;
    private Column targetSelection = null!;
    private Pool<BeltItemDisplay> beltItemDisplays = null!;

    private static ThemedText Remark(SKColor colour) =>
        new() { Style = TextStyle.Aside, Colour = colour, Align = Alignment.Centre, Wraps = true };

    /// <summary>
    /// Puts a heading above the given nodes in one column, so hiding the column hides the heading
    /// too.
    /// </summary>
    private static Column Section(string heading, params Node[] content) =>
        new() { Gap = 12, Children = [new Heading { Text = heading }, .. content] };

    /// <summary>
    /// The same callback serves a tap on the dimmed surroundings and the Done button, so both ways
    /// out do the same.
    /// </summary>
    private void BuildTree(Action close)
    {
        (Name, Dim.OnClick) = ("MoveSettings", close);
        (Window.Place, Window.Padding) = (Place.Middle(Place.FIT, -110, 80), (66, 62, 66, 56));
        // Two cells of 560 and a gap of 24 make 1144, the same width as a ChoiceList, so the items
        // line up with the toggles above.
        var belt = new Grid { Columns = 2, CellSize = new(560, 110), Gap = new(24, 8) };
        // The pool puts its displays into this grid, which is why the grid is made before the
        // section that contains it.
        beltItemDisplays = new Pool<BeltItemDisplay>(belt, () => new BeltItemDisplay());
        Window.Add(new Column
        {
            Gap = 16,
            Children =
            [
                BuildHeader(),
                textDescription,
                triggerConditions = Section("When?", triggerToggles, BuildSlider()),
                targetSelection = Section("At Whom?", targetListToggles, textTargetDescription),
                listItemsUsed = Section("With What?", belt, textNoMatchingitems),
                new Row
                {
                    Justify = Alignment.Centre, Padding = (0, 12, 0, 0),
                    Children =
                    [
                        new ThemedButton
                        {
                            Name = "CloseSettings", Caption = "Done", Mood = ButtonMood.Confirm, Width = 480,
                            OnClick = close,
                        },
                    ],
                },
            ],
        });
    }

    /// <summary>
    /// The whole header is one pressable, so a tap on the picture or on any of the texts reaches
    /// the same handler.
    /// </summary>
    private Pressable BuildHeader() => new()
    {
        Name = "MoveHeader", OnClick = ConfigureHeroActionHeaderClick,
        Children =
        [
            new Row
            {
                Gap = 40,
                Children =
                [
                    imageAction,
                    new Column { Grow = 1, Children = [textHeroActionName, textHeroActionType, textHeroActionCost] },
                ],
            },
        ],
    };

    /// <summary>
    /// Besides returning the column, this sets textSliderCaption and triggerSlider while the tree
    /// is being put together, so neither can be used before BuildTree. The slider reports its moves
    /// to OnSliderTriggerChanged, and the caption stands above it in the same section as the
    /// trigger toggles.
    /// </summary>
    private Column BuildSlider() => new()
    {
        Padding = (0, 10, 0, 0),
        Children =
        [
            textSliderCaption = new ThemedText
            {
                Name = "TriggerCaption", Style = TextStyle.Strong, Colour = Tone.BrassLight, Align = Alignment.Centre,
            },
            new Row
            {
                Gap = 24,
                Children =
                [
                    triggerSlider = new ThemedSlider
                    {
                        Name = "TriggerSlider", Grow = 1, Colour = Tone.Health, OnChange = OnSliderTriggerChanged,
                    },
                    new RoundButton { Name = "TriggerHelp", Mark = "help", Diameter = 96, OnClick = HandleTriggerHelp },
                ],
            },
        ],
    };
}
