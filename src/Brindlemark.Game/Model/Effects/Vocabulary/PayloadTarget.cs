namespace Brindlemark.Game.Model.Effects;

/// <summary>Who receives the effects of a chance payload.</summary>
public enum PayloadTarget
{
    Targets,
    Source,
    Both,
}
