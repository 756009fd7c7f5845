/*
 * Creates the parts of a place, sets them around its disc and paints the disc in colours that tell
 * its state. Rim and Ground are worked out at each read from the gate flag, the lock and
 * isCleared, so code that changes one of these has to call RefreshDisc afterwards.
 */
namespace Brindlemark.Game.Ui.Map;

public sealed partial class WorldMapLocationView
{
    private readonly Drawing halo = new("party halo", PaintHalo)
    {
        Place = Place.Centre(380, 380), Behaviours = [new MapAnimator { startScale = .4f }],
    };
    private readonly Picture imageLocationBackground = new() { Place = Place.Fill(-30) };
    private readonly Picture imageLocation = new() { Place = Place.Fractions(.2f, .15f, .8f, .75f) };
    private readonly PlaceLabel label = new() { BlocksPointer = true };
    private readonly LevelDisc level = new() { BlocksPointer = true };
    private readonly Picture imageLocked = new() { Pivot = new(.5f, .15f) };
    private readonly PartyMarker partyMarker = new();
    private readonly Drawing disc;
    private bool isCleared;

    public WorldMapLocationView()
    {
        OnClick = OnLocationPointerDown;
        // Made here and not in a field initialiser, because PaintDisc is an instance method; the
        // static PaintHalo has no such limit.
        disc = new("", PaintDisc) { Overhang = 36, Place = Place.Fill(10) };
        imageLocked.Sprite = GUITheme.instance.iconQuestLocationLocked;
        imageLocked.Attach(lockShaker);
        Children = [halo, imageLocationBackground, disc, imageLocation, label, level, imageLocked, partyMarker];
    }

    private SKColor Rim => label.IsGate ? Tone.Brass : isLocked ? Tone.Hex("CFC9BE") : Tone.Text;

    /// <summary>
    /// Cleared goes before locked, so a cleared place keeps its green ground even when shut, while
    /// its picture still turns grey.
    /// </summary>
    private SKColor Ground => isCleared ? Tone.Hex("BFD9A8") : isLocked ? Tone.Hex("A8A49C") : Tone.Parchment;

    /// <summary>The level sits on one shoulder of the disc; the lock or the party takes the other.</summary>
    private void ArrangeParts(int index, LevelDisplaySide side)
    {
        var isLeft = side == LevelDisplaySide.Left;
        (label.Name, label.Label.Name) = ($"MapLocationLabel_{index}", $"MapLabel_{index}");
        (imageLocation.Name, imageLocked.Name) = ($"MapPic_{index}", $"MapLocked_{index}");
        level.Name = isLeft ? $"MapLevelLeft_{index}" : $"MapLevelRight_{index}";
        level.Place = Place.Anchored(Anchor.Centre, isLeft ? -84 : 84, 14, 72, 72);
        partyMarker.Side = isLeft ? 1 : -1;
        // This only notes the side; PositionLock moves the padlock when the view is enabled.
        lockedIconPosition = isLeft ? QuestMapLockedIconPosition.spriteRight : QuestMapLockedIconPosition.spriteLeft;
    }

    /// <summary>
    /// The key holds both colours that PaintDisc uses, so a change of either gives a different key.
    /// </summary>
    private void RefreshDisc()
    {
        (disc.Key, imageLocation.IsGrey) = (("place disc", Ground, Rim), isLocked);
        // The place's own picture is not put back here. Setup and DisplayForHero assign it before
        // they reach this method, which then covers it again if the place is cleared.
        if (isCleared)
            imageLocation.Sprite = GUITheme.instance.dungeonLocationCleared;
    }

    private void PaintDisc(Painter painter, SKRect box)
    {
        using var round = Shapes.Oval(box);
        painter.Shade(round, 12, 9, .5f);
        painter.Gradient(round, [Ground.Lighter(.3f), Ground.Darker(.14f)]);
        painter.Rim(round, Rim, 11);
    }

    private static void PaintHalo(Painter painter, SKRect box) =>
        painter.Glow(box.MidX, box.MidY, box.Width / 2, Tone.Lamplight.Fade(.85f));
}
