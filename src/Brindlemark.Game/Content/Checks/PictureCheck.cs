using System.Collections;
using System.Reflection;

namespace Brindlemark.Game.Content;

/// <summary>
/// Finds pictures, anywhere in a record, that name an icon, a face or a person that the art does not have.
/// </summary>
public sealed class PictureCheck : IContentCheck
{
    private const BindingFlags OWN_FIELDS =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public void Check(ContentLibrary content, ContentReport report)
    {
        // With every record counted as seen, a fault is reported at its own record and not at those that refer to it.
        var seen = new HashSet<object>(content.All<Asset>(), ReferenceEqualityComparer.Instance);
        foreach (var asset in content.All<Asset>())
        {
            foreach (var fault in SpritesIn(asset, seen).Select(FaultOf).Where(fault => fault != "").Distinct())
                report.Error(asset, fault);
        }
    }

    private static string FaultOf(Sprite sprite) => sprite switch
    {
        IconSprite or MarkSprite when Sprites.IconOf(sprite) is var icon && !Icons.Has(icon) =>
            $"there is no icon '{icon}'{Spelling.Hint(icon, Icons.Names)}",
        FaceSprite face when Faces.Part("expression", face.Expression) is [] =>
            $"there is no expression '{face.Expression}'",
        PortraitSprite { Number: >= People.COUNT } => $"portraits are numbered from 0 to {People.COUNT - 1}",
        _ => "",
    };

    private static IEnumerable<Sprite> SpritesIn(object holder, HashSet<object> seen)
    {
        foreach (var value in PartsOf(holder))
        {
            if (value is Sprite sprite)
            {
                yield return sprite;
            }
            else if ((value is IList || value?.GetType().Assembly == typeof(Asset).Assembly) && seen.Add(value!))
            {
                foreach (var inner in SpritesIn(value!, seen))
                    yield return inner;
            }
        }
    }

    private static IEnumerable<object?> PartsOf(object holder)
    {
        if (holder is IList list)
            return list.Cast<object?>();
        var fields = new List<FieldInfo>();
        for (var type = holder.GetType(); type is not null; type = type.BaseType)
            fields.AddRange(type.GetFields(OWN_FIELDS).Where(field => !field.FieldType.IsValueType));
        return fields.Select(field => field.GetValue(holder));
    }
}
