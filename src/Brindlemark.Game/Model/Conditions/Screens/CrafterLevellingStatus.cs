namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a crafter has a level to claim.</summary>
public enum CrafterLevellingStatus
{
    ANY,
    HasLevelled,
    HasNotLevelled,
}
