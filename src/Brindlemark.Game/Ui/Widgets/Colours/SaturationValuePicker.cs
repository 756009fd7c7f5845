namespace Brindlemark.Game.Ui.Widgets;

/// <summary>The square of one hue's shades, with three sliders and a caption that its owner lays out.</summary>
public sealed class SaturationValuePicker : PickerArea
{
    public float hue;   // 0 to 1
    public Action<SKColor>? OnColorChanged;
    public readonly ThemedSlider rValue = new() { Name = "RedSlider", Colour = Tone.Health };
    public readonly ThemedSlider gValue = new() { Name = "GreenSlider", Colour = Tone.Leaf };
    public readonly ThemedSlider bValue = new() { Name = "BlueSlider", Colour = Tone.Sky };
    public readonly ThemedText textColor = new()
    {
        Name = "ColourCaption", Style = TextStyle.Strong, Align = Alignment.Centre,
    };
    public string colorString = "";

    public SaturationValuePicker()
    {
        (MinWidth, MinHeight) = (256, 256);
        rValue.OnChange = value => r = value;
        gValue.OnChange = value => g = value;
        bValue.OnChange = value => b = value;
    }

    public SKColor target
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            colorString = Markup.Digits(value);
            rValue.Value = r;
            gValue.Value = g;
            bValue.Value = b;
            textColor.Text = $"RGB: {colorString}";
            OnColorChanged?.Invoke(value);
        }
    }

    public float r { get => target.Red / 255f; set => Change(target.WithRed(ToByte(value))); }

    public float g { get => target.Green / 255f; set => Change(target.WithGreen(ToByte(value))); }

    public float b { get => target.Blue / 255f; set => Change(target.WithBlue(ToByte(value))); }

    /// <summary>The square shows another hue.</summary>
    public event Action? OnHueChanged;

    /// <summary>The current colour stays until the square is touched.</summary>
    public void SetHue(float value)
    {
        if (SetAndRedraw(ref hue, value))
            OnHueChanged?.Invoke();
    }

    public void SetHue(SKColor colour) => SetHue(colour.Hue / 360);

    protected override void Pick(float across, float up) =>
        target = SKColor.FromHsv(hue * 360 % 360, across * 100, up * 100);

    protected override void Draw(DrawContext context)
    {
        var painter = new Painter(context.Canvas);
        using var square = Shapes.Round(Box, 10);
        painter.Gradient(
            square, [SKColors.White, SKColor.FromHsv(hue * 360 % 360, 100, 100)], new(0, 0), new(ImageWidth, 0));
        painter.Gradient(square, [SKColors.Black.Fade(0), SKColors.Black]);
        target.ToHsv(out _, out var saturation, out var value);
        DrawFrame(painter, new Vector2(saturation, value) / 100);
    }

    private static byte ToByte(float share) => (byte)Maths.RoundToInt(Maths.Clamp01(share) * 255);

    private void Change(SKColor colour)
    {
        if (colour != target)
            target = colour.WithAlpha(255);
    }
}
