/*
 * Draws a round button with a check mark and a selection ring, and reports presses and releases
 * through toggleCallback. A press checks the button before reporting, while unchecking is left to
 * the group. Both the mark and the ring follow isChecked.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>
/// One button of a <see cref="ToggleButtonGroup"/>. A tap reports it twice: on the press and on the release.
/// </summary>
public sealed class ToggleButtonGroupChild : Node
{
    public Action<ToggleButtonGroupChild, int>? toggleCallback;
    public readonly Picture buttonImage;   // a white disc, for its user to colour
    public readonly Picture imageCheck;
    public int buttonId;

    private readonly Selection selection;
    /// <summary>
    /// Set by a press and cleared by the release, so that a tap clicks once, while a release that
    /// had no press before it still makes its sound.
    /// </summary>
    private bool didDownSound;

    public ToggleButtonGroupChild()
    {
        (Width, Height) = (112, 112);
        selection = Add(new Selection { IsRound = true, IsActive = false });
        buttonImage = Add(new Picture { Sprite = new SurfaceSprite(Surface.Dot, SKColors.White) });
        imageCheck = Add(new Picture
        {
            Sprite = new IconSprite("check", Dye.Paper), Place = Place.Fill(26), IsActive = false,
        });
        Pointer.OnPress = HandlePress;
        Pointer.OnRelease = HandleRelease;
    }

    /// <summary>
    /// Changes only what is shown and reports nothing, which lets the group set it without calling
    /// itself back.
    /// </summary>
    public bool isChecked { get; set => field = imageCheck.IsActive = selection.IsActive = value; }

    /// <summary>
    /// Reports without changing isChecked, despite its name.
    /// </summary>
    public void ToggleMe() => toggleCallback?.Invoke(this, buttonId);

    private void HandlePress(PointerEvent press)
    {
        SoundManager.instance?.DoButtonClick();
        (didDownSound, isChecked) = (true, true);
        ToggleMe();
    }

    private void HandleRelease(PointerEvent release)
    {
        if (!didDownSound)
            SoundManager.instance?.DoButtonClick();
        didDownSound = false;
        ToggleMe();
    }
}
