using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.App;

public partial class GameManager
{
    /// <summary>Long enough that the floating texts of two firings never pile up.</summary>
    private const float SECONDS_BETWEEN_PERK_PASSES = 5;

    private bool isPerkFiringInView =>
        PlayerData.instance is not null && gameState == GameState.MainMenu
        && !SystemAnnouncement.isShowing && !QuickView.isShowing;

    /// <summary>Asks one held perk per frame whether it fires, pass after pass, until a pass finds none due.</summary>
    public IEnumerable<Wait> CheckPerks()
    {
        if (isCheckingPerks)
            yield break;
        isCheckingPerks = true;
        PlayerData.instance?.heroes.ForEach(hero => hero.CheckIdleStatus());
        PlayerData.instance?.crafters.ForEach(crafter => crafter.CheckIdleStatus());

        while (isCheckingPerks)
        {
            yield return Wait.Seconds(SECONDS_BETWEEN_PERK_PASSES);
            if (!isPerkFiringInView)
                continue;

            var game = PlayerData.instance!;
            var isPassCutShort = false;
            foreach (var (owner, record) in HeldPerks(game))
            {
                isPassCutShort = PlayerData.instance != game
                    || record.perk?.EvaluateRecuringTimePerk(owner, record) == true;
                if (isPassCutShort)
                    break;
                yield return Wait.EndOfFrame;
            }
            isCheckingPerks = isPassCutShort;
        }
        lastPerkCheckSeconds = Clock.RealTime + tunables.perkCheckIntervalSeconds;
    }

    /// <summary>Walks by position, since the lists may change between two frames of a pass.</summary>
    private static IEnumerable<(IPerkLearner, PerkAcquiredDetails)> HeldPerks(PlayerData game)
    {
        for (var h = 0; h < game.heroes.Count; h++)
        {
            for (var i = 0; game.heroes.ElementAtOrDefault(h) is { currentHealth: > 0 } hero
                && i < hero.heroPerks.Count; i++)
                yield return (hero, hero.heroPerks[i]);
        }
        for (var c = 0; c < game.crafters.Count; c++)
        {
            for (var i = 0; game.crafters.ElementAtOrDefault(c) is { } crafter && i < crafter.perks.Count; i++)
                yield return (crafter, crafter.perks[i]);
        }
    }
}
