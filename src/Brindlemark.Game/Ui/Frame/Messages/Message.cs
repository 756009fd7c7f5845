namespace Brindlemark.Game.Ui.Frame;

/// <summary>A band of parchment that says something for a while and fades.</summary>
public sealed partial class Message : InitializeableComponent
{
    /// <summary>With no seconds it stays until it is hidden. A message that is replaced never calls back.</summary>
    public delegate void MessageRequest(string messageText, float secondsUntilHide, bool forceFullWidth, Action? onCompleteCallback);

    public static MessageRequest? ShowMessage;
}
