using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Services;

/// <summary>The places in the game where a video can be watched, and what they have in common.</summary>
public static class AdPlacements
{
    public const string RUSH_CRAFTING = "RushCrafting";
    public const string RUSH_EXPEDITION = "RushExpedition";
    public const string BOOST_GOLD = "BoostCraftingGoldValue";
    public const string BOOST_XP = "BoostExpeditionXP";
    public const string REVIVE_HERO = "ReviveHero";

    /// <summary>Ends the id of a placement's silent twin, which gives the same reward.</summary>
    public const string MUTED = "Muted";

    private const int BOOST_AMOUNT = 10;
    private const int BOOST_SECONDS = 1800;

    public static bool WantsSilence => MuteToggle.IsMuted || PlayerOptions.MuteAds.Value;

    public static string Plain(string placementId) =>
        placementId.EndsWith(MUTED, StringComparison.Ordinal) ? placementId[..^MUTED.Length] : placementId;

    /// <summary>Why no video is offered to end a job or a trip.</summary>
    public static Refusal? RushRefusal(string placementId) =>
        Network.IsReachable && AdManager.instance.CheckIsPlacementAvailable(placementId)
            ? null
            : new($"Hasten not available\n{AdManager.instance.Find(placementId, true)?.failMessage}".TrimEnd());

    /// <summary>The uid of the boost that a placement starts, if it starts one.</summary>
    private static string? BoostOf(string placementId) => Plain(placementId) switch
    {
        BOOST_GOLD => GlobalBoost.GOLD_BOOST_UID,
        BOOST_XP => GlobalBoost.XP_BOOST_UID,
        _ => null,
    };

    /// <summary>Grants a placement's own reward. The two rushes have none: the dialog that offered them pays.</summary>
    public static void Reward(string placementId)
    {
        if (BoostOf(placementId) is { } boost)
        {
            PlayerData.instance?.StartBoost(boost, BOOST_AMOUNT, BOOST_SECONDS);
            NoteReward();
        }
        else if (Plain(placementId) == REVIVE_HERO)
        {
            DialogReviveHero.RequestAdCompletedCallback?.Invoke(REVIVE_HERO);
        }
    }

    /// <summary>
    /// For whoever gives a reward. A show may earn nothing: what it was to hasten has ended by itself meanwhile.
    /// </summary>
    public static void NoteReward() => AdManager.instance.service.NoteReward();

    public static void ReportSkipped()
    {
        FloatingIconText.ShowFloatingIconText(
            FloatingIconText.ABANDONED_SPRITE, "Ad skipped.\nReward not received!", true, false);
        SoundManager.instance.DoAbandonedAd();
    }
}
