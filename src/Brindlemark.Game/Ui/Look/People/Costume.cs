namespace Brindlemark.Game.Ui.Look;

/// <summary>What a person wears on the shoulders.</summary>
public enum Costume { Tunic, Apron, Cloak, Plate, Robe, Fur }
