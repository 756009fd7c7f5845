namespace Brindlemark.Game.Ui.Look;

/// <summary>What a bar measures; its colours in the theme follow from it.</summary>
public enum BarKind { Progress, Experience, Health }
