/*
 * Turns values from the JSON source into objects for fields of a given type. ValueOf chooses the
 * reader by type, and ListOf and TableOf call it again for each of their parts, so nested content
 * is read by recursion. Readers do not throw for a wrong value but complain into the report and
 * give null, so a caller that gets null drops the value and need not complain again.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.Json;

namespace Brindlemark.Game.Content;

internal sealed partial class ContentReader
{
    /// <summary>The value for a field of this type; none for a written null, or after a complaint.</summary>
    private object? ValueOf(Type type, SourceValue source)
    {
        if (source.Token == JsonTokenType.Null)
            return null;
        // A field of type int? is read like one of type int; without this step it would match none
        // of the tests for simple types below.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return source.IsText ? source.Text : Expected(source, "a text");
        if (type == typeof(bool))
            return source.Token is JsonTokenType.True or JsonTokenType.False
                ? source.Token == JsonTokenType.True
                : Expected(source, "true or false");
        if (type.IsEnum)
            return ChoiceOf(type, source);
        if (type.IsPrimitive)
            return NumberOf(type, source);
        if (type == typeof(SKColor))
            return Markup.ParseColour(source.Text) ?? Expected(source, "a colour like \"#RRGGBB\"");
        if (type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4))
            return VectorOf(type, source);
        // A curve is written as a list of pairs: [[0, 1], [2, 3]] gives two keys. If it is no
        // list, ListOf has already complained.
        if (type == typeof(Curve))
            return ListOf(typeof(List<Vector2>), source) is List<Vector2> keys
                ? new Curve(keys.Select(key => (key.X, key.Y)))
                : null;
        if (type == typeof(Sprite))
            return source.IsText
                ? FromText(source, () => Sprites.Parse(source.Text))
                : Expected(source, "a picture's name");
        if (type == typeof(SoundClip))
            return SoundLibrary.Find(source.Text) ?? Unknown(source, "sound", SoundLibrary.Names);
        // Arrays are lists too and are read here. Records come last, because RecordOf is the
        // fallback for whatever type is left.
        if (typeof(IList).IsAssignableFrom(type))
            return ListOf(type, source);
        return typeof(IDictionary).IsAssignableFrom(type) ? TableOf(type, source) : RecordOf(type, source);
    }

    /// <summary>
    /// Text goes first to the type's own text reader, if it has one, and otherwise names an
    /// existing record when the type is an asset or an interface. Braces make a new record in
    /// place.
    /// </summary>
    private object? RecordOf(Type type, SourceValue source)
    {
        // DoNotWrapExceptions lets a FormatException from the reader arrive as it is. Wrapped in a
        // TargetInvocationException, it would slip past the filter in FromText.
        if (source.IsText && ContentSchema.TextReaderOf(type) is { } reader)
            return FromText(
                source, () => reader.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [source.Text], null));
        if (source.IsText && (type.IsInterface || typeof(Asset).IsAssignableFrom(type)))
            return library.Find(type, source.Text) ?? Unknown(source, type.Name, library.NamesOf(type));
        if (!source.IsObject)
            return Expected(source, $"a {type.Name} in braces");
        if (Make([type], source) is not { } made)
            return null;
        Fill(made, source);
        // With its origin noted, a later finding about this nested record points to its own line;
        // otherwise the report would fall back to "content" at 1,1.
        if (made is Asset asset)
        {
            inlineAssets.Add(asset);
            library.Report.NoteOrigin(asset, file, source.Offset, record);
        }
        return made;
    }

    private object? ListOf(Type type, SourceValue source)
    {
        if (!source.IsList)
            return Expected(source, "a list in square brackets");
        // The type must be an array or a generic list, whose first type argument is the type of
        // the elements.
        var element = type.GetElementType() ?? type.GenericTypeArguments[0];
        // An array cannot grow, so its parts are gathered in an ArrayList and copied into a typed
        // array at the end.
        var list = type.IsArray ? new ArrayList() : (IList)Activator.CreateInstance(type)!;
        foreach (var part in source.Parts)
        {
            // Parts that are null or wrong are left out, so the list can be shorter than what was
            // written: [1, "x", 3] read as whole numbers gives 1 and 3, and one complaint.
            if (ValueOf(element, part) is { } value)
                list.Add(value);
        }
        return list is ArrayList loose ? loose.ToArray(element) : list;
    }

    private object? TableOf(Type type, SourceValue source)
    {
        if (!source.IsObject)
            return Expected(source, "a table in braces");
        var table = (IDictionary)Activator.CreateInstance(type)!;
        foreach (var part in source.Parts)
        {
            // The first type argument is the key, the second the value. Keys are taken as the text
            // in the file, so the table must have text keys; a later part with the same key
            // replaces the earlier one.
            if (ValueOf(type.GenericTypeArguments[1], part) is { } value)
                table[part.Key] = value;
        }
        return table;
    }

    private object? ChoiceOf(Type type, SourceValue source)
    {
        // TryParse also accepts bare numbers, so IsDefined turns away those that stand for no
        // member. Flags are exempt, because a combination such as "A, B" need not be a member
        // itself.
        if (Enum.TryParse(type, source.Text, out var choice)
            && (Enum.IsDefined(type, choice) || type.IsDefined(typeof(FlagsAttribute))))
            return choice;
        var message = $"{type.Name} has no value '{source.Text}'";
        Complain(source, ContentFault.WrongValue, message, source.Text, Enum.GetNames(type));
        return null;
    }

    private object? NumberOf(Type type, SourceValue source)
    {
        var isWhole = type != typeof(float) && type != typeof(double);
        // Types other than int and long share the limit of float, even double. For smaller whole
        // types the conversion sets the range: 300 for a byte passes the tests here, then
        // overflows in ChangeType, and FromText turns that into a complaint.
        var limit = type == typeof(int) ? int.MaxValue : type == typeof(long) ? long.MaxValue : (double)float.MaxValue;
        return source.Token == JsonTokenType.Number
            && double.TryParse(source.Text, CultureInfo.InvariantCulture, out var number)
            && Math.Abs(number) <= limit && (!isWhole || double.IsInteger(number))
                ? FromText(source, () => Convert.ChangeType(number, type, CultureInfo.InvariantCulture))
                : Expected(source, isWhole ? "a whole number" : "a number");
    }

    private object? VectorOf(Type type, SourceValue source)
    {
        if (ListOf(typeof(List<float>), source) is not List<float> parts)
            return null;
        // The count must fit the type, and the last character of the type's name supplies the
        // number for the message, such as "3 numbers" for Vector3. As ListOf drops bad parts, [1,
        // "x"] for a Vector2 brings two complaints, one for the part and one for the count.
        return parts switch
        {
            [var x, var y] when type == typeof(Vector2) => new Vector2(x, y),
            [var x, var y, var z] when type == typeof(Vector3) => new Vector3(x, y, z),
            [var x, var y, var z, var w] when type == typeof(Vector4) => new Vector4(x, y, z, w),
            _ => Expected(source, $"{type.Name[^1]} numbers"),
        };
    }

    /// <summary>
    /// Only the three kinds of exception that bad text commonly causes become complaints; others
    /// pass on to the caller.
    /// </summary>
    private object? FromText(SourceValue source, Func<object?> read)
    {
        try
        {
            return read();
        }
        catch (Exception failure) when (failure is FormatException or ArgumentException or OverflowException)
        {
            Complain(source, ContentFault.WrongValue, failure.Message);
            return null;
        }
    }

    /// <summary>
    /// Gives null as its result so that it can stand behind ?? where a lookup found nothing. The
    /// valid names go along with the complaint.
    /// </summary>
    private object? Unknown(SourceValue source, string what, IEnumerable<string> valid)
    {
        Complain(source, ContentFault.UnknownReference, $"there is no {what} '{source.Text}'", source.Text, valid);
        return null;
    }

    private object? Expected(SourceValue source, string what)
    {
        // A value without a key gets the shorter wording: "'level' takes a whole number" against
        // "expected a whole number".
        var message = source.Key.Length > 0 ? $"'{source.Key}' takes {what}" : $"expected {what}";
        Complain(source, ContentFault.WrongValue, message);
        return null;
    }
}
