/*
 * Gives service windows a common frame: a title, a subtitle, the rows of the derived class and a
 * Close button. A derived class calls BuildTree once with its rows, which also hides the window,
 * and then Show each time it has filled them. Show needs the overlay that BuildTree creates. The
 * Close button, a click on the dimmed ground and CloseForMenu all end in Close, which only hides
 * the window, so the tree is there for the next Show.
 */
namespace Brindlemark.Game.Ui.Services;

/// <summary>A service's window with a line under its ribbon, rows, and a button that closes it.</summary>
public abstract class ListWindow : ServiceWindow
{
    private OverlayWindow overlay = null!;

    protected ThemedText Subtitle { get; } = new()
    {
        Name = "Subtitle", Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre, Wraps = true,
    };

    public override void Close() => IsActive = false;

    /// <summary>
    /// The base method does nothing, so without this override the list would stay open over the
    /// menu.
    /// </summary>
    public override void CloseForMenu() => Close();

    protected void BuildTree(Node rows)
    {
        IsActive = false;
        overlay = Add(new OverlayWindow
        {
            Dim = { OnClick = Close },
            Ribbon = { Colour = Tone.Teal },
            Window = { Ground = Skin.Board, Padding = (Board.FRAME, 130, Board.FRAME, 66) },
            Content =
            [
                new Column
                {
                    Gap = 16,
                    Children =
                    [
                        new Node { Padding = (110, 0), Children = [Subtitle] },
                        rows,
                        new Row
                        {
                            Justify = Alignment.Centre, Padding = (0, 12, 0, 0),
                            Children =
                            [
                                new ThemedButton
                                {
                                    Name = "CloseServiceWindow", Caption = "Close", Width = 440, OnClick = Close,
                                },
                            ],
                        },
                    ],
                },
            ],
        });
    }

    protected void Show(string title, string subtitle, float height = Place.FIT)
    {
        // The height is set at each call, so a derived class may fit one list to its rows and give
        // another a fixed height.
        overlay.Window.Place = Place.Middle(height, 40, 60);
        (overlay.Title, Subtitle.Text, IsActive) = (title, subtitle, true);
        MoveToFront();
    }
}
