/*
 * Turns one JSON drawing into face layers, each a path with a colour role or a fixed colour. The
 * canvas tree holds the shoulders' shapes and marks where each component goes; Read finds that
 * mark with Placement and lets Layers flatten the chosen variant into paths there. Transforms are
 * combined on the way down, so the results share one coordinate box. Arrays and paths stay cached
 * and shared, so callers must neither change nor dispose them.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Brindlemark.Game.Ui.Look;

/// <summary>The shapes that heads are put together from, read when the first face is drawn.</summary>
[KeptAcrossRuns]
public static partial class Faces
{
    /// <summary>
    /// The JsonDocument must stay undisposed, because elements reached from RootElement read from
    /// its memory.
    /// </summary>
    private static readonly Lazy<JsonElement> Style = new(() => JsonDocument.Parse(Art.Open("faces.json")).RootElement);
    private static readonly Lazy<FaceLayer[]> Body = new(() => [.. Layers(Canvas, SKMatrix.Identity)]);
    private static readonly ConcurrentDictionary<(string Component, string Variant), FaceLayer[]> Parts = [];

    private static JsonElement Canvas => Style.Value.GetProperty("canvas").GetProperty("elements");

    /// <summary>The layers of a "head", "expression" or "facialHair" in a box of 704 x 704; none if unknown.</summary>
    public static FaceLayer[] Part(string component, string variant) => Parts.GetOrAdd((component, variant), Read);

    /// <summary>Neck, shirt and outline of the shoulders, in the same box as the other parts.</summary>
    public static FaceLayer[] Shoulders() => Body.Value;

    /// <summary>
    /// An unknown variant, or a component with no place on the canvas, gives an empty array, which
    /// is cached too.
    /// </summary>
    private static FaceLayer[] Read((string Component, string Variant) part)
    {
        var variants = Style.Value.GetProperty("components").GetProperty(part.Component).GetProperty("variants");
        return variants.TryGetProperty(part.Variant, out var variant)
            && Placement(Canvas, part.Component, SKMatrix.Identity) is { } placement
            ? [.. Layers(variant.GetProperty("elements"), placement)]
            : [];
    }

    /// <summary>
    /// Searches depth first and returns the match's own transform combined with its ancestors';
    /// null sends the caller on to the next sibling.
    /// </summary>
    private static SKMatrix? Placement(JsonElement elements, string component, SKMatrix outer)
    {
        foreach (var element in elements.EnumerateArray())
        {
            var here = outer.PreConcat(Transform(element));
            if (element.GetProperty("type").GetString() == "component"
                && element.GetProperty("name").GetString() == component)
                return here;
            if (element.TryGetProperty("children", out var children)
                && Placement(children, component, here) is { } found)
                return found;
        }
        return null;
    }

    private static IEnumerable<FaceLayer> Layers(JsonElement elements, SKMatrix outer)
    {
        foreach (var element in elements.EnumerateArray())
        {
            // Skipping components leaves the canvas's own shapes, which is how Body comes to hold
            // the shoulders.
            if (element.GetProperty("type").GetString() == "component")
                continue;
            var here = outer.PreConcat(Transform(element));
            if (element.TryGetProperty("children", out var children))
            {
                foreach (var layer in Layers(children, here))
                    yield return layer;
                continue;
            }
            var fill = element.GetProperty("attributes").GetProperty("fill");
            yield return fill.ValueKind == JsonValueKind.Object
                ? new(Shape(element, here), fill.GetProperty("name").GetString()!, default)
                : new(Shape(element, here), "", SKColor.Parse(fill.GetString()));
        }
    }

    private static SKPath Shape(JsonElement element, SKMatrix matrix)
    {
        var kind = element.GetProperty("name").GetString();
        SKPath path;
        if (kind == "path")
        {
            path = SKPath.ParseSvgPathData(element.GetProperty("attributes").GetProperty("d").GetString()!);
        }
        else
        {
            // Each attribute must give one number, or the indexes shift. With cx 100, cy 50 and r
            // 20 the oval spans 80, 30 to 120, 70.
            float[] centre = [.. Numbers(element, "cx"), .. Numbers(element, "cy")];
            float[] radii = kind == "circle" ? [.. Numbers(element, "r"),
                .. Numbers(element, "r")] : [.. Numbers(element, "rx"), .. Numbers(element, "ry")];
            path = Shapes.Oval(
                new(centre[0] - radii[0], centre[1] - radii[1], centre[0] + radii[0], centre[1] + radii[1]));
        }
        // Even-odd filling leaves a hole where one contour lies inside another, whatever their
        // directions.
        path.FillType = SKPathFillType.EvenOdd;
        path.Transform(in matrix);
        return path;
    }

    /// <summary>
    /// Two numbers are a shift; six are an SVG matrix, whose columns are rearranged into SKMatrix's
    /// rows. Any other count gives the identity.
    /// </summary>
    private static SKMatrix Transform(JsonElement element) => Numbers(element, "transform") switch
    {
        [var x, var y] => SKMatrix.CreateTranslation(x, y),
        [var a, var b, var c, var d, var x, var y] => new(a, c, x, b, d, y, 0, 0, 1),
        _ => SKMatrix.Identity,
    };

    private static float[] Numbers(JsonElement element, string attribute) =>
        element.GetProperty("attributes").TryGetProperty(attribute, out var value)
            ? [.. Number().Matches(value.ToString()).Select(match =>
                float.Parse(match.Value, CultureInfo.InvariantCulture))]
            : [];

    [GeneratedRegex(@"-?[\d.]+")]
    private static partial Regex Number();
}
