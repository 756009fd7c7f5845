/*
 * Gathers areas that need painting until Take hands them over as whole pixels and empties the
 * list. Add joins a new area to the one where the union wastes least, then tries the larger result
 * against those left.
 */
namespace Brindlemark.Toolkit;

/// <summary>The pixels to paint again, as a few rectangles; neighbours are joined when that wastes little.</summary>
internal sealed class Damage
{
    private const int MOST_AREAS = 12;
    private const float HARMLESS_WASTE = 48 * 48;

    private readonly List<SKRect> areas = [];

    public static float AreaOf(SKRect box) => box is { Width: > 0, Height: > 0 } ? box.Width * box.Height : 0;

    public void Add(SKRect area)
    {
        if (AreaOf(area) <= 0)
            return;
        while (areas.Count > 0)
        {
            var (nearest, least) = (0, float.MaxValue);
            for (var i = 0; i < areas.Count; i++)
            {
                // Two squares of 10 by 10 with a gap of 10 between them waste 100; an overlap
                // lowers the figure, even below zero.
                var waste = AreaOf(SKRect.Union(areas[i], area)) - AreaOf(areas[i]) - AreaOf(area);
                if (waste < least)
                    (nearest, least) = (i, waste);
            }
            // With the list full the nearest is joined whatever the waste, so it never exceeds
            // MOST_AREAS.
            if (least > HARMLESS_WASTE && areas.Count < MOST_AREAS)
                break;
            area = SKRect.Union(area, areas[nearest]);
            areas.RemoveAt(nearest);
        }
        areas.Add(area);
    }

    public IReadOnlyList<SKRectI> Take(SKSizeI surface)
    {
        if (areas.Count == 0)
            return [];
        var whole = SKRectI.Create(surface);
        var taken = areas.ConvertAll(area => SKRectI.Intersect(SKRectI.Ceiling(area, outwards: true), whole));
        taken.RemoveAll(area => AreaOf(area) <= 0);
        areas.Clear();
        return taken;
    }
}
