namespace Brindlemark.Runtime;

/// <summary>The keys that mean something by themselves; letters arrive as typed text.</summary>
public enum Key
{
    Other, Escape, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, SelectAll, Copy, Cut, Paste,
}
