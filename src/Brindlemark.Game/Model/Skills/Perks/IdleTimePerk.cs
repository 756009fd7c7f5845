/*
 * Times firings by the owner's running total of idle seconds: learning the perk marks that total,
 * evaluation compares against the mark, and firing moves it up.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>A perk that fires by the time its owner has spent doing nothing.</summary>
public class IdleTimePerk : RecurringTimePerk
{
    /// <summary>Idle seconds between two firings; above 0.</summary>
    public int idleTimeThreshold;

    public override void OnPerkLearned(IPerkLearner perkLearner, PerkAcquiredDetails perkAcquiredDetails)
    {
        base.OnPerkLearned(perkLearner, perkAcquiredDetails);
        perkAcquiredDetails.lastFiredAccumulatedIdleTime = perkLearner.accumulatedIdleTime;
    }

    public override bool EvaluateRecuringTimePerk(IPerkLearner owner, PerkAcquiredDetails record)
    {
        if (idleTimeThreshold <= 0)
            Log.Error($"IdleTimePerk(EvaluateRecuringTimePerk): Invalid configuration for IdleTimePerk '{name}'");
        // Zero means no mark yet, as in a cloned record, so counting starts from the present
        // total.
        if (record.lastFiredAccumulatedIdleTime <= 0)
        {
            record.lastFiredAccumulatedIdleTime = owner.accumulatedIdleTime;
            return false;
        }
        // With a mark of 100 and a threshold of 60, a total of 160 still waits and 161 fires.
        if (record.lastFiredAccumulatedIdleTime + idleTimeThreshold >= owner.accumulatedIdleTime)
            return false;
        OnTimedEventFiring(owner, record);
        return true;
    }

    /// <summary>
    /// An override must call this, or the perk stays due; idle time beyond the threshold is not
    /// carried over.
    /// </summary>
    public override void OnTimedEventFiring(IPerkLearner owner, PerkAcquiredDetails record) =>
        record.lastFiredAccumulatedIdleTime = owner.accumulatedIdleTime;
}
