namespace Brindlemark.Game.Model.Hiring;

/// <summary>The body outlines that stand behind a hero's equipment.</summary>
[ContentFolder("heroes/silhouettes")]
public sealed class SilhouetteDatabase : Asset
{
    public static SilhouetteDatabase instance = null!;

    public List<DisplaySprite> silhouettes = [];

    /// <summary>The highest valid id.</summary>
    public static int maxSilhouettes => instance.silhouettes.Count - 1;

    /// <summary>An id outside the list gives the nearest end.</summary>
    public static DisplaySprite? GetSilhouetteById(int id) =>
        instance is { silhouettes.Count: > 0 } ? instance.silhouettes[Math.Clamp(id, 0, maxSilhouettes)] : null;

    protected internal override void HandleLoaded() => instance ??= this;
}
