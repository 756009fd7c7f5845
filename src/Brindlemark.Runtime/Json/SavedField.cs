using System.Reflection;
using System.Text.Json;

namespace Brindlemark.Runtime;

/// <summary>One key of a saved record.</summary>
internal sealed class SavedField(FieldInfo info)
{
    private NullabilityInfo? nullability;

    public FieldInfo Info => info;

    public JsonEncodedText Key { get; } = JsonEncodedText.Encode(info.Name);

    public SavedShape Shape { get; } = SavedShape.Of(info.FieldType);

    public bool MayBeNull => Nullability.ReadState == NullabilityState.Nullable;

    public bool ElementsMayBeNull =>
        (Nullability.ElementType ?? Nullability.GenericTypeArguments[0]).ReadState == NullabilityState.Nullable;

    private NullabilityInfo Nullability => nullability ??= new NullabilityInfoContext().Create(info);
}
