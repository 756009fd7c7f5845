namespace Brindlemark.Game.Tests;

/// <summary>A fight in its first round against monsters that only stand there, with moves made by hand.</summary>
internal sealed class Sparring
{
    public const int STURDY = 5000;

    /// <param name="game">The running game.</param>
    /// <param name="rows">How many monsters stand in each row.</param>
    /// <param name="party">By places: the first three are the front row.</param>
    public Sparring(TestGame game, int[] rows, params HeroData?[] party)
    {
        Monsters = game.MakeMonsters([.. rows.Select(count => (game.Monster("Barn Nibbler"), count))]);
        foreach (var monster in Monsters)
            (monster.maxHealth, monster.currentHealth) = (STURDY, STURDY);
        Fight = game.StartFight(Monsters, party);
        Fight.roundCounter = 1;
    }

    public CombatSession Fight { get; }

    public List<MOBInstance> Monsters { get; }

    public CombatantOrderedParticipant Seat(IGameUnit unit) => Fight.GetCombatantById(unit.uniqueId)!;

    public bool Can(HeroData hero, HeroAction move, IGameUnit target) =>
        move.AreActionConditionsMet(hero, Fight, Seat(target), null);

    public void Do(HeroData hero, HeroAction move, IGameUnit target) =>
        move.ExecuteAction(hero, Fight, Seat(target), null);

    /// <summary>The hero's next turn by the plan.</summary>
    /// <returns>The name of the move that was made.</returns>
    public string? Turn(HeroData hero)
    {
        CombatSystem.DoHeroturn(Fight, Fight.roundCounter, hero);
        var made = hero.currentHeroAction?.name;
        hero.EndOfCombatRound(Fight);
        Fight.roundCounter++;
        return made;
    }
}
