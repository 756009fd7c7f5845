namespace Brindlemark.Game.Tests;

/// <summary>A stage with nothing on it but what a test puts there, and no game behind it.</summary>
internal sealed class BareStage
{
    private readonly ManualTime time = TestGame.ResetProgram();

    public BareStage(int width = 720, int height = 1280)
    {
        Stage = new(width, height);
        Run(1);
    }

    public Stage Stage { get; }

    public T Show<T>(T node) where T : Node
    {
        Stage.Root.Add(node);
        Stage.UpdateLayout();
        return node;
    }

    /// <summary>Shows a plain square that carries the behaviour.</summary>
    public T Carry<T>(T behaviour) where T : Behaviour
    {
        Show(new Picture { Place = Place.At(100, 100, 400, 400), Behaviours = [behaviour] });
        return behaviour;
    }

    /// <summary>Runs frames of a sixteenth of a second, which add up without rounding.</summary>
    public void Run(float seconds, float frame = 1 / 16f)
    {
        for (var i = 0; i < MathF.Round(seconds / frame); i++)
        {
            time.Advance(frame);
            Stage.RunFrame(frame);
        }
    }

    public void Press(Vector2 point, float seconds = 0)
    {
        Stage.Pointer.Press(point);
        Run(seconds);
        Stage.Pointer.Release(point);
    }

    public SKColor ColourAt(Vector2 point)
    {
        using var picture = Stage.Snapshot();
        using var pixels = SKBitmap.FromImage(picture);
        return pixels.GetPixel((int)(point.X * Stage.PixelsPerUnit), (int)(point.Y * Stage.PixelsPerUnit));
    }
}
