namespace Brindlemark.Toolkit;

/// <summary>Stands between the pointer and the tree: decides what can be touched, and sees what is.</summary>
public interface IPointerGate
{
    /// <summary>The pointer passes through a node that is not admitted, and neither drags nor scrolls it.</summary>
    bool Admits(Node node);

    /// <param name="target">None when the press met nothing that takes it.</param>
    /// <param name="deliver">Lets the target hear of it.</param>
    void PassPress(Node? target, Action deliver);

    /// <summary>The release and the click that end a press on its target.</summary>
    void PassClick(Node target, Action deliver);
}
