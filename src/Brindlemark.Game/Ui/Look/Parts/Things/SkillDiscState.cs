namespace Brindlemark.Game.Ui.Look;

/// <summary>How a skill stands in its tree; an open one can be learnt, but does not glow.</summary>
public enum SkillDiscState { Closed, Open, Learnable, Held }
