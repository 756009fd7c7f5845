using System.Collections;
using System.Runtime.CompilerServices;

namespace Brindlemark.Runtime;

public static partial class SavedJson
{
    /// <summary>
    /// A copy that shares no saved record or list with the original, so another thread can write it while the
    /// original goes on changing, or be looked at later. It takes a fraction of the time of writing, and is good for
    /// nothing else: whatever is not saved still points into the original.
    /// </summary>
    public static object Snapshot(object record) => Copy(record, SavedShape.Of(record.GetType()), 0);

    private static object Copy(object value, SavedShape shape, int depth)
    {
        if (depth > MAX_DEPTH)
            throw new InvalidOperationException($"A saved {shape.Type.Name} leads back to itself.");
        if (shape.Element is not null)
            return CopyList((IList)value, shape, depth);
        var copy = ShallowCopy(value);
        foreach (var field in shape.NestedFields)
        {
            if (field.Info.GetValue(value) is { } nested)
                field.Info.SetValue(copy, Copy(nested, field.Shape, depth + 1));
        }
        return copy;
    }

    private static IList CopyList(IList list, SavedShape shape, int depth)
    {
        var copy = (IList)(list is Array array ? array.Clone() : shape.Create());
        for (var i = 0; i < list.Count; i++)
        {
            var element = list[i];
            if (element is not null && shape.Element!.Code == TypeCode.Object)
                element = Copy(element, shape.Element, depth + 1);
            if (i < copy.Count)
                copy[i] = element;
            else
                copy.Add(element);
        }
        return copy;
    }

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = nameof(MemberwiseClone))]
    private static extern object ShallowCopy(object value);
}
