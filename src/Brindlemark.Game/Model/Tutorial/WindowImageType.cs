namespace Brindlemark.Game.Model.Tutorial;

/// <summary>How a picture covers the window of a step.</summary>
public enum WindowImageType { Simple, Sliced, Tiled, Filled }
