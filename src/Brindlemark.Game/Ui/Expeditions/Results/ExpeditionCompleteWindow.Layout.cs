/*
 * Builds the result window and dresses it for each outcome. BuildTree makes the parts once;
 * ShowOutcome then sets the wall, title, button captions and sound for a result and hides the
 * buttons. ShowDoneButton, ShowOtherWay and ShowBoostButton bring the buttons in afterwards, each
 * through Reveal. PrepareForBadNews paints the wall of a defeat ahead of time, apart from this
 * tree.
 */
using Brindlemark.Game.Ui.Videos;

namespace Brindlemark.Game.Ui.Expeditions;

public sealed partial class ExpeditionCompleteWindow
{
    private const float GAP = 24;

    private Room room = null!;
    private HomecomingCard heroCard = null!;
    private RewardsBoard rewards = null!;
    private CombatLogViewer combatLogViewer = null!;
    /// <summary>
    /// Holds both the repeat and the abandon button; ShowOtherWay reveals just one of them, by
    /// isDungeonMode.
    /// </summary>
    private Node otherWayPlace = null!;
    private ThemedButton objectButtonRepeat = null!;
    private ThemedButton abandonButton = null!;
    private Node boostPlace = null!;
    private RewardedAdBoostButton boostXPButton = null!;
    private Node donePlace = null!;
    private ThemedButton objectButtonDone = null!;

    /// <summary>
    /// Makes a changed copy at each read, so the shared RoomLook.Expeditions keeps its own paint
    /// and picture.
    /// </summary>
    private static RoomLook Triumph =>
        RoomLook.Expeditions with { Paint = Tone.Hex("5F8F3E"), Picture = new IconSprite("laurels", Dye.Gold) };

    private static RoomLook Mourning =>
        new(Tone.Hex("56646B"), Tone.Hex("7E3A34"), new IconSprite("broken-shield", Dye.Steel));

    private void BuildTree()
    {
        room = Add(new Room(Triumph, EXPEDITION_COMPLETE_TITLE));
        // The empty node keeps a gap as high as the rewards board, which itself ignores the
        // layout. The board's offset, the card's height plus one GAP of 24, puts it over that gap
        // although it comes last in the column.
        Add(new Column
        {
            Place = Room.WideContent, Gap = GAP,
            Children =
            [
                new Node
                {
                    Height = HomecomingCard.HEIGHT, Padding = (16, 0), Children = [heroCard = new(ShowLevelUp)],
                },
                new Node { Height = RewardsBoard.HEIGHT },
                combatLogViewer = new CombatLogViewer { Grow = 1 },
                BuildButtons(),

                // Last, so that its sparks and coins fly over the log.
                rewards = new RewardsBoard
                {
                    IgnoresLayout = true, Place = Place.Top(RewardsBoard.HEIGHT, HomecomingCard.HEIGHT + GAP),
                },
            ],
        });
    }

    /// <summary>
    /// The places have no width of their own and share the row by their Grow values, here 1, 1.2
    /// and 1; ShowOutcome raises the last to 1.3 for the longer ways on. The boost message is put
    /// together once, when the row is built.
    /// </summary>
    private Row BuildButtons() => new()
    {
        Height = 168, Gap = 22, Padding = (16, 6), Align = Alignment.Stretch,
        Children =
        [
            otherWayPlace = ButtonPlace(1,
                objectButtonRepeat = new ThemedButton
                {
                    Name = "RepeatExpedition", Caption = "Again", Mark = "cycle", OnClick = () => Hide(true),
                },
                abandonButton = new ThemedButton
                {
                    Name = "AbandonDungeon", Caption = "Leave", Mark = "back", OnClick = AbandonDungeon,
                }),
            boostPlace = ButtonPlace(1.2f, boostXPButton = new RewardedAdBoostButton(AdPlacements.BOOST_XP)
            {
                Name = "BoostExpeditionXP", Caption = "Boost XP",
                boostMessage = $"New trips: +{RewardedAdBoostButton.xpBoost?.amount:0}% XP!",
            }),
            donePlace = ButtonPlace(1,
                objectButtonDone = new ThemedButton { Name = "ExpeditionDone", OnClick = ButtonDoneClicked }),
        ],
    };

