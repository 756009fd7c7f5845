namespace Brindlemark.Game.Ui.Shop;

/// <summary>A plank that shows a value of the customer's with the name of its band, and glides to a new one.</summary>
public abstract class BandGauge : Pressable
{
    private const string GLIDE = "glide";

    public float animateSeconds = 2;
    public float minValue;
    public float maxValue = 100;

    private readonly ThemedText bandText;
    private readonly Plank plank;
    private float _currentValue;

    protected BandGauge(string caption)
    {
        bandText = new ThemedText
        {
            Name = "Band", Style = TextStyle.Strong, Align = Alignment.Centre, Place = Place.Bottom(70, 34, 16),
        };
        plank = Add(new Plank
        {
            IsOdd = true,
            Children =
            [
                new ThemedText
                {
                    Text = caption, Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre,
                    Place = Place.Top(70, 18),
                },
                bandText,
            ],
        });
    }

    /// <summary>Setting it glides there from the value reached so far.</summary>
    public float currentValue
    {
        get => _currentValue;
        set
        {
            var from = _currentValue;
            Tween(GLIDE, from == value ? 0 : animateSeconds, Ease.Out, share =>
                ShowValue(float.Lerp(from, value, share)));
        }
    }

    public bool isAnimating => IsTweening(GLIDE);

    public void SetImmediate(float value)
    {
        StopTween(GLIDE);
        ShowValue(value);
        bandText.StopTween(Tweens.SCALE, jumpToEnd: true);
    }

    protected T AddDial<T>(T dial) where T : Node => plank.Add(dial);

    /// <summary>Draws a value within the range, and gives the text for it.</summary>
    protected abstract string Show(float value);

    private void ShowValue(float value)
    {
        _currentValue = Math.Clamp(value, minValue, maxValue);
        var text = Show(_currentValue);
        if (text != bandText.Text && !bandText.IsTweening(Tweens.SCALE))
            bandText.Pop(1.2f, .2f);
        bandText.Text = text;
    }
}
