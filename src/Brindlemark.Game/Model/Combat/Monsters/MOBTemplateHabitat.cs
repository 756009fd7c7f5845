namespace Brindlemark.Game.Model.Combat;

/// <summary>Where a monster is at home.</summary>
public enum MOBTemplateHabitat
{
    Forest,
    Plains,
    Swamp,
    Lakes,
    CavesAndDungeons,
    Indoors,
    Hills,
    Mountains,
    Icy,
    Volcanic,
    Underworld,
    Everywhere,
}
