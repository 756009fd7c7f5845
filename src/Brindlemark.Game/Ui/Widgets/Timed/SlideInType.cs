namespace Brindlemark.Game.Ui.Widgets;

/// <summary>From where to where a <see cref="SlideInOnStart"/> moves its node.</summary>
public enum SlideInType { Anchored = 0, AbsoluteSide = 1, AbsoluteVertical = 2 }
