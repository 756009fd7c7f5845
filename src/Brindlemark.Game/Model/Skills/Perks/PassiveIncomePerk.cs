namespace Brindlemark.Game.Model.Skills;

/// <summary>Pays gold at every interval of play.</summary>
public sealed class PassiveIncomePerk : RecurringTimePerk
{
    private const int COINS_SHOWN = 2;

    /// <summary>Gold; at least 1.</summary>
    public int passiveIncomePerExecution;

    public override void OnTimedEventFiring(IPerkLearner owner, PerkAcquiredDetails record)
    {
        if (SecondsSinceFiring(record) <= secondsBetweenExecutions)
            return;
        var amount = TakeExecutions(record) * passiveIncomePerExecution;
        if (amount <= 0)
            return;

        AnnounceAmount(owner, amount, owner.pronouns.possessiveAdjective);
        // With no purse on the screen the gold is paid at once.
        var start = FloatingIconText.currentLastPosition?.WorldCentre ?? default;
        CoinBurstManager.DoCoinBurst(start, GoldCoinReceiver.currentActiveReceiver, COINS_SHOWN, amount);
    }

    public override string DescribeStatus(PerkAcquiredDetails record) =>
        DescribeWait(secondsBetweenExecutions - Math.Max(0, SecondsSinceFiring(record)));
}
