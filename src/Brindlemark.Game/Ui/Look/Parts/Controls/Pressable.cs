namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// Makes whatever it holds a button: a row, a tile, a portrait. It clicks, and gives way while pressed.
/// </summary>
public class Pressable : Button
{
    private const float GIVE = 12;

    /// <summary>For a press that makes a sound of its own.</summary>
    public bool IsSilent { get; set; }

    protected override void HandleClick()
    {
        if (!IsSilent)
            SoundManager.instance?.DoButtonClick();
        base.HandleClick();
    }

    protected override void HandleStateChanged() => ShowPress();

    protected virtual void ShowPress() => Scale = IsPressed ? 1 - GIVE / Math.Max(Size.X, 10 * GIVE) : 1;
}
