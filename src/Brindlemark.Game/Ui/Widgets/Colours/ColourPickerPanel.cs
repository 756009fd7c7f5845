namespace Brindlemark.Game.Ui.Widgets;

/// <summary>
/// Square, hue strip, sliders and caption side by side; <see cref="NewSwatch"/> makes the swatches they edit.
/// </summary>
public sealed class ColourPickerPanel : Row
{
    private readonly Selection marker = new() { IsRound = true };

    public ColourPickerPanel()
    {
        (Gap, Align, MinHeight) = (36, Alignment.Stretch, 400);
        Square = Add(new SaturationValuePicker { Name = "ColourSquare", Width = 400 });
        Add(new HuePicker { Name = "HueStrip", satValuePicker = Square });
        Add(new Column
        {
            Grow = 1, Gap = 8, Justify = Alignment.Centre,
            Children = [Square.rValue, Square.gValue, Square.bValue, Square.textColor],
        });
    }

    public SaturationValuePicker Square { get; }

    public HSVPickerController NewSwatch(string name) => new(Square, marker) { Name = name };
}
