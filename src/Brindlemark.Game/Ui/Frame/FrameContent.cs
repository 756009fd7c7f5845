namespace Brindlemark.Game.Ui.Frame;

/// <summary>Pictures, effects and speech that belong to no room: those of dialogs, toasts and celebrations.</summary>
[ContentFolder("frame/furnishings")]
public sealed class FrameContent : Asset
{
    public static FrameContent instance = new();

    public List<NamedDisplaySprite> dialogSprites = [];

    /// <summary>In the order of the constants of <see cref="FloatingIconText"/>.</summary>
    public List<Sprite> toastSprites = [];
    public List<VisualEffect> visualEffects = [];
    public List<SoundBite> soundBites = [];

    protected internal override void HandleLoaded() => instance = this;
}
