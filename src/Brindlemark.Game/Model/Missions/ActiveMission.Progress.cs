namespace Brindlemark.Game.Model.Missions;

// Progress is a counter of the live game minus what it read when the mission was accepted.
public sealed partial class ActiveMission
{
    /// <summary>What holds for its type.</summary>
    public MissionGoal goal => MissionGoals.Of(missionType);

    public bool isNPCBuyingMission => goal.Customers == NPCTradingOperation.NPCisBuying;
    public bool isNPCSellingMission => goal.Customers == NPCTradingOperation.NPCisSelling;

    public ItemTemplateHistory history => game.GetItemTemplateHistoryByUID(itemTemplateUID);

    public bool isTargetInBags => game.inventory.Exists(slot =>
        slot.quantity > 0 && slot.itemDetails.uniqueItemInstanceId == itemInstanceUID);

    /// <summary>For a missing person it counts up to 0, from minus the searches needed.</summary>
    public int progressCount => int.CreateSaturating(goal.Count(this) - baseline);

    /// <summary>From 0 to 1.</summary>
    public float progressShare => isOffered ? 0 : isComplete ? 1 : Maths.Clamp01(
        missionType == MissionType.MissingPerson
            ? (float)searchRedirectCounter / Math.Max(1, progressCountAtAcceptance)
            : (float)progressCount / Math.Max(1, quantity));

    private static PlayerData game => PlayerData.instance;

    private long baseline => goal.Baseline?.Invoke(this) ?? progressCountAtAcceptance;

    /// <summary>
    /// Completes an accepted mission that has reached its goal; some kinds fall back when it slips away.
    /// </summary>
    public void AssessProgress()
    {
        KeepWithinLastLevel();
        if (isOffered)
            return;
        if (goal.IsOutOfReach)
        {
            Log.Warning($"Unsupported type '{missionType}' detected!");
            return;
        }

        var progress = progressCount;
        if (progress >= (goal.Needed ?? quantity))
            missionStatus = MissionStatus.Complete;
        else if (goal.FallsBack == MissionFallBack.BelowGoal
            || (goal.FallsBack == MissionFallBack.AtNothing && progress == 0))
            missionStatus = MissionStatus.In_Progress;
    }
}
