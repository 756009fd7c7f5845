namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Whether a crafter has a level to claim.</summary>
public enum CrafterLevellingStatus
{
    ANY,
    HasLevelled,
    HasNotLevelled,
}
