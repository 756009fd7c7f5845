namespace Brindlemark.Game.Ui.Look;

/// <summary>How a skill stands in its tree.</summary>
public enum SkillDiscState { Closed, Learnable, Held }
