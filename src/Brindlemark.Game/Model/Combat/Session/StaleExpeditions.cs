namespace Brindlemark.Game.Model.Combat;

/// <summary>Unfinished fights that were saved by another build, or against monsters that are gone.</summary>
internal static class StaleExpeditions
{
    /// <summary>Brings their parties home as they set out and pays the fare back; nobody has won or lost.</summary>
    public static void CallOff(PlayerData game)
    {
        for (var index = game.activeExpeditions.Count - 1; index >= 0; index--)
        {
            var trip = game.activeExpeditions[index];
            if (trip is not { isClaimed: false, hasReturned: false, combatSession: { isCombatFinalized: false } fight })
                continue;

            var errors = string.Join(
                "\n  ", fight.MOBInstances.Select(monster => monster.Validate()).Where(error => error != ""));
            if (errors != "")
                Log.Error($"Error validating expedition #{index}\n  {errors}");
            if (errors != "" || trip.isOutDated)
                Terminate(game, trip, fight, errors != "" ? "INVALID" : "OUTDATED In-Progress");
        }
    }

    private static void Terminate(PlayerData game, ExpeditionData trip, CombatSession fight, string reason)
    {
        CombatTrace.Write($"<b><color=green>{reason} EXPEDITION - TERMINATING! ID={trip.expeditionId} "
            + $"Location:'{trip.worldLocation}'</color></b>");
        fight.CallOff();
        game.gold += trip.worldLocation?.questCost ?? 0;
        trip.CompleteExpedition(isCancelling: true);
        trip.worldLocation?.DestroyParty();
        trip.ReturnToTown();
        game.activeExpeditions.Remove(trip);
    }
}
