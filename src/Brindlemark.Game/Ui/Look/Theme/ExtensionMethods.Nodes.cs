namespace Brindlemark.Game.App;

/// <content>Small operations on nodes. Offsets here count upward, as authored placements do.</content>
public static partial class ExtensionMethods
{
    public static void SetSpriteToGrayScale(this Picture target) =>
        (target.IsGrey, target.Colour) = (true, SKColors.White);

    public static void SetSpriteNoGrayScale(this Picture target) => target.IsGrey = false;

    /// <summary>The first outline, and the first of all other effects.</summary>
    public static void AssignShadowAndOutline(this Graphic? target, out EdgeEffect? shadow, out EdgeEffect? outline)
    {
        (shadow, outline) = (null, null);
        foreach (var effect in target?.Effects ?? [])
        {
            if (effect.IsOutline && outline is null)
                outline = effect;
            else
                shadow ??= effect;
        }
    }

    public static void Clear(this Node target) => target.DestroyChildren();

    public static Node? FindFirstChildRecursive(this Node target, string name) =>
        target.Find(name, includeInactive: true, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Every node of that name, in any case, that is or carries a <typeparamref name="T"/>; last children first.
    /// </summary>
    public static List<T> FindChildrenRecursive<T>(this Node target, string name) where T : Component
    {
        var found = new List<T>();
        var waiting = new Stack<Node>([target]);
        while (waiting.TryPop(out var node))
        {
            if (node.Name.Equals(name, StringComparison.OrdinalIgnoreCase)
                && (node as T ?? node.Behaviours.OfType<T>().FirstOrDefault()) is { } match)
                found.Add(match);
            foreach (var child in node.Children)
                waiting.Push(child);
        }
        return found;
    }

    public static Node? GetChildTransformByName(this Node parent, string childName)
    {
        if (parent.Children.FirstOrDefault(child => child.Name == childName) is { } found)
            return found;
        Log.Warning($"Unable to locate a child Transform named '{childName}' under parent Transform '{parent.Name}' "
            + $"with {parent.Children.Count} children");
        for (var i = 0; i < parent.Children.Count; i++)
            Log.Warning($"Child #{i}-'{parent.Children[i].Name}'");
        Log.Error("OUCH!");
        return null;
    }

    /// <summary>
    /// Whether three angles, brought into 0 to 360, round to the same whole degrees as the comparison.
    /// </summary>
    public static bool CloseRotationTo(this Vector3 rotation, Vector3 comparison)
    {
        Log.Info($"Comparing '{rotation}' to '{comparison}'");
        return Enumerable.Range(0, 3).All(axis =>
            Maths.RoundToInt((rotation[axis] % 360 + 360) % 360) == Maths.RoundToInt(comparison[axis]));
    }

    /// <summary>Moves a node sideways until its left offset is the given one.</summary>
    public static void SlideTo(this Node target, float left) =>
        target.SetLeftAndRight(left, -(target.Place.OffsetMax.X + left - target.Place.OffsetMin.X));

    public static void SetLeft(this Node target, float left) =>
        target.Place = target.Place with { OffsetMin = target.Place.OffsetMin with { X = left } };

    public static void SetRight(this Node target, float right) =>
        target.Place = target.Place with { OffsetMax = target.Place.OffsetMax with { X = -right } };

    public static void SetLeftAndRight(this Node target, float left, float right)
    {
        target.SetLeft(left);
        target.SetRight(right);
    }

    public static void SetTop(this Node target, float top) =>
        target.Place = target.Place with { OffsetMin = target.Place.OffsetMin with { Y = top } };

    public static void SetBottom(this Node target, float bottom) =>
        target.Place = target.Place with { OffsetMax = target.Place.OffsetMax with { Y = -bottom } };
}
