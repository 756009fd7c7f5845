namespace Brindlemark.Toolkit;

/// <summary>The tree on one surface: runs its frames, lays it out, takes input and paints what changed.</summary>
public sealed class Stage
{
    /// <summary>The canvas is always this many units high.</summary>
    public const float HEIGHT = 2560;

    /// <summary>A window narrower than this gets bands above and below.</summary>
    public const float MIN_WIDTH = 1440;

    private const int MOST_LAYOUT_PASSES = 8;

    private readonly List<Component> ticking = [];
    private readonly DrawContext context = new();
    private readonly Action stepComponents;
    private SKMatrix toPixels;
    private SKRect canvasPixels;
    private bool isLayingOut;

    public Stage(int width, int height)
    {
        Pointer = new PointerRouter(this);
        Root = new Node { Name = "Stage", Stage = this };
        Root.UpdateShown();
        stepComponents = StepComponents;
        Current = this;
        Resize(width, height);
    }

    /// <summary>The stage made last; a program has one.</summary>
    public static Stage Current { get; private set; } = null!;

    public Node Root { get; }

    public PointerRouter Pointer { get; }

    /// <summary>The field that takes the keyboard.</summary>
    public TextField? Focus { get; internal set; }

    /// <summary>What shows where nothing is drawn.</summary>
    public SKColor Background { get; set; } = SKColors.Black;

    public SKSizeI PixelSize { get; private set; }

    public float PixelsPerUnit => toPixels.ScaleX;

    /// <summary>The canvas in its own units.</summary>
    public Vector2 Size { get; private set; }

    internal Damage Damage { get; } = new();

    internal DropDown? LastDropDown { get; set; }

    public void Resize(int width, int height)
    {
        PixelSize = new(Math.Max(width, 1), Math.Max(height, 1));
        Device.Current.ScreenSize = (PixelSize.Width, PixelSize.Height);
        var scale = Math.Min(PixelSize.Height / HEIGHT, PixelSize.Width / MIN_WIDTH);
        Size = new(PixelSize.Width / scale, HEIGHT);
        toPixels = SKMatrix.CreateScaleTranslation(
            scale, scale, 0, MathF.Round((PixelSize.Height - HEIGHT * scale) / 2));
        canvasPixels = toPixels.MapRect(SKRect.Create(Size.X, Size.Y));
        LastDropDown?.Close();
        Root.InvalidateLayout();
        Root.InvalidateBranch();
        RedrawAll();
    }

    public Vector2 PixelsToCanvas(Vector2 pixel) => toPixels.Invert().MapPoint(pixel);

    public void RunFrame(float seconds)
    {
        MainLoop.RunFrame(seconds, stepComponents);
        Input.EndFrame();
        UpdateLayout();
    }

    /// <summary>
    /// A key goes to the field that has the focus, Escape to an open list; otherwise it shows in <see cref="Input"/>.
    /// </summary>
    public void PressKey(Key key, bool withShift = false)
    {
        if (Focus is { } focus)
            focus.HandleKey(key, withShift);
        else if (key == Key.Escape && LastDropDown is { IsOpen: true } list)
            list.Close();
        else
            Input.NoteKey(key);
    }

    public void Type(string text) => Focus?.Insert(text);

    public void UpdateLayout()
    {
        if (isLayingOut)
            return;
        isLayingOut = true;
        try
        {
            // Lists fill their rows while being arranged, which may ask for another pass.
            for (var pass = 0; pass < MOST_LAYOUT_PASSES && Root.NeedsLayout; pass++)
                Root.Arrange(SKRect.Create(Size.X, Size.Y));
        }
        finally
        {
            isLayingOut = false;
        }
    }

    /// <summary>For a surface that has lost its picture.</summary>
    public void RedrawAll() => Damage.Add(SKRect.Create(PixelSize));

    /// <summary>Paints what changed onto a canvas that still holds the last picture, and says where.</summary>
    public IReadOnlyList<SKRectI> Paint(SKCanvas canvas)
    {
        UpdateLayout();
        Root.CollectDamage(toPixels, canvasPixels, Damage, isParentMoved: false);
        var areas = Damage.Take(PixelSize);
        if (areas.Count == 0)
            return areas;
        context.Begin(canvas, PixelsPerUnit);
        PaintAreas(canvas, areas);
        // Painting twice costs far less than making a new screen's images one after the other.
        if (context.DevelopMissing())
            PaintAreas(canvas, areas);
        ImageCache.Trim(PixelSize);
        Pointer.NoteNewPicture();
        return areas;
    }

    /// <summary>The whole stage as a new picture.</summary>
    public SKImage Snapshot()
    {
        using var surface = SKSurface.Create(new SKImageInfo(PixelSize.Width, PixelSize.Height));
        RedrawAll();
        Paint(surface.Canvas);
        RedrawAll();
        return surface.Snapshot();
    }

    internal void AddToFrames(Component component)
    {
        if (!component.IsOnFrameList)
            ticking.Add(component);
        component.IsOnFrameList = true;
    }

    private void PaintAreas(SKCanvas canvas, IReadOnlyList<SKRectI> areas)
    {
        foreach (var area in areas)
        {
            var depth = canvas.Save();
            try
            {
                canvas.ClipRect(area);
                canvas.Clear(Background);
                canvas.ClipRect(canvasPixels);
                Root.Paint(context, area);
            }
            finally
            {
                canvas.RestoreToCount(depth);
            }
        }
    }

    private void StepComponents()
    {
        MainLoop.Guard(Pointer.Step);
        for (int i = 0, count = ticking.Count; i < count; i++)
        {
            try
            {
                if (ticking[i].IsShown)
                    ticking[i].Step();
            }
            catch (Exception exception)
            {
                Log.Fault(ticking[i].GetType().Name, exception);
            }
        }
        ticking.RemoveAll(static component => !(component.IsOnFrameList = component.IsShown));
    }
}
