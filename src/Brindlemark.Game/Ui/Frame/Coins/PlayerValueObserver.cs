namespace Brindlemark.Game.Ui.Frame;

/// <summary>Keeps a figure of the live game in a label, which jumps whenever the figure changes.</summary>
public abstract class PlayerValueObserver : Behaviour
{
    public float shakeTime = 0.25f;

    /// <summary>The share of its size by which the label swells.</summary>
    public float shakeAmount = 0.2f;

    private long? lastValue;

    public void ShowGold(PlayerData game)
    {
        var value = Read(game);
        if (value == lastValue)
            return;
        lastValue = value;
        ((Label)Node).Text = BrindlemarkUtils.AmountToLocalFormat(value);
        if (!Node.IsTweening(Tweens.SCALE))
            Node.Pop(1 + shakeAmount, shakeTime);
    }

    protected abstract long Read(PlayerData game);

    protected override void HandleEnabled()
    {
        GameEventManager.OnPlayerDataChange += ShowGold;
        if (PlayerData.instance is not { } game)
            return;
        ShowGold(game);

        // What changed out of sight is not news any more.
        Node.StopTween(Tweens.SCALE, jumpToEnd: true);
    }

    protected override void HandleDisabled() => GameEventManager.OnPlayerDataChange -= ShowGold;
}
