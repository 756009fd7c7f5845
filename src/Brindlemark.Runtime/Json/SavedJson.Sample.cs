using System.Collections;

namespace Brindlemark.Runtime;

public static partial class SavedJson
{
    /// <summary>
    /// A record that holds, somewhere inside, every kind of record it can. Copying, writing and reading it once makes
    /// the runtime prepare all that a real one needs.
    /// </summary>
    public static T Sample<T>() => (T)SampleOf(SavedShape.Of(typeof(T)), []);

    private static object SampleOf(SavedShape shape, HashSet<SavedShape> filled)
    {
        if (shape.Element is { } element)
        {
            if (shape.Type.IsArray)
                return Array.CreateInstanceFromArrayType(shape.Type, 0);
            var list = (IList)shape.Create();
            list.Add(element.Code == TypeCode.String ? "" : SampleOf(element, filled));
            return list;
        }
        var record = shape.Create();
        if (shape.Code == TypeCode.Object && filled.Add(shape))
        {
            foreach (var field in shape.NestedFields)
                field.Info.SetValue(record, SampleOf(field.Shape, filled));
        }
        return record;
    }
}
