/*
 * Times one started game whose crafters are replaced by sixty working ones, from the bare crafting
 * clock up to painted frames with their list open. The order counts: the clock and the first
 * opening come before the list is open, and the next three figures need it to stay open. The
 * confirmation comes last, because each opening adds another crafter and its preparation leaves
 * the list.
 */
using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Bench;

/// <summary>What a workshop of sixty busy crafters costs.</summary>
public static class WorkshopFigures
{
    private const int CRAFTERS = 60;
    private const int FRAMES = 3000;
    private const string POTION = "Small Healing Potion";

    [Figures]
    public static void SixtyCrafters(Table table)
    {
        using var game = TestGame.Start();
        using var screen = Screen.AfterLoading(game);
        PlayerData.instance.crafters.Clear();
        for (var i = 0; i < CRAFTERS; i++)
        {
            var crafter = game.AddCrafter("Alchemist", $"Brewer {i}", 20);
            game.Teach(crafter, "Journeyman", "Quick Hands", "Quicker Hands", "Thrifty Bench", "Bench Wisdom");
            game.StartJob(crafter, POTION, 200);
            // Spreads the progress, from 0 for the first crafter to 59 * 7.31 = 431.29 for the
            // last, so that the jobs are not in step.
            crafter.craftPoints = i * 7.31f;
        }

        CraftersList.RefreshCraftersList!(); // as the start of a game does

        void Show()
        {
            game.RunFrame(1 / 60f);
            screen.Paint();
        }

        table.Add($"{CRAFTERS} running crafters: the crafting clock",
            Table.MeanOf(FRAMES, CraftingClock.Tick), "ms a frame");
        table.Add($"{CRAFTERS} running crafters: first opening of their list, painted", Table.Milliseconds(() =>
        {
            CraftersList.DisplayCrafterList!();
            Show();
        }), "ms");
        table.Add($"{CRAFTERS} running crafters: the whole frame with their list open",
            Table.MeanOf(FRAMES, () => game.RunFrame(1 / 60f)), "ms a frame");
        table.Add($"{CRAFTERS} running crafters: the same, painted", Table.MeanOf(FRAMES, Show), "ms a frame");
        table.Time($"{CRAFTERS} running crafters: refreshing the list, painted", () =>
        {
            CraftersList.RefreshCraftersList!();
            Show();
        });

        game.GiveIngredients(POTION, 50);
        table.Time("crafting confirmation: opening, painted", () =>
        {
            ConfirmCrafting.RequestCrafting!(game.AddCrafter("Alchemist"), game.Kind(POTION), _ => { }, null);
            Show();
        }, before: () =>
        {
            // Returning to the main menu and painting it is not timed, so each measured opening
            // starts from there.
            GameManager.instance.SetGameState(GameState.MainMenu);
            Show();
        });
    }
}
