namespace Brindlemark.Game.Ui.Shop;

/// <summary>Keeps the player's gold in a label.</summary>
public sealed class PlayerGoldObserver : PlayerValueObserver
{
    protected override long Read(PlayerData game) => game.gold;
}
