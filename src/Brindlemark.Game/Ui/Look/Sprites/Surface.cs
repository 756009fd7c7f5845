namespace Brindlemark.Game.Ui.Look;

/// <summary>The grounds and frames that stretch to any box.</summary>
public enum Surface { Flat, Plank, Frame, Rim, Tile, Slot, Boards, Niche, Fill, Trough, Tab, Ribbon, Glow, Dot }
