using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// The charm of one boost: it fades in while the boost runs, and its fades start and end the boost's effects.
/// </summary>
public sealed class GlobalBoostDisplay(GlobalBoost boostToDisplay) : InitializeableComponent
{
    private const float FADE_SECONDS = .5f;

    public float warmupDelay = 3;

    private readonly Charm charm = new();
    private bool isRunning;

    private bool hasProcessedFading => !IsCallPending(nameof(EndFade));

    private GlobalBoostInstance? Boost => PlayerData.instance.GetBoost(boostToDisplay.uid);

    public static string TimeText(int seconds) => seconds <= 60 ? $"{seconds}s" : $"{seconds / 60}m";

    public override void Init()
    {
        Name = $"Boost - {boostToDisplay.boostName}";
        IsActive = false;
        Opacity = 0;
        OnClick = OnTouched;
        Add(charm).Icon = boostToDisplay.boostSprite;
        CallLater(StartListening, warmupDelay);
    }

    public void CheckDisplay()
    {
        // A game that never ran the boost has none of it left, whatever the game before it had.
        var secondsLeft = Math.Max(0, Boost?.secondsRemaining ?? 0);
        (charm.Time, charm.Share) = (TimeText(secondsLeft), secondsLeft / boostToDisplay.maxValue);
        if (secondsLeft > 0 == isRunning || !hasProcessedFading)
            return;
        (isRunning, IsActive) = (!isRunning, true);
        this.FadeTo(isRunning ? 1 : 0, FADE_SECONDS);
        CallLater(EndFade, FADE_SECONDS);
    }

    public void OnTouched()
    {
        SoundManager.instance.DoButtonClick();
        QuickView.instance.Show(boostToDisplay);
    }

    protected override void HandleDestroyed() => GameManager.OnBoostTick -= CheckDisplay;

    private void StartListening()
    {
        boostToDisplay.Validate();
        GameManager.OnBoostTick += CheckDisplay;
    }

    private void EndFade()
    {
        IsActive = isRunning;
        if (!isRunning)
            boostToDisplay.OnBoostDeActivated(Boost);
        else if (Boost is { } running)
            boostToDisplay.OnBoostActivated(running);
    }
}
