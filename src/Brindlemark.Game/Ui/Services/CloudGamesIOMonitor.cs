namespace Brindlemark.Game.Ui.Services;

/// <summary>Turns in a corner during a transfer: white at first, then red, and then it gives up.</summary>
public sealed class CloudGamesIOMonitor : InitializeableComponent
{
    private const float SECONDS_A_COLOUR = 10;

    public float rotateSpeed = 270; // degrees a second

    private float timeActive;

    public Picture imageTimer { get; } = new()
    {
        Name = "CloudSpinner", Sprite = Sprites.Parse("mark-cycle #FFFFFF"), Effects = ThemedText.InkAround(5),
        Place = Place.Anchored(Anchor.TopRight, -20, 16, 84, 84),
    };

    public override void Init()
    {
        Add(imageTimer);
        GenericCloudSaveSystem.OnSavingStatusChanged += ShowWhileWorking;
        GameManager.OnGameStateChange += (_, _) => StayOnTop();
        ShowWhileWorking();
    }

    protected override void HandleEnabled()
    {
        (timeActive, imageTimer.Colour) = (0, SKColors.White);
        StayOnTop();
    }

    protected override void HandleFrame()
    {
        imageTimer.Rotation = (imageTimer.Rotation + rotateSpeed * Clock.FrameTime) % 360;
        timeActive += Clock.FrameTime;
        if (timeActive <= SECONDS_A_COLOUR)
            return;
        if (imageTimer.Colour == SKColors.White)
            (timeActive, imageTimer.Colour) = (0, SKColors.Red);
        else
            IsActive = false;
    }

    protected override void HandleDisabled() => imageTimer.Rotation = 0;

    private void ShowWhileWorking() => IsActive = GenericCloudSaveSystem.isWorking;

    private void StayOnTop()
    {
        if (IsShown)
            MoveToFront();
    }
}
