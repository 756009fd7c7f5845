namespace Brindlemark.Game.Ui.Map;

/// <summary>Where a locked place wears its padlock.</summary>
public enum QuestMapLockedIconPosition
{
    spriteMiddle,
    spriteLeft,
    spriteRight,
    labelLeft,
    labelRight,
}
