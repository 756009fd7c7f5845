namespace Brindlemark.Game.Model.Combat;

/// <summary>What a monster eats.</summary>
public enum MOBTemplateFeeder
{
    herbivore,
    carnivore,
    omnivore,
    nothing,
}
