namespace Brindlemark.Game.Ui.Widgets;

/// <summary>The strip of all hues, red at its foot, that sets the hue of a square.</summary>
public sealed class HuePicker : PickerArea
{
    public SKColor selectedColor;

    public HuePicker() => (Width, MinHeight) = (96, 256);

    public SaturationValuePicker? satValuePicker
    {
        get;
        init
        {
            field = value;
            value?.OnHueChanged += Redraw;
        }
    }

    protected override void Pick(float across, float up)
    {
        selectedColor = FullColour(up);
        satValuePicker?.SetHue(up);
    }

    protected override void Draw(DrawContext context)
    {
        var painter = new Painter(context.Canvas);
        using var strip = Shapes.Round(Box, 10);
        painter.Gradient(strip, [.. Enumerable.Range(0, 7).Select(sixth => FullColour(1 - sixth / 6f))]);
        DrawFrame(painter, satValuePicker is null ? null : new(.5f, satValuePicker.hue));
    }

    private static SKColor FullColour(float hue) => SKColor.FromHsv(hue * 360 % 360, 100, 100);
}
