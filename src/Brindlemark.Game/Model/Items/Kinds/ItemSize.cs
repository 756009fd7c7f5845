namespace Brindlemark.Game.Model.Items;

/// <summary>How bulky an item is, which decides the containers it fits.</summary>
public enum ItemSize
{
    Tiny = 0,
    Small = 1,
    Medium = 2,
    Large = 3,
    Oversized = 4,
    Massive = 5,
}
