namespace Brindlemark.Game.Rules;

/// <summary>Whether a crafter has a level to claim.</summary>
public enum CrafterLevellingStatus
{
    ANY,
    HasLevelled,
    HasNotLevelled,
}
