/*
 * Declares the player's options as static Preference fields, each pairing a key in Preferences
 * with the value that holds before a choice. Switch, Number and Text pick the two Preferences
 * methods that match the type, so a field states no more than its key and its initial value. A
 * Preference keeps no copy: each read of Value asks the store again, and each assignment is passed
 * on to it. A new choice is therefore seen at the next read, but nothing announces it, so code
 * that holds on to an earlier value must read again.
 */
namespace Brindlemark.Game.Save;

/// <summary>
/// All that the options offer. What holds until the player has chosen stands here alone: the rows show it, and the rest
/// of the game acts by it.
/// </summary>
public static class PlayerOptions
{
    /// <summary>
    /// The key, not the field name, ties an option to what a device has stored. A field can be
    /// renamed without loss, but a changed key leaves the old choice unread and brings the initial
    /// value back.
    /// </summary>
    public static readonly Preference<bool> MuteGame = Switch("MUTE_GAME", false);
    public static readonly Preference<bool> MuteAds = Switch("FORCE_MUTE_ADS", false);

    /// <summary>While it is on, only the first of several unclaimed levels is announced.</summary>
    public static readonly Preference<bool> MuteReminders = Switch("MUTE_LevelUp_REMINDERS", true);

    public static readonly Preference<bool> MuteButtonClicks = Switch("MuteButtonClicks", false);
    public static readonly Preference<bool> CraftQuantityStartMax = Switch("CraftQuantityStartWithMax", true);
    public static readonly Preference<bool> CraftQualityStartMax = Switch("CraftQualityStartWithMax", true);
    public static readonly Preference<bool> NotifyWhenLastItemCrafted = Switch("NotifyWhenLastItemCrafted", false);
    public static readonly Preference<bool> NotifyWhenLastExpeditionComplete =
        Switch("NotifyWhenLastExpeditionComplete", false);
    public static readonly Preference<bool> NotifyWhenAllComplete = Switch("NotifyWhenEverythingComplete", true);
    public static readonly Preference<bool> SellItemsStartMax = Switch("SellItemsStartWithMax", true);
    public static readonly Preference<bool> SmoothProgressBars = Switch("SmoothProgressBars", true);
    public static readonly Preference<bool> VSyncOn = Switch("VSyncOn", true);
    public static readonly Preference<bool> AntiAliasing = Switch("AntiAliasing", false);
    public static readonly Preference<bool> AtmosphericEffects = Switch("AtmosphericEffectsOn", false);
    public static readonly Preference<bool> DisableTutorials = Switch("DisableTutorials", false);
    public static readonly Preference<bool> DebugCombat = Switch("DebugCombat", false);
    public static readonly Preference<bool> ShowPartyMinMaxAverage = Switch("ShowPartyMinMaxAverage", true);
    public static readonly Preference<bool> ShowItemProvenance = Switch("ShowItemProvenance", true);
    public static readonly Preference<bool> ShowSkillOutlinesIfLearnable = Switch("ShowSkillOutlineIfLearnable", true);
    public static readonly Preference<bool> ShowXPProgressUnderHealth = Switch("ShowXPProgressUnderHealth", true);
    public static readonly Preference<bool> ShowHealthInColour = Switch("ShowHPBarInHealthColor", false);
    public static readonly Preference<bool> ShowHeroTools = Switch("ShowHeroToolsInList", true);
    /// <summary>
    /// The stored bool is true for the male keeper, which the key alone does not tell.
    /// </summary>
    public static readonly Preference<bool> ShopKeeperIsMale = Switch("ShopKeeperGender", true);
    /// <summary>
    /// Neither colour texts nor numbers are checked here, so a reader gets whatever was stored.
    /// </summary>
    public static readonly Preference<string> FemaleShopKeeperHair = Text("FemaleShopKeeperHair", "#8E1B7B");
    public static readonly Preference<int> FemaleShopKeeperEyes = Number("FemaleShopKeeperEyes", 0);
    public static readonly Preference<string> FemaleShopKeeperOutfit = Text("FemaleShopKeeperOutfit", "#43AF58");
    public static readonly Preference<string> FemaleShopKeeperSkinTone = Text("FemaleShopKeeperSkinTone", "#F2AA7B");
    public static readonly Preference<int> MaleShopKeeperSkin = Number("MaleShopKeeperSkin", 0);
    public static readonly Preference<bool> SwingLocks = Switch("SWING_LOCKS", true);

    /// <summary>
    /// With nothing stored, MuteReminders.Value calls Preferences.GetBool with its key and true,
    /// and so yields true.
    /// </summary>
    private static Preference<bool> Switch(string key, bool isOn) =>
        new(key, isOn, Preferences.GetBool, Preferences.SetBool);

    private static Preference<int> Number(string key, int initial) =>
        new(key, initial, Preferences.GetInt, Preferences.SetInt);

    private static Preference<string> Text(string key, string initial) =>
        new(key, initial, Preferences.GetString, Preferences.SetString);
}
