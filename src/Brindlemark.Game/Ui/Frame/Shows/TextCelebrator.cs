namespace Brindlemark.Game.Ui.Frame;

/// <summary>A line of praise across the screen that glows for two seconds, or until the player moves on.</summary>
public sealed partial class TextCelebrator : InitializeableComponent
{
    public static Action<string>? RequestCelebrator;
}
