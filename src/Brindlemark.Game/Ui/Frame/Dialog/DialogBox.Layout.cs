/*
 * Builds the widgets of the question box once and refills them for each question. BuildTree has to
 * run before ShowQuestion and ShowButtons, because it fills the fields that both write to. The
 * picture and message share a row, the watch button stands below them, and the two ordinary
 * buttons come last.
 */
using Brindlemark.Game.Ui.Videos;

namespace Brindlemark.Game.Ui.Frame;

public sealed partial class DialogBox
{
    private const float BUTTON_HEIGHT = 146;

    private OverlayWindow window = null!;
    private Tile imageIcon = null!;
    private ThemedText textSubheading = null!;
    private DialogButton buttonIconText1 = null!;
    private DialogButton buttonIconText2 = null!;
    private RewardedAdsButton buttonWatchVideo = null!;
    private Row answers = null!;

    /// <summary>
    /// The inner assignments store each widget while the tree is being put together, so one
    /// expression both nests the nodes and fills the fields.
    /// </summary>
    private void BuildTree() => window = Add(new OverlayWindow
    {
        Moves = false,
        Content =
        [
            new Column
            {
                Gap = 44,
                Children =
                [
                    new Row
                    {
                        Gap = 44,
                        Children =
                        [
                            imageIcon = new Tile { Width = 230, Height = 230 },
                            textSubheading = new ThemedText
                            {
                                Name = "dialogMessage", Style = TextStyle.Name, Wraps = true, Grow = 1,
                            },
                        ],
                    },
                    buttonWatchVideo = new RewardedAdsButton { Name = DIALOG_BUTTON_AD_NAME, Height = BUTTON_HEIGHT },
                    answers = new Row
                    {
                        Gap = 28,
                        Children =
                        [
                            buttonIconText1 = new DialogButton
                            {
                                Name = DIALOG_BUTTON_1_NAME, Grow = 1, Height = BUTTON_HEIGHT,
                            },
                            buttonIconText2 = new DialogButton
                            {
                                Name = DIALOG_BUTTON_2_NAME, Grow = 1, Height = BUTTON_HEIGHT,
                            },
                        ],
                    },
                ],
            },
        ],
    });

    private void ShowQuestion(string header, string message, DisplaySprite? picture)
    {
        window.Title = header;
        // Some messages are indented with blanks, for a window that centres them; here they stand flush left.
        textSubheading.Text = string.Join('\n', message.Split('\n').Select(line => line.Trim()));
        // Without a picture the tile keeps the icon it already has.
        imageIcon.Icon = picture?.sprite ?? imageIcon.Icon;
    }

    private void ShowButtons(
        DialogButtonSpecification? button1, DialogButtonSpecification? button2, DialogButtonSpecification? watch)
    {
        // Setup takes null as well and then hides that button.
        buttonIconText1.Setup(button1);
        buttonIconText2.Setup(button2);
        // The row goes only when both buttons are missing, so a question with just a watch button
        // leaves no empty row.
        answers.IsActive = (button1 ?? button2) is not null;
        buttonWatchVideo.IsActive = watch is not null;
        // Reads the static field, so ShowDialogBox has to set currentContentAdId before it calls
        // this method.
        buttonWatchVideo.SetAdId(currentContentAdId);
        // Only a wanted button gets a colour; a hidden one keeps its last.
        if (watch is not null)
            buttonWatchVideo.ButtonReady = watch.buttonColor;
    }
}
