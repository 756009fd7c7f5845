namespace Brindlemark.Game.Ui.Frame;

/// <summary>The banner with a new level that rises over the screen and fades; heroes use it too.</summary>
public sealed class CrafterLevelupCelebrator : InitializeableComponent
{
    public delegate void CelebrationRequest(string classUID, int level, bool showLevelUpText, float delaySeconds);

    public static CelebrationRequest? RequestCelebrator;

    /// <summary>Units a second; the times below are seconds.</summary>
    public float risingSpeed = 70;

    public float displayTime = 2;
    public float fadeInTime = .2f;
    public float fadeOutTime = .3f;

    private readonly Banner textLevelUpBanner = new() { Text = "Level Up!", Place = Place.Middle(520, -330) };

    private readonly LevelShield textLevel = new()
    {
        Name = "NewLevel", Width = 300, Height = 350, Padding = (20, 0, 20, 40),
        Place = Place.Anchored(Anchor.Centre, 0, 0, 300, 350),
        Label = { Style = TextStyle.Figure with { Size = 190 }, Outline = 8 },
    };

    private string requestCelebratorClassUID = "";
    private int requestCelebratorLevel;
    private bool requestShowLevelUpText;
    private float timeSoFar;

    public override void Init()
    {
        // Below the toasts, since a new level may bring an achievement or a perk.
        (IsActive, Place) = (false, Place.Middle(1100, 220));
        Add(new Drawing(typeof(CrafterLevelupCelebrator), PaintShadow)
        {
            Place = Place.Anchored(Anchor.Centre, 0, -120, 1440, 1440),
        });
        Add(new Rays { Place = Place.Centre(800, 800) });
        Add(textLevelUpBanner);
        Add(textLevel);
        RequestCelebrator += OnShowCelebrator;
        GameManager.OnGameStateChange += (_, _) => IsActive = false;
    }

    public void OnShowCelebrator(string classUID, int level, bool showLevelUpText, float delaySeconds)
    {
        (requestCelebratorClassUID, requestCelebratorLevel, requestShowLevelUpText) =
            (classUID, level, showLevelUpText);
        if (delaySeconds == 0)
            DisplayCelebrator();
        else
            CallLater(DisplayCelebrator, delaySeconds);
    }

    protected override void HandleFrame()
    {
        timeSoFar += Clock.FrameTime;
        ShowMoment();
        IsActive = timeSoFar < displayTime;
    }

    private void DisplayCelebrator()
    {
        (textLevelUpBanner.IsActive, textLevel.Text, timeSoFar) =
            (requestShowLevelUpText, $"{requestCelebratorLevel}", 0);
        ShowMoment();
        MoveToFront();
        IsActive = true;
        AchievementManager.CheckAchievements?.Invoke(AchievementEvent.CrafterLevelUp, requestCelebratorClassUID);
    }

    /// <summary>Sets the banner off from whatever texts lie behind it.</summary>
    private static void PaintShadow(Painter painter, SKRect box)
    {
        for (var layer = 0; layer < 3; layer++)
            painter.Glow(box.MidX, box.MidY, box.Width / 2, Tone.Night.Fade(.9f));
    }

    private void ShowMoment()
    {
        Shift = new(0, -risingSpeed * timeSoFar);
        Scale = float.Lerp(.8f, 1, Ease.OutBack.At(Maths.InverseLerp(0, 2 * fadeInTime, timeSoFar)));
        Opacity = Maths.Clamp01(Math.Min(timeSoFar / fadeInTime, (displayTime - timeSoFar) / fadeOutTime));
    }
}
