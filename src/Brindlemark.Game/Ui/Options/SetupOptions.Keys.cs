namespace Brindlemark.Game.Ui.Options;

// The keys under which the first options are stored; a new one needs none here. The options are PlayerOptions.
public sealed partial class SetupOptions
{
    public static readonly string PREFERENCE_MUTE_GAME = PlayerOptions.MuteGame.Key;
    public static readonly string PREFERENCE_MUTE_ADS = PlayerOptions.MuteAds.Key;
    public static readonly string PREFERENCE_MUTE_REMINDERS = PlayerOptions.MuteReminders.Key;
    public static readonly string PREFERENCE_MuteButtonClicks = PlayerOptions.MuteButtonClicks.Key;
    public static readonly string PREFERENCE_CraftQuantityStartMax = PlayerOptions.CraftQuantityStartMax.Key;
    public static readonly string PREFERENCE_CraftQualityStartMax = PlayerOptions.CraftQualityStartMax.Key;
    public static readonly string PREFERENCE_NotifyWhenLastItemCrafted = PlayerOptions.NotifyWhenLastItemCrafted.Key;
    public static readonly string PREFERENCE_NotifyWhenLastExpeditionComplete =
        PlayerOptions.NotifyWhenLastExpeditionComplete.Key;
    public static readonly string PREFERENCE_NotifyWhenAllComplete = PlayerOptions.NotifyWhenAllComplete.Key;
    public static readonly string PREFERENCE_SellItemsStartMax = PlayerOptions.SellItemsStartMax.Key;
    public static readonly string PREFERENCE_SmoothProgressBars = PlayerOptions.SmoothProgressBars.Key;
    public static readonly string PREFERENCE_VSYNCOn = PlayerOptions.VSyncOn.Key;
    public static readonly string PREFERENCE_ANTI_ALIASING = PlayerOptions.AntiAliasing.Key;
    public static readonly string PREFERENCE_AtmosphericEffects = PlayerOptions.AtmosphericEffects.Key;
    public static readonly string PREFERENCE_DisableTutorials = PlayerOptions.DisableTutorials.Key;
    public static readonly string PREFERENCE_DebugCombat = PlayerOptions.DebugCombat.Key;
    public static readonly string PREFERENCE_ShowPartyMinMaxAverage = PlayerOptions.ShowPartyMinMaxAverage.Key;
    public static readonly string PREFERENCE_ShowItemProvenance = PlayerOptions.ShowItemProvenance.Key;
    public static readonly string PREFERENCE_ShowSkillOutlinesIfLearnable =
        PlayerOptions.ShowSkillOutlinesIfLearnable.Key;
    public static readonly string PREFERENCE_ShowXPProgressUnderHealth = PlayerOptions.ShowXPProgressUnderHealth.Key;
    public static readonly string PREFERENCE_HERO_BAR_HEALTHCOLOR = PlayerOptions.ShowHealthInColour.Key;
    public static readonly string PREFERENCE_HERO_BAR_SHOWTOOLS = PlayerOptions.ShowHeroTools.Key;
    public static readonly string PREFERENCE_ShopKeeperGender = PlayerOptions.ShopKeeperIsMale.Key;
    public static readonly string PREFERENCE_FemaleShopKeeperHair = PlayerOptions.FemaleShopKeeperHair.Key;
    public static readonly string PREFERENCE_FemaleShopKeeperEyes = PlayerOptions.FemaleShopKeeperEyes.Key;
    public static readonly string PREFERENCE_FemaleShopKeeperOutfit = PlayerOptions.FemaleShopKeeperOutfit.Key;
    public static readonly string PREFERENCE_FemaleShopKeeperSkinTone = PlayerOptions.FemaleShopKeeperSkinTone.Key;
    public static readonly string PREFERENCE_MaleShopKeeperSkin = PlayerOptions.MaleShopKeeperSkin.Key;
    public static readonly string PREF_SWING_LOCKS = PlayerOptions.SwingLocks.Key;
}
