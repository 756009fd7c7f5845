namespace Brindlemark.Game.Ui.Crafters;

public sealed partial class Crafter
{
    public const string WATCH_VIDEO_DESCRIPTION = "Watch a Video Ad to Complete Crafting?";

    /// <summary>Finishes the job of the crafter with this id and celebrates; with false, all jobs, silently.</summary>
    public static Action<string, bool>? RequestHasten;

    /// <summary>One rush finishes every running job.</summary>
    public static bool cascadeCraftingRushes;

    private bool isOfferingRush;

    public void RequestHastenCrafting()
    {
        if (AdPlacements.RushRefusal(AdPlacements.RUSH_CRAFTING) is { } refusal)
        {
            FloatingTextManager.RequestShowText?.Invoke(refusal.Text, null, true, false, 3);
            return;
        }
        if (TutorialManager.tutorialIsInProgress || !AdManager.IsReady)
            return;

        var cancel = DialogButtonSpecification.Cancel();
        var watch = new DialogButtonSpecification
        {
            caption = "Watch", buttonColor = DialogBox.BUTTON_COLOR_PURPLE, isForwardNavigation = true,
            adPlacementId = AdPlacements.RUSH_CRAFTING,
            buttonCallback = () =>
            {
                DialogBox.RequestCloseDialog?.Invoke();
                RequestHasten?.Invoke(crafterData.crafterId, true);
            },
        };
        isOfferingRush = true;
        DialogBox.RequestShowDialog?.Invoke("Hasten Crafting", WATCH_VIDEO_DESCRIPTION, DialogBox.HOURGLASS_SPRITE,
            cancel, null, watch, () => isOfferingRush = false);
    }

    /// <summary>
    /// Answers <see cref="RequestHasten"/>. A job that ended while the video played is left as it is.
    /// </summary>
    public static void HastenCraftingCallback(string crafterId, bool showCelebrator)
    {
        var game = PlayerData.instance;
        if (showCelebrator)
        {
            if (game.GetCrafterById(crafterId) is not { isCrafting: true, isCraftingComplete: false } crafter)
                return;
            TextCelebrator.RequestCelebrator?.Invoke($"{crafter.craftingVerb} Complete!");
            SoundManager.instance.DoRewardedAdBoost();
            crafter.Hasten();
            AdPlacements.NoteReward();
        }
        if (!showCelebrator || cascadeCraftingRushes)
            game.crafters.ForEach(crafter => crafter.Hasten());
        GameManager.instance.CheckMainMenuOverlays();
    }

    /// <summary>Nobody should sit through a video for a job that has ended by itself.</summary>
    private void WithdrawRushOffer()
    {
        if (isOfferingRush && DialogBox.currentContentAdId == AdPlacements.RUSH_CRAFTING)
            DialogBox.RequestCloseDialog?.Invoke();
    }
}
