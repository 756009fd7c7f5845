namespace Brindlemark.Game.Ui.Frame;

/// <summary>The texts of one language; the record's name is the language's code.</summary>
[ContentFolder("frame/localization")]
public sealed class LocalizationData : Asset
{
    public List<LocalizationItem> items = [];
}
