namespace Brindlemark.Game.Model.Combat;

/// <summary>The habits of a monster.</summary>
[Flags]
public enum MOBTemplateBehaviors
{
    nocturnal = 1,
    lycanthrope = 2,
    hibernates = 4,
    flying = 8,
    regenerates = 16,
}
