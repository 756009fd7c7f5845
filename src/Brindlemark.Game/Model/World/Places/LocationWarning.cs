namespace Brindlemark.Game.Model.World;

/// <summary>A danger that the player is told of before sending heroes somewhere.</summary>
[ContentFolder("world/warnings")]
public sealed class LocationWarning : Asset
{
    public DisplaySprite displaySprite = new();
    public string displayName = "";
    public string shortDescription = "";
    public string longDescription = "";
}
