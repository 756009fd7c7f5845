namespace Brindlemark.Game.Content;

/// <summary>Every kind of item passes its own validation, and every variable profile has something to choose.</summary>
public sealed class ItemTemplateCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        ItemDatabase.ValidateItems((kind, problem) => report.Error(kind, problem));
        foreach (var profile in content.All<VariableQualityProfile>()) profile.Validate();
        foreach (var entry in LootContainerDatabase.instance?.lootContainers ?? []) entry.Validate();
    }
}
