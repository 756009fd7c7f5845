namespace Brindlemark.Toolkit;

public enum DragAxis { Both, Horizontal, Vertical }
