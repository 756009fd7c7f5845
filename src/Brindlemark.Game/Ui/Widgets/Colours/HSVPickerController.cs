namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A swatch of one colour; pressed, it becomes the one that the shared square edits.</summary>
public sealed class HSVPickerController : Node
{
    public readonly Node imageActiveController;
    public readonly Picture imageSelectedValue;   // its colour is the one being edited
    public readonly SaturationValuePicker satPicker;
    public Action<SKColor>? colorChangeListeners;

    /// <param name="marker">The one mark, shared by all swatches, that shows which is current.</param>
    public HSVPickerController(SaturationValuePicker square, Node marker)
    {
        satPicker = square;
        imageActiveController = marker;
        Width = 120;
        Height = 120;
        imageSelectedValue = Add(new Picture { Sprite = new SurfaceSprite(Surface.Dot, SKColors.White) });
        Pointer.OnPress = _ =>
        {
            SoundManager.instance?.DoButtonClick();
            SetCurrent();
        };
    }

    public void SetCurrent()
    {
        Add(imageActiveController);
        satPicker.OnColorChanged = HandleColour;
        satPicker.SetHue(imageSelectedValue.Colour);
        satPicker.target = imageSelectedValue.Colour;
    }

    private void HandleColour(SKColor colour)
    {
        imageSelectedValue.Colour = colour;
        colorChangeListeners?.Invoke(colour);
    }
}
