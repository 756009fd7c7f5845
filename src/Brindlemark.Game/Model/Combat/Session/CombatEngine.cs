namespace Brindlemark.Game.Model.Combat;

/// <summary>
/// Computes the fights of the running expeditions. It visits them in turn, one a frame, but stays with one whose fight
/// is not over yet: a round a frame.
/// </summary>
internal sealed class CombatEngine
{
    private PlayerData? game;
    private int cursor = -1;
    private ExpeditionData? held;

    // A fight has draws of its own, so that a lost one goes the same way when it is tried again, and nothing else does.
    private Generator draws = new(0);

    /// <summary>The work of one frame.</summary>
    public void Step()
    {
        if (game != PlayerData.instance)
        {
            TakeOver(PlayerData.instance);
            return;
        }

        if (game is null)
            return;
        if (held is null || !game.activeExpeditions.Contains(held))
            held = Next(game);

        if (held is { hasBegun: true, hasReturned: false }
            and { combatSession: { isCombatInitialized: true, isCombatFinalized: false } fight })
        {
            Fight(held, fight);
            return;
        }

        var visited = held;
        held = null;
        if (visited is { hasBegun: true, hasReturned: false, isTimeComplete: true, notifiedTimeComplete: false })
            visited.NotifyTimeComplete();
    }

    private static void ForgetLostSessions(PlayerData? game) => CombatSession.sessionsInProgress.RemoveAll(id =>
        game?.activeExpeditions.Exists(trip => trip.combatSession?.uniqueCombatSessionId == id) != true);

    // Every game that becomes the live one may have been saved by another build, whose fights cannot go on.
    private void TakeOver(PlayerData? live)
    {
        (game, cursor, held) = (live, -1, null);
        ForgetLostSessions(live);
        if (live is null)
            return;

        StaleExpeditions.CallOff(live);
        live.activeExpeditions.ForEach(trip => trip.combatSession?.SetupSidesAndDictionary());
    }

    private ExpeditionData? Next(PlayerData live)
    {
        if (++cursor >= live.activeExpeditions.Count)
        {
            cursor = -1;
            if (CombatSession.SessionsInProgress > 0)
                ForgetLostSessions(live);
            return null;
        }

        var trip = live.activeExpeditions[cursor];
        if (trip.hasReturned)
        {
            CombatTrace.Write(
                $"<b><color=red>GameManager(CombatEngine): Removing RETURNED Expedition '{trip.expeditionId}'");
            live.activeExpeditions.RemoveAt(cursor--);
            return null;
        }

        if (trip.combatSession is { isCombatFinalized: false })
            draws = new(live.GetWorldLocationVictoryCount(trip.worldLocationUID));
        return trip;
    }

    private void Fight(ExpeditionData trip, CombatSession fight)
    {
        CombatTrace.Write($"GameManager(CombatEngine): Executing round #{fight.roundCounter} for quest #{cursor} "
            + $"with ID={trip.expeditionId}");
        var shared = Chance.Exchange(draws);
        try
        {
            fight.ExecuteRound();
        }
        catch (Exception failure)
        {
            Log.Fault($"GameManager(CombatEngine): {fight.uniqueCombatSessionId}", failure);
            fight.Forfeit();
        }
        finally
        {
            draws = Chance.Exchange(shared);
        }

        CombatTrace.Write(
            $"Hero liveCount={fight.heroSide.liveMemberCount}, MOB liveCount={fight.MOBSide.liveMemberCount}");
    }
}
