namespace Brindlemark.Game.Model.World;

/// <summary>A danger that the player is told of before sending heroes somewhere.</summary>
[ContentFolder("world/warnings")]
public sealed class LocationWarning : Asset
{
    public DisplaySprite displaySprite = new();

    /// <summary>Has no effect.</summary>
    public string displayName = "";

    /// <summary>Has no effect.</summary>
    public string shortDescription = "";

    /// <summary>Told when its icon is pressed at departure.</summary>
    public string longDescription = "";
}
