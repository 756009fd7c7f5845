/*
 * Fills the mission window from activeMission. Refresh writes the header, text and progress, has
 * ShowReward and ShowParticipants fill their lists, and sets the buttons by the mission's state.
 * Each run sets the parts again, so one window can serve one mission after another. BuildTree must
 * have made the parts before.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Missions;

public sealed partial class MissionDetailsView
{
    /// <summary>A customer gains between these shares of a level at a time, however large the reward is.</summary>
    private static string CustomersShare => $"{100 * NPCTrading.tradingLowerExperienceLimit:0} to "
        + $"{100 * NPCTrading.tradingUpperExperienceLimit:0}% of a level";

    /// <summary>Says who gets how much, where the reward's own words leave it out.</summary>
    private static string ReceiversAside(MissionReward reward) => reward.rewardScope switch
    {
        RewardScope.AmongAllHeroes => "split among all Heroes",
        RewardScope.AllNPCs => $"{CustomersShare} each",
        RewardScope.AmongAllNPCs => $"customers: {CustomersShare}",
        RewardScope.AllParticipatingNPCs or RewardScope.AmongAllParticipatingNPCs => $"buyers: {CustomersShare}",
        _ => "",
    };

    private static void ShowSample(RewardItemQuantity goods)
    {
        if (goods.sampleItem is { } sample)
            QuickView.instance.Show(sample);
    }

    private void Refresh()
    {
        var mission = activeMission;
        header.Show(mission.missionSprite, mission.missionName, $"Level {mission.missionLevel}", "", "");
        textQuestBody.Text = mission.description;

        progress.IsActive = !mission.isOffered;
        textProgress.Text = MissionStatusText.Of(mission);
        (progressBar.Share, progressBar.Colour) = (mission.progressShare, mission.isComplete ? Tone.Leaf : null);

        // A mission without a reward gets an empty one, so that ShowReward still clears the lines
        // of the mission before.
        ShowReward(mission.reward ?? new());
        ShowParticipants(mission.presentActors);

        // The captions only tell offered from not offered. It is the visibility that keeps Claim
        // from a mission under way and Abandon from a complete one.
        acceptButton.IsActive = !mission.isUnderWay;
        acceptButton.Caption = mission.isOffered ? BUTTON_ACTION_ACCEPT : BUTTON_ACTION_CLAIM;
        rejectButton.IsActive = !mission.isComplete;
        rejectButton.Caption = mission.isOffered ? BUTTON_ACTION_DECLINE : BUTTON_ACTION_ABANDON;
        textPenalty.IsActive = mission.isUnderWay;
        // Without a loss the text is empty but stays active, so it still holds its room in the
        // row.
        textPenalty.Text = mission.reputationLoss > 0 ? $"Giving up costs {mission.reputationLoss} reputation." : "";
    }

    private void ShowReward(MissionReward reward)
    {
        // The count is shared with both local functions: it numbers the lines and decides on the
        // heading. With 50 gold, one item and no other sums, the lines are 0 and 1 and the heading
        // shows.
        var (theme, count) = (GUITheme.instance, 0);
        rewardLines.HideAll();
        // Gold is tested by amount because its text is never empty; the other sums drop out in
        // AddSum when their description is.
        if (reward.rewardGold > 0)
            AddSum(MissionReward.goldSprite, $"{BrindlemarkUtils.AmountToLocalFormat(reward.rewardGold)} gold");
        AddSum(MissionReward.experienceSprite, reward.rewardDescriptionXP, ReceiversAside(reward));
        AddSum(theme.rewardPrestige, reward.rewardDescriptionPrestige, ReceiversAside(reward));
        AddSum(theme.rewardReputation, reward.rewardDescriptionReputation);
        reward.rewardItems.ForEach(AddGoods);
        rewardsHeading.IsActive = count > 0;

        void AddSum(Sprite? picture, string text, string aside = "")
        {
            if (text.Length > 0)
                rewardLines.Take().SetupReward(count++, picture, text, aside, DoQuickView);
        }

        void AddGoods(RewardItemQuantity goods)
        {
            // Goods without a template are passed over before the count moves, so the numbers have
            // no gap.
            if (goods.itemTemplate is not { } kind)
                return;
            rewardLines.Take().SetupReward(
                count++, kind.displaySprite, $"{goods.quantity} x {kind.NameFor(goods.quantity)}",
                QualitySystem.GetQuality(goods.quality).QualityDisplay(goods.quality), () => ShowSample(goods),
                QualitySystem.GetBandIndex(goods.quality));
        }
    }

    private void ShowParticipants(List<MissionActorDetails> actors)
    {
        // Other kinds of actor are left out. The lines below depend on it: an actor without a hero
        // must have crafterData, or reading the name fails.
        var staff = actors.FindAll(actor => actor.actorType is ActorType.Hero or ActorType.Crafter);
        textParticipants.IsActive = staff.Count > 0;
        textParticipants.Text = activeMission.isOffered ? "Who knows how:" : "Who helped:";
        participantLines.Show(staff, (line, actor) => line.Setup(
            -1, Markup.Literal(actor.hero?.heroName ?? actor.crafterData!.crafterName),
            actor.hero?.sprite ?? actor.crafterData?.sprite, _ => SoundManager.instance.DoInvalidActionBeep()));
    }
}
