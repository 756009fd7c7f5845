namespace Brindlemark.Game.Ui.Frame;

/// <summary>Shows lines that float over the screen for a few seconds.</summary>
public sealed partial class FloatingTextManager : InitializeableComponent
{
    public delegate void TextRequest(
        string message, Action? onCompleteCallback = null, bool keepOnTop = false, bool keepStatic = false, float timeToShow = 3);

    public static TextRequest? RequestShowText;
}
