/*
 * Builds the bar and draws its buttons from ShowsBackward and ShownForward. RefreshButtons may be
 * called at any time, even each frame, because it compares the wanted look with the one last drawn
 * and returns when they match. BuildTree must run before it.
 */
namespace Brindlemark.Game.Ui.Frame;

public sealed partial class NavigationPanel
{
    private RoundButton backwardButton = null!;
    private ThemedButton forwardButton = null!;
    private Carving shopName = null!;
    /// <summary>
    /// What the buttons show now. It is null until the first drawing, which therefore always takes
    /// place.
    /// </summary>
    private (bool Backward, ForwardLook? Forward)? drawn;

    private void BuildTree() => Add(new FootBar
    {
        Children =
        [
            backwardButton = new RoundButton
            {
                Name = "navBack", Mark = "back", IsSilent = true, OnClick = BackButtonClick,
                Place = Place.Anchored(Anchor.Left, 48, 0), Pointer = { TakesDoubleClicks = true },
            },
            new GoldCounter(GoldCoinReceiver.NAV_BAR_GOLD) { Place = Place.Anchored(Anchor.Left, 234, 0) },
            shopName = new Carving { Text = "Brindlemark", Place = Place.Anchored(Anchor.Right, -60, 0) },
            forwardButton = new ThemedButton
            {
                Name = "navForward", Mood = ButtonMood.Confirm, IsSilent = true, OnClick = ForwardButtonClick,
            },
        ],
    });

    private void RefreshButtons()
    {
        // During a state change the old look stays; HandleSettled draws the outcome.
        if (isChanging || drawn == (ShowsBackward, ShownForward))
            return;
        drawn = (ShowsBackward, ShownForward);
        var (hasSymbol, caption, looksOff) = ShownForward ?? new(false, "");
        backwardButton.IsActive = ShowsBackward;
        forwardButton.IsActive = ShownForward is not null;
        forwardButton.Caption = caption;
        // The order counts: a Discard that cannot be done looks off and not like a refusal.
        forwardButton.Mood = caption switch
        {
            _ when looksOff => ButtonMood.Off,
            FORWARDCAPTION_DiscardItem => ButtonMood.Refuse,
            FORWARDCAPTION_EquipNothing => ButtonMood.Plain,
            _ => ButtonMood.Confirm,
        };
        // A caption wins over the symbol. Without one the button is 260 wide, with one 500.
        forwardButton.Mark = hasSymbol && caption == "" ? "next" : "";
        forwardButton.Place = Place.Anchored(Anchor.Right, -40, 0, caption == "" ? 260 : 500, 150);
        // The name and the forward button share the right end, so only one of them shows.
        shopName.IsActive = !forwardButton.IsActive;
    }

    private readonly record struct ForwardLook(bool HasSymbol, string Caption, bool LooksOff = false);
}
