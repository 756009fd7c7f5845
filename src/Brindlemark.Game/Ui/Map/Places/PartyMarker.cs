namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// A party at a place: its leader, and an hourglass that steps with the seconds or a tick that waits.
/// </summary>
public sealed class PartyMarker : Node
{
    private const float DEGREES_A_SECOND = 30;

    /// <summary>How far the hourglass or tick juts out over the corner of the portrait.</summary>
    private const float STATUS_OVERHANG = 28;

    private readonly Person imageQuestingHero = new() { MinWidth = 0, MinHeight = 0 };
    private readonly RoundButton imageQuesting =
        new() { Name = "ExpeditionStatus", Diameter = 66, IsInteractive = false };
    private ExpeditionData? party;

    public PartyMarker()
    {
        (BlocksPointer, TouchMargin, Children) = (true, STATUS_OVERHANG, [imageQuestingHero, imageQuesting]);
        Show(null);
    }

    /// <summary>The side of the place on which it stands: -1 left, 1 right.</summary>
    public int Side
    {
        set
        {
            Place = Place.Anchored(Anchor.Centre, value * 104, -36, 108, 122);
            imageQuesting.Place = Place.Anchored(Anchor.Centre, value * 46, 50);
        }
    }

    public void Show(ExpeditionData? expedition)
    {
        (party, IsActive) = (expedition, expedition is not null);
        Name = IsActive ? "imageQuestingHeroActive" : "imageQuestingHeroInactive";
        imageQuestingHero.Portrait = party?.expeditionLeader?.sprite;
        ShowStatus();
    }

    public void ShowStatus()
    {
        if (party is null)
            return;
        var isDone = party.isTimeComplete;
        imageQuesting.IsActive = !isDone || !party.isClaimed;
        (imageQuesting.Mark, imageQuesting.Mood) =
            isDone ? ("check", ButtonMood.Confirm) : ("hourglass", ButtonMood.Plain);
        imageQuesting.Gleams = isDone;
        imageQuesting.MarkPicture.Rotation = isDone ? 0 : (int)party.secondsOnExpedition % 12 * DEGREES_A_SECOND;
    }

    protected override void HandleEnabled()
    {
        GameManager.OnBoostTick += ShowStatus;
        ShowStatus();
    }

    protected override void HandleDisabled() => GameManager.OnBoostTick -= ShowStatus;
}
