namespace Brindlemark.Game.Ui.Journal;

/// <summary>The journal's tabs, from left to right.</summary>
public enum JournalTab
{
    Progress,
    Quests,
    Bestiary,
    Atlas,
    Itemiary,
    People,
}
