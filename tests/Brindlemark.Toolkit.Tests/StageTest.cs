/*
 * Gives each test its own stage, clock and list of things heard, as xunit makes a new instance for
 * every test, and the helpers that show nodes, pass time and play gestures.
 */
namespace Brindlemark.Toolkit.Tests;

/// <summary>An empty stage on a manual clock.</summary>
public abstract class StageTest
{
    private readonly ManualTime time = new();

    protected StageTest()
    {
        // The main loop and the input are static and outlive a test, so both are put back before
        // the stage is made.
        MainLoop.Reset(time);
        Input.NotePointer(isDown: false);
        Stage = new(360, 640);
    }

    protected Stage Stage { get; }

    protected List<string> Heard { get; } = [];

    protected T Show<T>(T node) where T : Node
    {
        Stage.Root.Add(node);
        Stage.UpdateLayout();
        return node;
    }

    protected void Run(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            time.Advance(.02);
            Stage.RunFrame(.02f);
        }
    }

    protected void Click(float x, float y) => Drag(new(x, y), new(x, y));

    protected void Drag(Vector2 from, Vector2 to)
    {
        Stage.Pointer.Press(from);
        // A frame passes before each of the four moves, so a gesture takes .08 seconds, even a
        // click, which stays in place.
        for (var i = 1; i <= 4; i++)
        {
            Run();
            Stage.Pointer.Move(Vector2.Lerp(from, to, i / 4f));
        }
        Stage.Pointer.Release(to);
    }
}
