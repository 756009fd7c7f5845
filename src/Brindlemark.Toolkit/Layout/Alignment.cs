namespace Brindlemark.Toolkit;

/// <summary>Where a thing stands along an axis when it has more room than it needs.</summary>
public enum Alignment { Start, Centre, End, Stretch }
