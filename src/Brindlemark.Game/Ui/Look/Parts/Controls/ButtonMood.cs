namespace Brindlemark.Game.Ui.Look;

/// <summary>What a press on a control means; its colour follows from it.</summary>
public enum ButtonMood { Plain, Confirm, Refuse, Boost, Chosen, Off }
