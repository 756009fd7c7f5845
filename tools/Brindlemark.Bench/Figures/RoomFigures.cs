/*
 * Clicks each of four drawers in a busy shop and times it until the room is painted, first for the
 * very first opening and then for eleven more. Leave returns to the main menu before each of them.
 */
namespace Brindlemark.Bench;

/// <summary>From a press on a drawer of the busy shop until the room is painted.</summary>
public static class RoomFigures
{
    [Figures]
    public static void Opening(Table table)
    {
        using var game = TestGame.Start();
        game.FillTheShop();
        using var screen = Screen.AfterLoading(game);
        foreach (var room in new[] { "Shelves", "Crafters", "Inventory", "Options" })
        {
            Leave();
            table.Add($"{room.ToLowerInvariant()}: the very first opening, painted", Table.Milliseconds(Open), "ms");
            table.Time($"{room.ToLowerInvariant()}: again, painted", Open, times: 11, before: Leave);

            void Open()
            {
                // The room's name completes the control's name, so "Shelves" clicks "menuShelves".
                game.Click("menu" + room);
                screen.Paint();
            }
        }

        void Leave()
        {
            game.RunFor(.5f);
            GameManager.instance.SetGameState(GameState.MainMenu);
            game.RunFor(.5f);
            screen.Paint();
        }
    }
}
