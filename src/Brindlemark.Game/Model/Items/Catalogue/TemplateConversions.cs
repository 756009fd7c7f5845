namespace Brindlemark.Game.Model.Items;

/// <summary>The new asset name of an item kind that was renamed.</summary>
public sealed class TemplateConversions
{
    public string oldTemplateName = "";
    public string newTemplateName = "";
}
