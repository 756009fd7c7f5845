namespace Brindlemark.Game.Content;

/// <summary>
/// A record needs a uid wherever others of its folder have one: a saved game that cannot name it would find another.
/// </summary>
internal sealed class UidCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var families in ContentSchema.Folders)
        {
            var records = content.All<Asset>()
                .Where(record => families.Any(family => family.IsInstanceOfType(record)))
                .ToLookup(HasUid);
            foreach (var record in records[true].Any() ? records[false] : [])
                report.Error(record, "needs a uid, by which saved games find it");
        }
    }

    private static bool HasUid(Asset record) => ContentReader.UidKeys.Any(key =>
        ContentSchema.FieldsOf(record.GetType()).GetValueOrDefault(key)?.GetValue(record) is string { Length: > 0 });
}
