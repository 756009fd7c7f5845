namespace Brindlemark.Game.Ui.Frame;

/// <summary>Keeps the shop's reputation in a label.</summary>
public sealed class PlayerReputationObserver : PlayerValueObserver
{
    protected override long Read(PlayerData game) => game.generalReputation;
}
