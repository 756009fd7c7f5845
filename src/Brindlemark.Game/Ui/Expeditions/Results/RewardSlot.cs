using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>The place of one find, with its name below. Rays show behind chests and unique things.</summary>
public sealed class RewardSlot : Node
{
    public const float HEIGHT = 360;
    private const float TILE = 232;

    /// <summary>Semitones: each find sounds a step of the chord higher than the one before.</summary>
    private static readonly int[] Steps = [0, 4, 7, 12, 16];

    private readonly int index;
    private readonly Rays rays = new() { Place = Place.Anchored(Anchor.Top, 0, -52, 336, 336), Turns = false };
    private readonly GameItemDisplay tile = new() { Place = TilePlace };

    private readonly ThemedText textName = new()
    {
        Style = TextStyle.Small, Align = Alignment.Centre, VerticalAlign = Alignment.Start, Wraps = true, MaxLines = 2,
        SmallestScale = .7f, Place = Place.Top(108, TILE + 18, 6),
    };

    private readonly Particles sparks = new()
    {
        Sprites = [new IconSprite("polar-star", Dye.Gold)], ParticleSize = 52, Speed = 760, Gravity = 900,
        Seconds = .7f, Place = TilePlace,
    };

    public RewardSlot(int index)
    {
        (this.index, Height, tile.Name) = (index, HEIGHT, $"Reward_{index}");
        Array.ForEach<Node>([tile, textName, sparks], part => Add(part));
        Backdrop = new Node { Height = HEIGHT, Children = [new Slot { Place = TilePlace }, rays] };
    }

    /// <summary>The empty place and the rays. They stand in a row of their own, behind all the finds.</summary>
    public Node Backdrop { get; }

    private static Place TilePlace => Place.Anchored(Anchor.Top, 0, 0, TILE, TILE);

    /// <summary>Empties the place for so many finds to come, and hides it when none of them will need it.</summary>
    public void Await(int finds)
    {
        IsActive = Backdrop.IsActive = index < finds;
        Width = Backdrop.Width = finds > 4 ? 264 : 316;
        rays.IsActive = tile.IsActive = textName.IsActive = false;
    }

    public void Show(ItemQuantity find)
    {
        var item = find.itemDetails;
        var isSpecial = item.isQuestItem || item.itemTemplate is { isUniqueItem: true } or { isContainer: true };
        (tile.item, textName.Text) = (find, item.itemTemplateName);
        textName.Colour = isSpecial ? Tone.BrassLight : Tone.Text;
        if (find.quantity == 1)
            tile.imageItem.Count = "";
        (tile.IsActive, textName.IsActive, rays.IsActive) = (true, true, isSpecial);
    }

    public void Celebrate()
    {
        tile.Tween(Tweens.SCALE, .3f, Ease.OutBack, share => tile.Scale = float.Lerp(.3f, 1, share));
        sparks.Burst(rays.IsActive ? 18 : 4 + 2 * tile.item!.itemDetails.qualityBand);
        SoundManager.instance.PlaySoundEffect(SoundLibrary.Find("lootFound"), MathF.Pow(2, Steps[index] / 12f));
    }
}
