namespace Brindlemark.Game.Ui.Options;

// The keys of the interface's preferences. What an unset switch counts as stands with its row.
public sealed partial class SetupOptions
{
    public const string PREFERENCE_MUTE_GAME = "MUTE_GAME";
    public const string PREFERENCE_MUTE_ADS = "FORCE_MUTE_ADS";
    public const string PREFERENCE_MUTE_REMINDERS = "MUTE_LevelUp_REMINDERS";
    public const string PREFERENCE_MuteButtonClicks = "MuteButtonClicks";
    public const string PREFERENCE_CraftQuantityStartMax = "CraftQuantityStartWithMax";
    public const string PREFERENCE_CraftQualityStartMax = "CraftQualityStartWithMax";
    public const string PREFERENCE_NotifyWhenLastItemCrafted = "NotifyWhenLastItemCrafted";
    public const string PREFERENCE_NotifyWhenLastExpeditionComplete = "NotifyWhenLastExpeditionComplete";
    public const string PREFERENCE_NotifyWhenAllComplete = "NotifyWhenEverythingComplete";
    public const string PREFERENCE_SellItemsStartMax = "SellItemsStartWithMax";
    public const string PREFERENCE_SmoothProgressBars = "SmoothProgressBars";
    public const string PREFERENCE_VSYNCOn = "VSyncOn";
    public const string PREFERENCE_ANTI_ALIASING = "AntiAliasing";
    public const string PREFERENCE_AtmosphericEffects = "AtmosphericEffectsOn";
    public const string PREFERENCE_DisableTutorials = "DisableTutorials";
    public const string PREFERENCE_DebugCombat = "DebugCombat";
    public const string PREFERENCE_ShowPartyMinMaxAverage = "ShowPartyMinMaxAverage";
    public const string PREFERENCE_ShowItemProvenance = "ShowItemProvenance";
    public const string PREFERENCE_ShowSkillOutlinesIfLearnable = "ShowSkillOutlineIfLearnable";
    public const string PREFERENCE_ShowXPProgressUnderHealth = "ShowXPProgressUnderHealth";
    public const string PREFERENCE_HERO_BAR_HEALTHCOLOR = "ShowHPBarInHealthColor";
    public const string PREFERENCE_HERO_BAR_SHOWTOOLS = "ShowHeroToolsInList";
    public const string PREFERENCE_ShopKeeperGender = "ShopKeeperGender";
    public const string PREFERENCE_FemaleShopKeeperHair = "FemaleShopKeeperHair";
    public const string PREFERENCE_FemaleShopKeeperEyes = "FemaleShopKeeperEyes";
    public const string PREFERENCE_FemaleShopKeeperOutfit = "FemaleShopKeeperOutfit";
    public const string PREFERENCE_FemaleShopKeeperSkinTone = "FemaleShopKeeperSkinTone";
    public const string PREFERENCE_MaleShopKeeperSkin = "MaleShopKeeperSkin";
    public const string PREF_SWING_LOCKS = "SWING_LOCKS";
}
