namespace Brindlemark.Toolkit;

/// <summary>
/// Everything on screen: a named rectangle with ordered children and behaviours. Later siblings lie on top.
/// </summary>
public partial class Node : Component
{
    private readonly List<Node> children = [];
    private Behaviour[] behaviours = [];

    /// <summary>The class's name unless given.</summary>
    public string Name { get => field ?? GetType().Name; set; }

    public Node? Parent { get; private set; }

    public Stage? Stage { get; internal set; }

    /// <summary>Its own switch; see <see cref="Component.IsShown"/> for the outcome.</summary>
    public bool IsActive
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Vanish();
            Parent?.InvalidateLayout();
            UpdateShown();
        }
    } = true;

    /// <summary>Setting it in an initialiser adds to the children that the constructor made.</summary>
    public IReadOnlyList<Node> Children
    {
        get => children;
        init
        {
            foreach (var child in value)
                Add(child);
        }
    }

    public IReadOnlyList<Behaviour> Behaviours
    {
        get => behaviours;
        init
        {
            foreach (var behaviour in value)
                Attach(behaviour);
        }
    }

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { children: var siblings })
                return;
            value = Math.Clamp(value, 0, siblings.Count - 1);
            if (siblings[value] == this)
                return;
            siblings.Remove(this);
            siblings.Insert(value, this);
            Parent.InvalidateLayout();
            InvalidateBranch();
        }
    }

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Adds a child on top of the others, taking it from its former parent.</summary>
    public T Add<T>(T child) where T : Node
    {
        // One that leaves the stage must hear of its hiding while it still has one.
        if (Stage is null)
            child.RemoveFromParent();
        child.Detach();
        child.Parent = this;
        children.Add(child);
        child.SetStage(Stage);
        InvalidateLayout();
        child.InvalidateBranch();
        child.UpdateShown();
        return child;
    }

    public T Attach<T>(T behaviour) where T : Behaviour
    {
        behaviour.Node = this;
        behaviours = [.. behaviours, behaviour];
        behaviour.FollowNode();
        return behaviour;
    }

    public void RemoveFromParent()
    {
        Detach();
        UpdateShown();
        SetStage(null);
    }

    public void Destroy()
    {
        RemoveFromParent();
        foreach (var node in Branch(includeInactive: true).ToArray())
        {
            foreach (var behaviour in node.behaviours)
                behaviour.EndLife();
            node.EndLife();
        }
    }

    public void DestroyChildren()
    {
        while (children.Count > 0)
            children[^1].Destroy();
    }

    /// <summary>This node and all below it, depth first.</summary>
    public IEnumerable<Node> Branch(bool includeInactive = false)
    {
        var waiting = new Stack<Node>([this]);
        while (waiting.TryPop(out var node))
        {
            yield return node;
            for (var i = node.children.Count - 1; i >= 0; i--)
            {
                if (includeInactive || node.children[i].IsActive)
                    waiting.Push(node.children[i]);
            }
        }
    }

    /// <summary>This node and all above it, nearest first.</summary>
    public IEnumerable<Node> Lineage()
    {
        for (var node = this; node is not null; node = node.Parent)
            yield return node;
    }

    public Node? Find(
        string name, bool includeInactive = false, StringComparison comparison = StringComparison.Ordinal) =>
        Branch(includeInactive).FirstOrDefault(node => node.Name.Equals(name, comparison));

    /// <summary>The first node or behaviour of a class in this branch.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class => Branch(includeInactive)
        .Select(node => node as T ?? node.behaviours.OfType<T>().FirstOrDefault())
        .FirstOrDefault(found => found is not null);

    public override string ToString() => Path;

    // Any hook may hide, show or move nodes, so each step looks at the facts afresh.
    internal void UpdateShown()
    {
        var shouldShow = IsActive && (Parent?.IsShown ?? Stage?.Root == this);
        if (shouldShow == IsShown)
            return;
        if (!shouldShow)
            FinishTweens();
        SetShown(shouldShow, Stage);
        foreach (var behaviour in behaviours)
            behaviour.FollowNode();
        if (children.Count == 0)
            return;
        foreach (var child in children.ToArray())
            child.UpdateShown();
    }

    private void Detach()
    {
        if (Parent is null)
            return;
        Vanish();
        Parent.children.Remove(this);
        Parent.InvalidateLayout();
        Parent = null;
    }

    private void SetStage(Stage? stage)
    {
        if (Stage == stage)
            return;
        Stage = stage;
        foreach (var child in children)
            child.SetStage(stage);
    }
}
