namespace Brindlemark.Game.Model.Items;

/// <summary>Who may consume an item.</summary>
[Flags]
public enum ItemConsumeTarget
{
    Nobody = 0,
    Hero = 1,
    Crafter = 2,
    Shopkeeper = 4,
    MOB = 8,
}
