namespace Brindlemark.Game.Ui.Frame;

/// <summary>The button that silences the whole game, and remembers it.</summary>
public sealed class MuteToggle : RoundButton
{
    /// <summary>For a caption that tells the state in words.</summary>
    public Action? OnToggled;

    public MuteToggle() => (IsSilent, OnClick) = (true, ToggleStatus);

    public static bool IsMuted => PlayerOptions.MuteGame.Value;

    public static void ApplyStoredMute() => Audio.GlobalVolume = IsMuted ? 0 : 1;

    public void ShowStatus()
    {
        ApplyStoredMute();
        (Mark, Mood) = IsMuted ? ("speaker-off", ButtonMood.Refuse) : ("speaker", ButtonMood.Plain);
    }

    public void ToggleStatus()
    {
        PlayerOptions.MuteGame.Value = !IsMuted;
        ShowStatus();
        SoundManager.instance.DoButtonClick();
        OnToggled?.Invoke();
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        ShowStatus();
    }
}
