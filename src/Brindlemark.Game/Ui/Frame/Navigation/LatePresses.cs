namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// Takes the presses that were meant for a screen which has just closed by itself, those of the back key among them.
/// </summary>
public sealed class LatePresses : InitializeableComponent
{
    private const float SECONDS = 1;

    public static LatePresses instance = null!;

    public override void Init()
    {
        instance = this;
        (BlocksPointer, IsActive) = (true, false);
    }

    public void Take()
    {
        IsActive = true;
        CancelCall(nameof(Rest));
        CallLater(Rest, SECONDS);
    }

    private void Rest() => IsActive = false;
}
