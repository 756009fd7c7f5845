using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Brindlemark.ContentTool;

/// <summary>What the code says of its classes and fields, as the build has written it down beside them.</summary>
internal static partial class Summaries
{
    private static readonly Dictionary<string, XElement> Known =
        XDocument.Load(Path.ChangeExtension(typeof(Asset).Assembly.Location, ".xml")).Descendants("member")
            .ToDictionary(member => member.Attribute("name")!.Value);

    /// <summary>The summary in plain words, on one line; nothing when there is none.</summary>
    public static string Of(MemberInfo member)
    {
        var id = member is Type type ? $"T:{type.FullName}" : $"F:{member.DeclaringType!.FullName}.{member.Name}";
        var summary = Known.GetValueOrDefault(id.Replace('+', '.'))?.Element("summary");
        return summary is null ? "" : Blanks().Replace(PlainText(summary), " ").Trim();
    }

    private static string PlainText(XElement text) => string.Concat(text.Nodes().Select(node => node switch
    {
        XElement { IsEmpty: true } reference => LastName(reference.Attributes().First().Value),
        XElement inner => PlainText(inner),
        _ => (node as XText)?.Value,
    }));

    /// <summary>"F:Some.Class.field" and "M:Some.Class.Method(System.Int32)" by the name alone.</summary>
    private static string LastName(string id) => id.Split('(')[0].Split('.', ':')[^1].TrimStart('_');

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();
}
