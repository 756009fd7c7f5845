namespace Brindlemark.Game.Model.Combat;

/// <summary>How big a monster is; skills can give bonuses against a size.</summary>
public enum MOBTemplateSize
{
    tiny,
    small,
    medium,
    large,
    huge,
}
