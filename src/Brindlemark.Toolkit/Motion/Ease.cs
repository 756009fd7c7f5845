namespace Brindlemark.Toolkit;

public enum Ease { Linear, In, Out, InOut, OutBack }
