namespace Brindlemark.Game.Model.Hiring;

/// <summary>The portraits and pronouns that the player chooses from when hiring.</summary>
[ContentFolder("heroes/avatars")]
public sealed class AvatarDatabase : Asset
{
    public static AvatarDatabase instance = null!;

    /// <summary>Saved games hold positions in this list, so portraits are only ever appended.</summary>
    public List<Sprite> avatarSprites = [];

    public List<Pronouns> pronounChoices = [];

    public Sprite? GetAvatarSprite(string spriteName) =>
        avatarSprites.Find(sprite => Sprites.NameOf(sprite) == spriteName);

    protected internal override void HandleLoaded() => instance ??= this;
}
