namespace Brindlemark.Game.Model.World;

/// <summary>The six ways out of a hexagon that stands on a corner.</summary>
public enum HexDirection { NW, NE, E, SE, SW, W }
