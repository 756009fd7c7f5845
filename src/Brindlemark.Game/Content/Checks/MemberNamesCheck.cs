using System.Globalization;

namespace Brindlemark.Game.Content;

/// <summary>A condition that names a member must name a real one, and compare it in a way that can ever hold.</summary>
public sealed class MemberNamesCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var asset in content.All<Asset>())
        {
            if (asset is IAsksMemberByName asker && FindMistake(asker.Question) is { } mistake)
                report.Error(asset, mistake);
        }
    }

    private static string? FindMistake(MemberQuestion question)
    {
        var tables = Array.ConvertAll(question.Subjects, MemberTable.Of);
        var members = tables.Select(table => table.Find(question.Member, question.Kind)).OfType<NamedMember>().ToList();
        if (members.Count > 0)
            return members.Exists(member => MisuseOf(member, question) is null) ? null : MisuseOf(members[0], question);
        var all = tables.SelectMany(table => table.All).ToList();
        if (all.Find(member => member.Name == question.Member) is { } other)
            return $"'{other.Name}' is a {other.Kind}, not a {question.Kind}";
        return $"{question.Subjects[0].Name} has no member '{question.Member}'" +
            Spelling.Hint(question.Member, all.Select(member => member.Name));
    }

    private static string? MisuseOf(NamedMember member, MemberQuestion question)
    {
        var type = Type.GetTypeCode(member.ValueType);
        if (!member.IsComparable && !(question.AcceptsReals && type == TypeCode.Single))
            return $"'{member.Name}' is a {member.ValueType.Name}, which cannot be compared";
        if (type is TypeCode.String or TypeCode.Boolean
            && question.Comparison is not (RuleComparison.Equal or RuleComparison.NotEqualTo))
            return $"'{member.Name}' can only be Equal or NotEqualTo";
        var isReadable = type switch
        {
            TypeCode.Int32 => int.TryParse(question.Value, CultureInfo.InvariantCulture, out _),
            TypeCode.Int64 => long.TryParse(question.Value, CultureInfo.InvariantCulture, out _),
            TypeCode.Single => float.TryParse(question.Value, CultureInfo.InvariantCulture, out _),
            TypeCode.Boolean => bool.TryParse(question.Value, out _),
            _ => true,
        };
        return isReadable
            ? null
            : $"'{question.Value}' is no value for '{member.Name}', which is a {member.ValueType.Name}";
    }
}
