/*
 * Animates one figure or word from its age alone: ShowFloatingText restarts the clock, HandleFrame
 * advances it, and ShowAge works out place, colour, size and opacity from it.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>A figure or a word that rises from its place, grows to full size and changes colour as it goes.</summary>
public sealed class FloatingText : ThemedText
{
    public float timeToLive = 1.6f;

    /// <summary>Canvas units a second.</summary>
    public float riseSpeed = 140;
    public SKColor startColor = Tone.Gain;
    public SKColor endColor = Tone.Text;
    public float startScale = 0.8f;

    private float timeAlive;

    public FloatingText()
    {
        IsActive = false;
        Style = TextStyle.Banner with { Size = 150 };
        Outline = 9;
        Align = Alignment.Centre;
    }

    public void ShowFloatingText(int amount) =>
        ShowFloatingText($"{BrindlemarkUtils.SignForNumber(amount)}{amount}", startColor);

    public void ShowFloatingText(string text, SKColor colour)
    {
        Text = text;
        // Kept for later calls too: the overload that takes a number uses the colour given last.
        startColor = colour;
        timeAlive = 0;
        IsActive = true;
        // Applied at once, so the text does not appear with the shift and opacity its last run
        // ended on.
        ShowAge();
    }

    protected override void HandleFrame()
    {
        timeAlive += Clock.FrameTime;
        IsActive = timeAlive <= timeToLive;
        ShowAge();
    }

    private void ShowAge()
    {
        var age = Maths.Clamp01(timeAlive / timeToLive);
        Shift = new(0, -riseSpeed * timeAlive);
        Colour = Tone.Mix(startColor, endColor, age);
        // The factor reaches 1 at half the lifetime, so full size comes after 0.8 of 1.6 seconds.
        Scale = Maths.Lerp(startScale, 1, 2 * age);
        // Drops below 1 in the last quarter of the lifetime, after 1.2 of 1.6 seconds.
        Opacity = 4 * (1 - age);
    }
}
