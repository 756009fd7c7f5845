namespace Brindlemark.Game.Model.Combat;

/// <summary>The family of a monster; skills can give bonuses against a family.</summary>
public enum MOBTemplateClass
{
    humanoid,
    elemental,
    ursa,
    lupine,
    rodent,
    corruption,
    spider,
    insectoid,
    swine,
    worm,
    abomination,
    bovine,
    cervine,
}
