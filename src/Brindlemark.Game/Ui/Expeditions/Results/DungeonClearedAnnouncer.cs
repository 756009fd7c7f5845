namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>The words over a dungeon's map once every room is cleared. They come down like a stamp.</summary>
public sealed class DungeonClearedAnnouncer : Node
{
    private const float STAMP_SECONDS = .35f;
    private const float BANNER_HEIGHT = 520;

    public static Action<string>? ShowDungeonCleared;
    public static Action<string>? ResetClearAnnouncement;

    public SoundClip? bounceSound = SoundLibrary.Find("HeroLevelup");

    private readonly Banner banner = new() { Name = "DungeonCleared" };

    private readonly Particles stars = new()
    {
        Sprites = [new IconSprite("polar-star", Dye.Gold)], ParticleSize = 84, Speed = 1300, Gravity = 1100,
        Seconds = 1.5f, Scatter = .7f, Place = Place.Middle(400),
    };

    private bool isStampDue;

    public DungeonClearedAnnouncer()
    {
        IsActive = IsInteractive = false;
        banner.Label.Style = TextStyle.Banner with { Size = 140 };
        Add(new Drawing(typeof(DungeonClearedAnnouncer), PaintShade));
        Add(stars);
        Add(banner);
        (ShowDungeonCleared, ResetClearAnnouncement) = (ShowCleared, _ => Reset());
    }

    /// <summary>Keeps the stamp and its shade to the part of the map that the dungeon leaves them.</summary>
    public void KeepToBandOf(WorldData dungeon)
    {
        var (lower, upper) = (dungeon.clearedMessageBand.X, dungeon.clearedMessageBand.Y);
        Place = Place.Fractions(0, 1 - upper, 1, 1 - lower);
        banner.Place = Place.Middle(Math.Min(BANNER_HEIGHT, (upper - lower) * Painter.HEIGHT));
    }

    /// <summary>While the map is hidden the stamp waits for it.</summary>
    public void ShowCleared(string textOverride)
    {
        Show(textOverride);
        isStampDue = !banner.IsTweening(Tweens.SCALE);
        Stamp();
    }

    public void ShowInstantly(string textOverride) => Show(textOverride);

    public void Reset() => IsActive = isStampDue = false;

    // The banner itself only shows after this.
    protected override void HandleEnabled() => CallLater(Stamp, 0);

    private static void PaintShade(Painter painter, SKRect box) =>
        painter.Glow(box.MidX, box.MidY, box.Width / 2, Tone.Night, box.Height / box.Width);

    private void Show(string textOverride)
    {
        if (textOverride != "")
            banner.Text = textOverride;
        IsActive = true;
    }

    private void Stamp()
    {
        if (!isStampDue || !banner.IsShown)
            return;
        isStampDue = false;
        SoundManager.instance.PlaySoundEffect(bounceSound);
        banner.Tween(Tweens.SCALE, STAMP_SECONDS, Ease.In,
            share => (banner.Scale, banner.Opacity) = (float.Lerp(1.8f, 1, share), share), () => stars.Burst(30));
    }
}
