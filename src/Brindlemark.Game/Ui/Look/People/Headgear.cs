namespace Brindlemark.Game.Ui.Look;

/// <summary>What a person wears on the head.</summary>
public enum Headgear { None, Helmet, Circlet, PointedHat, FeatherCap, Kerchief }
