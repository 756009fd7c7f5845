namespace Brindlemark.Game.Ui.Look;

/// <summary>From colours to moods.</summary>
public static class ButtonMoods
{
    /// <summary>The mood that a colour passed by the rules stands for.</summary>
    public static ButtonMood Of(SKColor colour)
    {
        colour.ToHsv(out var hue, out var saturation, out _);
        return saturation < 15 ? ButtonMood.Off : hue switch
        {
            < 20 or >= 330 => ButtonMood.Refuse,
            < 70 => ButtonMood.Plain,
            < 165 => ButtonMood.Confirm,
            < 250 => ButtonMood.Chosen,
            _ => ButtonMood.Boost,
        };
    }
}
