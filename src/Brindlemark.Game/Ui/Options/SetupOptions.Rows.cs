using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Options;

public sealed partial class SetupOptions
{
    public readonly List<OptionToggle> activeToggles = [];

    public void AddOptionToggleHeading(string title) => transformOptionToggles.Add(
        new Heading
        {
            Name = $"Heading: {title.Trim()}", Text = title.Trim(), Height = title.StartsWith('\n') ? 128 : 104,
        });

    public void AddNewOptionToggle(string preferenceKey, string title, bool defaultValue,
        Action? ToggleOnCallback = null, Action? ToggleOffCallback = null, bool skipInitialCallback = false)
    {
        var isStriped = transformOptionToggles.Children[^1] is not OptionToggle { IsStriped: true };
        var row = transformOptionToggles.Add(new OptionToggle { Name = $"Toggle: {title}", IsStriped = isStriped });
        activeToggles.Add(row);
        row.Setup(preferenceKey, title, defaultValue, ToggleOnCallback, ToggleOffCallback, skipInitialCallback);
    }

    private void AddOptionRows()
    {
        AddOptionToggleHeading("General");
        transformOptionToggles.Add(BuildLanguageRow());
        CombatSystem.LoadOptions();
        AddSwitch(PREFERENCE_DisableTutorials, "Disable Tutorials", false, _ => { });
        AddSwitch(PREFERENCE_DebugCombat, "Show Combat Debugs", false, isOn => CombatSystem.debugCombat = isOn);

        AddOptionToggleHeading("\nGraphics");
        AddSwitch(PREFERENCE_VSYNCOn, "VSync On", true, isOn => Device.Current.IsVSyncOn = isOn);
        AddSwitch(PREFERENCE_ANTI_ALIASING, "AntiAliasing", false, isOn => Device.Current.AntiAliasing = isOn ? 2 : 0);

        AddOptionToggleHeading("\nUX");
        AddSwitch(PREFERENCE_SmoothProgressBars, "Smooth Progress Bars", true, isOn => bSmoothStepProgressBars = isOn);
        AddNewOptionToggle(PREFERENCE_ShowSkillOutlinesIfLearnable, "Outline Learnable Skills", true);
        AddSwitch(PREF_SWING_LOCKS, "Animate Locked Locations", true, isOn => WorldMapLocationView.bShakeLock = isOn);
        AddSwitch(PREFERENCE_ShowItemProvenance, "Show Item Provenance", true, isOn =>
            QuickView.bShowItemProvenance = isOn);

        AddOptionToggleHeading("\nExpedition Stats");
        AddNewOptionToggle(PREFERENCE_ShowPartyMinMaxAverage, "Show Min/Avg/Max values", true);

        AddOptionToggleHeading("\nSound");
        AddSwitch(PREFERENCE_MuteButtonClicks, "Mute Button Clicks", false, isOn =>
            SoundManager.MuteButtonClicks = isOn);
        AddNewOptionToggle(PREFERENCE_MUTE_ADS, "Prefer Mute Ads", false);
        AddNewOptionToggle(PREFERENCE_MUTE_REMINDERS, "Mute Levelup Reminders", true);

        AddOptionToggleHeading("\nCrafting");
        AddNewOptionToggle(PREFERENCE_CraftQualityStartMax, "Ingredients default to Max Quality", true);
        AddNewOptionToggle(PREFERENCE_CraftQuantityStartMax, "Items default to Max Quantity", true);

        AddOptionToggleHeading("\nTrading");
        AddNewOptionToggle(PREFERENCE_SellItemsStartMax, "Sales default to Max Quantity", true);

        AddOptionToggleHeading("\nHeroes List");
        AddSwitch(PREFERENCE_ShowXPProgressUnderHealth, "Show XP Progress under Health", true, RefreshHeroes);
        AddSwitch(PREFERENCE_HERO_BAR_HEALTHCOLOR, "Green Hero Healthbar Color", false, RefreshHeroes);
        AddSwitch(PREFERENCE_HERO_BAR_SHOWTOOLS, "Show Tools in Lists", true, RefreshHeroes);

        AddOptionToggleHeading("\nNotifications");
        AddNotice(PREFERENCE_NotifyWhenLastItemCrafted, "When all crafting complete", false,
            PREFERENCE_NotifyWhenAllComplete);
        AddNotice(PREFERENCE_NotifyWhenLastExpeditionComplete, "When all expeditions complete", false,
            PREFERENCE_NotifyWhenAllComplete);
        AddNotice(PREFERENCE_NotifyWhenAllComplete, "When everything completes", true,
            PREFERENCE_NotifyWhenLastItemCrafted, PREFERENCE_NotifyWhenLastExpeditionComplete);
    }

    private static void RefreshHeroes(bool isOn) => HeroesList.RefreshList?.Invoke(true);

    private void AddSwitch(string key, string title, bool defaultValue, Action<bool> apply) =>
        AddNewOptionToggle(key, title, defaultValue, () => apply(true), () => apply(false));

    private void AddNotice(string key, string title, bool defaultValue, params string[] excludedKeys) =>
        AddNewOptionToggle(key, title, defaultValue, skipInitialCallback: true, ToggleOnCallback: () =>
            Array.ForEach(excludedKeys, other => activeToggles.SetIsOnByPrefKey(other, false)));
}
