namespace Brindlemark.Game.Model.Skills;

/// <summary>Turns idle time into a share of the experience that the next level needs.</summary>
public sealed class IdleTimeResearcherPerk : IdleTimePerk
{
    /// <summary>Percent of the experience between the holder's level and the next.</summary>
    public int percentageXPRequiredGain;

    /// <summary>The least that it gives.</summary>
    public int minXPToCredit;

    /// <summary>0 is no limit.</summary>
    public long maxXPToGain;

    public override void OnTimedEventFiring(IPerkLearner owner, PerkAcquiredDetails record)
    {
        record.lastFiredEpochTime = now;
        base.OnTimedEventFiring(owner, record);

        var (crafter, hero) = (owner as CrafterData, owner as HeroData);
        var amount = ExperienceFor(crafter?.neededExperienceGainNextLevel ?? hero?.neededExperienceGainNextLevel ?? 0);
        if (amount <= 0)
            return;
        AnnounceAmount(owner, amount, owner.pronouns.possessivePronoun);
        crafter?.IncrementExperience(amount);
        hero?.IncrementExperience(amount, false);
    }

    /// <summary>What one firing gives an owner whose level spans so much experience.</summary>
    public long ExperienceFor(long levelSpan)
    {
        var amount = (long)(percentageXPRequiredGain / 100f * levelSpan);
        if (percentageXPRequiredGain >= 1)
            amount = Math.Max(amount, minXPToCredit);
        return maxXPToGain >= 1 ? Math.Min(amount, maxXPToGain) : amount;
    }

    public override string DescribeStatus(PerkAcquiredDetails record)
    {
        var owner = record.owner;
        owner?.CheckIdleStatus();
        var idleSeconds = (owner?.accumulatedIdleTime ?? 0) - record.lastFiredAccumulatedIdleTime;
        var percent = 100 * Maths.InverseLerp(0, idleTimeThreshold, idleSeconds);
        return lastExecutedDescription.Replace("%progressPercent%", $"{percent:0}");
    }
}
