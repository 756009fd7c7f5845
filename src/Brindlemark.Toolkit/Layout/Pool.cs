namespace Brindlemark.Toolkit;

/// <summary>Rows of a short list, made when first needed and refilled ever after; spare ones are hidden.</summary>
public sealed class Pool<T>(Node parent, Func<T> make) where T : Node
{
    private readonly List<T> made = [];

    public IEnumerable<T> Active => made.Where(node => node.IsActive);

    public void Show<TItem>(IEnumerable<TItem> items, Action<T, TItem> fill)
    {
        var count = 0;
        foreach (var item in items)
        {
            var node = count < made.Count ? made[count] : Make();
            count++;
            fill(node, item);
            node.IsActive = true;
        }
        for (; count < made.Count; count++)
            made[count].IsActive = false;
    }

    /// <summary>A hidden or new one, shown.</summary>
    public T Take()
    {
        var node = made.Find(other => !other.IsActive) ?? Make();
        node.IsActive = true;
        return node;
    }

    public void HideAll() => made.ForEach(node => node.IsActive = false);

    private T Make()
    {
        var node = make();
        node.IsActive = false;
        made.Add(parent.Add(node));
        return node;
    }
}
