namespace Brindlemark.Toolkit;

/// <summary>The directions in which a node takes a drag.</summary>
public enum DragAxis { Both, Horizontal, Vertical }
