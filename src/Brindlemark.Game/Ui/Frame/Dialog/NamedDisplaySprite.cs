namespace Brindlemark.Game.Ui.Frame;

/// <summary>A picture that dialogs ask for by name.</summary>
public sealed class NamedDisplaySprite
{
    public string name = "";
    public DisplaySprite? displaySprite;
}
