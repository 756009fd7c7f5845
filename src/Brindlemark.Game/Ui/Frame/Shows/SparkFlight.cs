namespace Brindlemark.Game.Ui.Frame;

/// <summary>How sparks move: up like bubbles, away from the middle, into it, across the screen, or down like rain.</summary>
public enum SparkFlight { Rise, Burst, Gather, Cross, Fall }
