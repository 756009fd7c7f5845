namespace Brindlemark.Game.Ui.Frame;

/// <summary>One text of a language. Type and subtype only help its writers to find it.</summary>
public sealed class LocalizationItem
{
    /// <summary>Has no effect.</summary>
    public string type = "";

    /// <summary>Has no effect.</summary>
    public string subtype = "";
    public string key = "";
    public string value = "";
}
