/*
 * Starts the game in a small square, a tall and a wide odd-sized window, opens the crafting room,
 * draws one picture and requires a log without errors.
 */
namespace Brindlemark.Game.Tests;

public sealed class WindowSizeTests
{
    [Theory]
    [InlineData(200, 200)]
    [InlineData(333, 1111)]
    [InlineData(2561, 1003)]
    public void The_game_starts_without_errors_and_can_be_played_in_any_window(int width, int height)
    {
        using var game = TestGame.Start(width: width, height: height);
        game.Click("menuCrafters");
        game.Stage.Snapshot().Dispose();
        Assert.Equal(GameState.Crafting, GameManager.instance.gameState);
        Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);
    }
}
