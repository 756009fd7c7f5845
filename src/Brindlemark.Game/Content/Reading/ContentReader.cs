/*
 * Loads every content file into the library: Read makes, names and registers the records file by
 * file, and fills them only after the last file is done. A record passes through MakeRecords, Make
 * and Register, and one that fails on the way is reported and never reaches Fill, which hands its
 * known keys to Set. The fields file and record hold the place now being read; Complain puts them
 * into each report, so they must be set before work on a record begins.
 */
using System.Reflection;

namespace Brindlemark.Game.Content;

/// <summary>
/// Turns files into records in two walks: the first makes and names every record, so that the second can fill in
/// fields and references in any order. A mistake is reported and costs only the value it stands in.
/// </summary>
internal sealed partial class ContentReader(ContentLibrary library)
{
    public static readonly string[] UidKeys = ["uid", "guid", "UID", "_uid"];

    private readonly List<Asset> inlineAssets = [];
    private ContentFile file = null!;
    private string record = "";

    /// <summary>Fills the library, and returns the assets that were written inside other records.</summary>
    public List<Asset> Read(List<SourceFile> files)
    {
        var made = new List<(ContentFile File, SourceValue Source, Asset Asset)>();
        foreach (var source in files)
        {
            (file, record) = (source.File, "");
            // A lookup answers an unknown folder with no elements instead of throwing, so the
            // length check below is enough to catch one.
            Type[] families = [.. ContentSchema.Folders[file.Folder]];
            if (source.Failure is var (offset, message))
                library.Report.Add(file, offset, ContentFault.BrokenJson, "", message);
            else if (families.Length == 0)
                Complain(
                    source.Root!, ContentFault.UnknownFolder, $"no records live in '{file.Folder}'",
                    file.Folder, ContentSchema.Folders.Select(folder => folder.Key));
            else
                MakeRecords(source, families, made);
        }
        // By now all accepted records are registered, so a reference can also point to a record in
        // a later file. File and name are set again for each record because the first walk has
        // left them at its last one.
        foreach (var (home, source, asset) in made)
        {
            (file, record) = (home, asset.name);
            Fill(asset, source);
        }
        return inlineAssets;
    }

    private void MakeRecords(SourceFile source, Type[] families, List<(ContentFile, SourceValue, Asset)> made)
    {
        foreach (var value in source.Records)
        {
            // A file that holds a single record names it.
            record = value["name"]?.Text ?? (source.Root!.IsList ? "" : Path.GetFileNameWithoutExtension(file.Path));
            if (!value.IsObject)
                Complain(value, ContentFault.WrongValue, "expected a record in braces");
            else if (record.Length == 0)
                Complain(value, ContentFault.MissingName, "the record has no 'name'");
            else if (Make(families, value) is Asset asset && Register(asset, value, families))
                made.Add((file, value, asset));
        }
    }

    private bool Register(Asset asset, SourceValue source, Type[] families)
    {
        asset.name = record;
        // The name and each non-empty uid become keys of the asset. One taken key rejects the
        // whole record, and the library is changed only after all keys have been checked, so no
        // record stays half registered.
        string[] keys = [record, .. UidKeys.Select(key => source[key]?.Text ?? "").Where(uid => uid.Length > 0)];
        foreach (var key in keys)
        {
            if (library.Find(families.First(family => family.IsInstanceOfType(asset)), key) is not { } other)
                continue;
            Complain(source, ContentFault.Duplicate, $"'{key}' is already taken by \"{other.name}\"");
            return false;
        }
        // A uid may repeat the name: name "oak", uid "oak" and guid "g1" give just the keys "oak"
        // and "g1".
        library.Add(asset, keys.Distinct());
        library.Report.NoteOrigin(asset, file, source.Offset, record);
        return true;
    }

    private object? Make(Type[] families, SourceValue source)
    {
        var type = families[0];
        // Where the class has a field called "kind" itself, the key is ordinary data for Fill and
        // does not choose a class.
        var kind = ContentSchema.FieldsOf(type).ContainsKey(ContentSchema.KIND) ? null : source[ContentSchema.KIND];
        // The folder's first family is used directly only if no kind is written, the class is
        // concrete and it has the folder to itself.
        if (kind is not null || type.IsAbstract || families.Length > 1)
        {
            var kinds = families.SelectMany(ContentSchema.KindsOf);
            // Without a kind this compares each class name with null and finds nothing, so both
            // mistakes end in the same branch.
            if (kinds.FirstOrDefault(other => other.Name == kind?.Text) is not { } named)
            {
                var message = kind is null ? $"a {type.Name} needs a 'kind'" : $"{type.Name} has no kind '{kind.Text}'";
                var names = kinds.Select(other => other.Name);
                Complain(kind ?? source, ContentFault.UnknownKind, message, kind?.Text ?? "", names);
                return null;
            }
            type = named;
        }
        source.ReadAs = type;
        try
        {
            return Activator.CreateInstance(type, nonPublic: true);
        }
        catch (MissingMethodException)
        {
            Complain(source, ContentFault.WrongValue, $"a {type.Name} cannot be written in braces");
            return null;
        }
    }

    private void Fill(object target, SourceValue source)
    {
        var fields = ContentSchema.FieldsOf(target.GetType());
        // Holds fields and not keys, because a private field "_speed" can be reached as "_speed"
        // and as "speed". The first of the two is used and the second reported.
        var seen = new List<FieldInfo>(source.Parts.Count);
        foreach (var part in source.Parts)
        {
            if (!fields.TryGetValue(part.Key, out var field))
            {
                if (part.Key is not (ContentSchema.KIND or ContentSchema.REMARK))
                    Complain(
                        part, ContentFault.UnknownField, $"{target.GetType().Name} has no field '{part.Key}'",
                        part.Key, fields.Keys);
            }
            else if (seen.Contains(field))
                Complain(part, ContentFault.Duplicate, $"'{part.Key}' is given twice");
            else
            {
                // Noted before the value is tried, so a second mention counts as a duplicate even
                // when the first value was unusable.
                seen.Add(field);
                Set(target, field, part);
            }
        }
    }

    private void Set(object target, FieldInfo field, SourceValue part)
    {
        // When ValueOf yields nothing, the field keeps what its constructor gave it; only a
        // written null on a nullable field clears that default.
        if (ValueOf(field.FieldType, part) is { } value)
            field.SetValue(target, value);
        else if (part.Token == System.Text.Json.JsonTokenType.Null && IsOptional(field))
            field.SetValue(target, null);
    }

    /// <summary>
    /// Reads the nullable annotation of the declaration, so adding or removing a "?" on a content
    /// field changes whether null is accepted there.
    /// </summary>
    private static bool IsOptional(FieldInfo field) =>
        new NullabilityInfoContext().Create(field).WriteState == NullabilityState.Nullable;

    private void Complain(
        SourceValue where, ContentFault fault, string message, string word = "", IEnumerable<string>? valid = null) =>
        library.Report.Add(file, where.Offset, fault, record, message + Spelling.Hint(word, valid ?? []));
}
