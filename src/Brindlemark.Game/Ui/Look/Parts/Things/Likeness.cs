namespace Brindlemark.Game.Ui.Look;

/// <summary>A thing on its tile or a person in their niche, whichever the picture shows, with a level.</summary>
public sealed class Likeness : Node
{
    private readonly Tile tile = new();
    private readonly Person person = new() { IsActive = false, Place = Place.Fractions(.05f, 0, .95f, 1) };
    private readonly LevelShield shield = new() { Place = Place.Anchored(Anchor.BottomRight, 26, 22) };

    public Likeness() => Children = [tile, person, shield];

    /// <summary>For what is unknown.</summary>
    public bool IsGrey
    {
        get => tile.IsGrey;
        set
        {
            tile.IsGrey = person.IsGrey = value;
            shield.Colour = value ? Tone.Hex("7B6A5C") : Tone.Brick;
        }
    }

    /// <summary>No shield for an empty level.</summary>
    public void Show(Sprite? picture, string level)
    {
        person.IsActive = picture is PortraitSprite;
        tile.IsActive = !person.IsActive;
        (tile.Icon, person.Portrait) = person.IsActive ? ((Sprite?)null, picture) : (picture, null);
        (shield.Text, shield.IsActive) = (level, level.Length > 0);
    }
}
