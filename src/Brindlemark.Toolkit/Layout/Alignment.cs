namespace Brindlemark.Toolkit;

public enum Alignment { Start, Centre, End, Stretch }
