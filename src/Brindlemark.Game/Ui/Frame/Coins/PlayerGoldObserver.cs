namespace Brindlemark.Game.Ui.Frame;

/// <summary>Keeps the player's gold in a label.</summary>
public sealed class PlayerGoldObserver : PlayerValueObserver
{
    protected override long Read(PlayerData game) => game.gold;
}
