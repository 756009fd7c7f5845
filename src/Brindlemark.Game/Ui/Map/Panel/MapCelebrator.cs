/*
 * Shows one banner at a time, which fades in, rises and fades out. A request through
 * RequestCelebrator restarts it from the beginning, HandleFrame works out shift and opacity from
 * the time elapsed, and leaving the map ends it early. IsActive and the static isShowing are set
 * together, and WorldMap reads isShowing before asking for a banner.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>The banner that rises over the map when a path has lit up.</summary>
public sealed class MapCelebrator : InitializeableComponent
{
    public delegate void ShowCelebrator(string locationName, bool showUnlockedText, string headingText);

    public static ShowCelebrator? RequestCelebrator;
    public static bool isShowing;

    public float risingSpeed = 70;   // canvas units a second
    public float displayTime = 2;
    public float fadeInTime = .2f;
    public float fadeOutTime = .3f;

    private readonly ThemedText textLockedBanner = ThemedText.Centred(TextStyle.Heading, outline: 7);
    private readonly Ribbon textLocationName = new() { Place = Place.Bottom(170, 50, 70), Colour = Tone.Teal };
    private float timeSoFar;

    public MapCelebrator() => IsActive = false;

    public override void Init()
    {
        (Place, IsInteractive) = (Place.Middle(350, -300, 140), false);
        (textLockedBanner.Place, textLockedBanner.Colour) = (Place.Top(130), Tone.Lamplight);
        textLockedBanner.Style = TextStyle.Title;
        Add(textLocationName);
        Add(textLockedBanner);
        RequestCelebrator += OnShowCelebrator;
        GameManager.OnGameStateChange += OnGameStateChange;
    }

    public void OnShowCelebrator(string locationName, bool showUnlockedText, string headingText)
    {
        Log.Info($"MapCelebrator(OnShowCelebrator): for '{locationName}'");
        (textLockedBanner.Text, textLockedBanner.IsActive) = (headingText, showUnlockedText);
        textLocationName.Title = locationName;
        // Time, shift and opacity all start over, so a request during a running banner replaces it
        // cleanly.
        timeSoFar = 0;
        Shift = Vector2.Zero;
        Opacity = 0;
        IsActive = isShowing = true;
        MoveToFront();
        SoundManager.instance.DoLevelUp();
    }

    public void OnGameStateChange(GameState previousState, GameState newState)
    {
        // Asks the manager for the current state; newState only goes into the log.
        if (!IsActive || GameManager.instance.gameState == GameState.QuestMap)
            return;
        IsActive = isShowing = false;
        Log.Info($"KILLING MAP CELEBRATOR AS STATE CHANGED TO '{newState}'");
    }

    protected override void HandleFrame()
    {
        timeSoFar += Clock.FrameTime;
        // Up is negative: at 70 units a second for 2 seconds the banner climbs 140.
        Shift = new(0, -risingSpeed * timeSoFar);
        // The smaller ramp wins: .5 at .1 seconds while fading in, and .5 again at 1.85 while
        // fading out. In between both exceed 1.
        Opacity = Math.Min(timeSoFar / fadeInTime, (displayTime - timeSoFar) / fadeOutTime);
        IsActive = isShowing = timeSoFar < displayTime;
    }
}