    /// <summary>Buttons come one by one into places kept free from the start, so none moves under the finger.</summary>
    private static Node ButtonPlace(float share, params Node[] buttons) =>
        new() { Width = 0, Grow = share, Children = buttons };

    /// <summary>
    /// A second call on a button already shown does nothing, so its pop is not played again.
    /// </summary>
    private static void Reveal(Node button)
    {
        if (button.IsActive)
            return;
        button.IsActive = true;
        button.Pop(.8f, .2f);
    }

    /// <summary>The grey wall of a defeat is painted beside the loop while the player looks at the heroes.</summary>
    private void PrepareForBadNews(GameState previous, GameState current)
    {
        // Only entering the heroes' screen with at least one failed expedition pending is worth
        // the work.
        if (current != GameState.Heroes || PlayerData.instance.numberOfPendingFailedExpeditions == 0)
            return;
        // The scale is read from the stage here, before the task starts, so the background work
        // touches only the new wall and plain values.
        var (wall, scale) = (new Room(Mourning), Stage!.PixelsPerUnit);
        Task.Run(() => wall.Prepare(new(Painter.WIDTH, Painter.HEIGHT), scale));
    }

    /// <summary>
    /// Must run before the reveals for a result, and reads canGoOn and isDungeonMode, so these must
    /// already fit the result shown.
    /// </summary>
    private void ShowOutcome(ExpeditionResult shown)
    {
        room.Look = shown.IsVictory ? Triumph : Mourning;
        // The case for the gate has to stand before the general dungeon victory, which would
        // otherwise take it. A defeat ignores the gate: lost in a dungeon, it gets the dungeon's
        // failure title wherever the party stood.
        room.Sign.Title = (shown.IsVictory, isDungeonMode) switch
        {
            (true, false) => EXPEDITION_COMPLETE_TITLE,
            (true, true) when shown.IsAtGate => EXPEDITION_DUNGEON_ENTRANCE_VICTORY_TITLE,
            (true, true) => EXPEDITION_DUNGEON_VICTORY_TITLE,
            (false, false) => EXPEDITION_FAILED_TITLE,
            (false, true) => EXPEDITION_DUNGEON_FAILED_TITLE,
        };
        (objectButtonDone.Caption, objectButtonDone.Mark, objectButtonDone.Mood, donePlace.Grow) =
            !shown.IsVictory ? (DUNGEONENTRANCE_CLOSE_BUTTON_CAPTION, "", ButtonMood.Plain, 1.3f)
            : isDungeonMode ? (DUNGEON_CLOSE_BUTTON_CAPTION, "next", ButtonMood.Confirm, 1.3f)
            : (NONDUNGEON_CLOSE_BUTTON_CAPTION, "check-mark", ButtonMood.Confirm, 1);
        // Hidden again for each result, because Reveal skips a button that is still active from
        // the last one.
        objectButtonDone.IsActive = objectButtonRepeat.IsActive = abandonButton.IsActive = false;
        (boostXPButton.IsActive, boostPlace.IsActive) = (false, IsBoostOnOffer);
        // Outside a dungeon the place is kept for the repeat button; in one it is kept only while
        // canGoOn holds, so a party that cannot go on has just the done button to leave by.
        otherWayPlace.IsActive = canGoOn || !isDungeonMode;
        var sounds = SoundManager.instance;
        sounds.PlaySoundEffect(shown.IsVictory ? SoundLibrary.Find("homecoming") : sounds.heroDefeat1);
    }

    private void ShowDoneButton() => Reveal(objectButtonDone);

    private void ShowOtherWay()
    {
        // A refusal, or no result at all, only dims the button. It still appears, and a tap still
        // goes through Hide to Repeat, whose refusal is then shown.
        objectButtonRepeat.Mood = result is { RepeatRefusal: null } ? ButtonMood.Plain : ButtonMood.Off;
        Reveal(isDungeonMode ? abandonButton : objectButtonRepeat);
    }

    private void ShowBoostButton()
    {
        // Asked again here, since the offer may have ended after ShowOutcome kept the place free.
        if (IsBoostOnOffer)
            Reveal(boostXPButton);
        else
            boostPlace.IsActive = false;   // a lesson has begun meanwhile
    }
}
