namespace Brindlemark.Game.Ui.Frame;

/// <summary>One text of a language. Type and subtype only help its writers to find it.</summary>
public sealed class LocalizationItem
{
    public string type = "";
    public string subtype = "";
    public string key = "";
    public string value = "";
}
