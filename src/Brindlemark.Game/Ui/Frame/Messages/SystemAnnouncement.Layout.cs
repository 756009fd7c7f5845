/*
 * Builds the announcement window and fits it to its text. The text sits on a padded sheet inside a
 * scrolling page, with the close button below the page so that it does not scroll away. BuildTree
 * runs once from Init; MakeAnnouncement then calls Show for a new or lengthened notice, before it
 * activates the node.
 */
namespace Brindlemark.Game.Ui.Frame;

public sealed partial class SystemAnnouncement
{
    /// <summary>
    /// The width at which the sheet is measured, its own padding included. Text wraps, so the
    /// height found depends on it.
    /// </summary>
    private const float TEXT_WIDTH = 1108;
    private const float TALLEST_TEXT = 1400;

    private OverlayWindow window = null!;
    private ThemedScrollView page = null!;
    private Node sheet = null!;
    private ThemedText textAnnouncement = null!;

    /// <summary>
    /// Reads SoundManager.instance while building, so the sound manager must exist before Init
    /// runs.
    /// </summary>
    private void BuildTree() => window = Add(new OverlayWindow
    {
        Behaviours = [new PlayAudioOnEnable(SoundManager.instance.paperSlide)],
        Content =
        [
            new Column
            {
                Gap = 44,
                Children =
                [
                    new Scroll
                    {
                        Padding = (0, 12),
                        Children =
                        [
                            page = new ThemedScrollView
                            {
                                Children =
                                [
                                    sheet = new Column
                                    {
                                        Padding = (52, 36),
                                        Children =
                                        [
                                            textAnnouncement = new ThemedText
                                            {
                                                Name = "Announcement", Style = TextStyle.Body with { Size = 52 },
                                                Wraps = true, OnParchment = true,
                                            },
                                        ],
                                    },
                                ],
                            },
                        ],
                    },
                    new ThemedButton
                    {
                        Name = "buttonAnnouncementClose", Caption = "Close", OnClick = CloseButtonClick,
                    },
                ],
            },
        ],
    });

    private void Show(string header, string text)
    {
        window.Title = header;
        textAnnouncement.Text = text;
        // The text must be set before this measures it. A sheet 600 high gives a page of 600; one
        // 3000 high gives 1400, and the rest is reached by scrolling.
        page.Height = Math.Min(TALLEST_TEXT, sheet.Measure(TEXT_WIDTH).Y);
        // Still inactive here means a newly opened notice. When text is added to an open one, the
        // player keeps the place where they were reading.
        if (!IsActive)
            page.ScrollToTop();
    }
}
