/*
 * Times the mission board, a mission's details, the journal and its tabs, and then the making of
 * missions. Press measures each opening twice over, once as the very first and then repeatedly,
 * with Leave or Enter putting the game where the control can be clicked. The making comes last
 * because it empties the list of active missions, which the board's rows need.
 */
namespace Brindlemark.Bench;

/// <summary>The board and the journal of a shop that knows everything, and the making of missions for it.</summary>
public static class MissionFigures
{
    [Figures]
    public static void Missions(Table table)
    {
        using var game = TestGame.Start();
        game.GrowShop(50, 9);
        game.KnowEverything();
        game.FillTheBoard();
        using var screen = Screen.AfterLoading(game);

        Press("missions", "menuMissions", Leave);
        Press("a mission's details", "Mission_Icon_0", () => Enter("menuMissions"));
        Press("journal", "menuJournal", Leave);
        foreach (var tab in new[] { "Bestiary", "Atlas", "Itemiary" })
            Press($"journal's {tab.ToLowerInvariant()}", $"tab{tab}", () => Enter("menuJournal"));

        var missions = PlayerData.instance.activeMissions;
        // Clearing beforehand keeps the missions made by earlier runs from piling up.
        table.Time("making a mission", MissionDatabase.instance.GenerateMission, 1001, missions.Clear);
        var lostItem = ContentLibrary.Current.Find<MissionDefinition>("I Left It There")!;
        table.Time("making a mission with a lost item", lostItem.CreateMission, 201, missions.Clear);

        void Press(string what, string control, Action before)
        {
            // Called by hand for the first opening, which Table.Milliseconds times without any
            // preparation of its own.
            before();
            table.Add($"{what}: the very first opening, painted", Table.Milliseconds(Open), "ms");
            table.Time($"{what}: again, painted", Open, times: 11, before);

            void Open()
            {
                game.Click(control);
                screen.Paint();
            }
        }

        void Leave()
        {
            GameManager.instance.SetGameState(GameState.MainMenu);
            Rest();
        }

        void Enter(string drawer)
        {
            Leave();
            game.Click(drawer);
            Rest();
        }

        void Rest()
        {
            game.RunFor(.5f);
            screen.Paint();
        }
    }
}
