namespace Brindlemark.Game.Model.Skills;

/// <summary>A perk that fires when the perk scan finds that its interval has passed.</summary>
public partial class RecurringTimePerk : Perk
{
    /// <summary>Whether intervals that passed without a firing are paid together.</summary>
    public bool multiplyMissedExecutions;

    /// <summary>Seconds of play.</summary>
    public int secondsBetweenExecutions;

    /// <summary>
    /// Told when it fires. May hold %target%, %targetSubject%, %targetObject% and %targetPossessive%, and %amount% or,
    /// for a gift, %itemname%.
    /// </summary>
    public string recurringTimePerkFiredMessage = "";

    protected static int now => BrindlemarkUtils.currentTimeInSeconds;

    public override bool EvaluateRecuringTimePerk(IPerkLearner owner, PerkAcquiredDetails record)
    {
        if (SecondsSinceFiring(record) < secondsBetweenExecutions)
            return false;
        OnTimedEventFiring(owner, record);
        return true;
    }

    /// <summary>Only stamps the time, so that the scan does not find the perk due for ever.</summary>
    public override void OnTimedEventFiring(IPerkLearner owner, PerkAcquiredDetails record) =>
        record.lastFiredEpochTime = now;

    /// <summary>The text of the status row. A firing time that cannot be right is repaired first.</summary>
    public virtual string DescribeStatus(PerkAcquiredDetails record)
    {
        var earliest = multiplyMissedExecutions ? int.MinValue : now - Math.Max(0, secondsBetweenExecutions);
        record.lastFiredEpochTime = Math.Clamp(record.lastFiredEpochTime, earliest, now);
        return DescribeWait(secondsBetweenExecutions - SecondsSinceFiring(record));
    }

    protected string DescribeWait(int seconds) =>
        nextExecutionDescription.Replace("%timeUntilNext%", BrindlemarkUtils.SecondsToTimeString(seconds, false));

    protected static int SecondsSinceFiring(PerkAcquiredDetails record) =>
        int.CreateSaturating((long)now - record.lastFiredEpochTime);

    /// <summary>Counts the intervals to pay for and starts the next one.</summary>
    protected int TakeExecutions(PerkAcquiredDetails record)
    {
        var count = SecondsSinceFiring(record) / Math.Max(1, secondsBetweenExecutions);
        record.lastFiredEpochTime = now;
        return multiplyMissedExecutions ? count : Math.Min(count, 1);
    }

    protected void AnnounceAmount(IPerkLearner owner, long amount, string possessive)
    {
        var message = recurringTimePerkFiredMessage
            .Replace("%amount%", amount.ToString())
            .Replace("%targetSubject%", owner.pronouns.subjectPronoun)
            .Replace("%targetObject%", owner.pronouns.objectPronoun)
            .Replace("%targetPossessive%", possessive);
        Announce(message, owner, true);
    }
}
