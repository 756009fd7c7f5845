namespace Brindlemark.Game.Model.Items;

/// <summary>An authored amount of one of the coarse item attributes.</summary>
public sealed class ItemAttributeValue
{
    public Attributes itemAttribute;
    public int value;

    /// <summary>Nested, because the plain name is taken by the namespace of the attribute block.</summary>
    public enum Attributes
    {
        Accuracy, Defense, Damage, Experience, Critical, QuestSpeed, Luck, Health, ActionPoints, Evade, NumberAttacks,
        Gold, HealthPerHit,
    }
}
