namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// A board with a ribbon over a dimmed screen. It pops up when shown and fades when it is closed. That is a look only:
/// many of these belong to one room, and just the screens that may lie over any other are an <see cref="IOverlay"/>.
/// </summary>
public class OverlayWindow : Node
{
    private static readonly Motion Opening =
        new("open", .24f, Ease.OutBack, (node, share) => node.Scale = float.Lerp(.9f, 1, share));

    public OverlayWindow()
    {
        Dim = Add(new Dim());
        Window = Add(new Board
        {
            Name = "Window", Ground = Skin.Dialog, Wood = Skin.DialogFrame, BlocksPointer = true,
            Place = Place.Middle(Place.FIT, -80, 100), Padding = (66, 150, 66, 62),
        });
        Heading = Ribbon = Window.Add(new Ribbon { IsActive = false });
    }

    public Dim Dim { get; }

    /// <summary>By default in the middle above the bar, 1240 wide and as high as its content.</summary>
    public Board Window { get; }

    public Ribbon Ribbon { get; }

    /// <summary>What tells the window's subject, so that notices keep off it: the ribbon, unless a card says.</summary>
    public Node Heading { get; init; }

    public string Title { get => Ribbon.Title; set => (Ribbon.Title, Ribbon.IsActive) = (value, value != ""); }

    /// <summary>What the window holds, inside its padding.</summary>
    public IReadOnlyList<Node> Content
    {
        init
        {
            foreach (var node in value)
                Window.Add(node);
            Ribbon.MoveToFront();
        }
    }

    /// <summary>Off for a window that is simply there, like the dialog box.</summary>
    public bool Moves { get; set; } = true;

    /// <summary>
    /// Fades out and then calls <paramref name="hide"/>, which is to hide it or the screen it belongs to.
    /// </summary>
    public void Close(Action hide)
    {
        Window.IsInteractive = false;
        this.FadeTo(0, Moves ? .14f : 0, Ease.In, () =>
        {
            hide();
            Restore();
        });
    }

    protected override void HandleEnabled()
    {
        Stage?.Pointer.NoteNewScene();
        Restore();
        if (Moves)
            Window.Play(Opening);
    }

    private void Restore() => (Opacity, Window.IsInteractive) = (1, true);
}
