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
        AddSwitch(PlayerOptions.DisableTutorials, "Disable Tutorials");
        AddSwitch(PlayerOptions.DebugCombat, "Show Combat Debugs", isOn => CombatSystem.debugCombat = isOn);

        AddOptionToggleHeading("\nGraphics");
        AddSwitch(PlayerOptions.VSyncOn, "VSync On", isOn => Device.Current.IsVSyncOn = isOn);
        AddSwitch(PlayerOptions.AntiAliasing, "AntiAliasing", isOn => Device.Current.AntiAliasing = isOn ? 2 : 0);

        AddOptionToggleHeading("\nUX");
        AddSwitch(PlayerOptions.SmoothProgressBars, "Smooth Progress Bars", isOn => bSmoothStepProgressBars = isOn);
        AddSwitch(PlayerOptions.ShowSkillOutlinesIfLearnable, "Outline Learnable Skills");
        AddSwitch(PlayerOptions.SwingLocks, "Animate Locked Locations", isOn => WorldMapLocationView.bShakeLock = isOn);
        AddSwitch(PlayerOptions.ShowItemProvenance, "Show Item Provenance", isOn =>
            QuickView.bShowItemProvenance = isOn);

        AddOptionToggleHeading("\nExpedition Stats");
        AddSwitch(PlayerOptions.ShowPartyMinMaxAverage, "Show Min/Avg/Max values");

        AddOptionToggleHeading("\nSound");
        AddSwitch(PlayerOptions.MuteButtonClicks, "Mute Button Clicks", isOn =>
            SoundManager.MuteButtonClicks = isOn);
        AddSwitch(PlayerOptions.MuteAds, "Prefer Mute Ads");
        AddSwitch(PlayerOptions.MuteReminders, "Mute Levelup Reminders");

        AddOptionToggleHeading("\nCrafting");
        AddSwitch(PlayerOptions.CraftQualityStartMax, "Ingredients default to Max Quality");
        AddSwitch(PlayerOptions.CraftQuantityStartMax, "Items default to Max Quantity");

        AddOptionToggleHeading("\nTrading");
        AddSwitch(PlayerOptions.SellItemsStartMax, "Sales default to Max Quantity");

        AddOptionToggleHeading("\nHeroes List");
        AddSwitch(PlayerOptions.ShowXPProgressUnderHealth, "Show XP Progress under Health", RefreshHeroes);
        AddSwitch(PlayerOptions.ShowHealthInColour, "Green Hero Healthbar Color", RefreshHeroes);
        AddSwitch(PlayerOptions.ShowHeroTools, "Show Tools in Lists", RefreshHeroes);

        AddOptionToggleHeading("\nNotifications");
        AddNotice(PlayerOptions.NotifyWhenLastItemCrafted, "When all crafting complete",
            PlayerOptions.NotifyWhenAllComplete);
        AddNotice(PlayerOptions.NotifyWhenLastExpeditionComplete, "When all expeditions complete",
            PlayerOptions.NotifyWhenAllComplete);
        AddNotice(PlayerOptions.NotifyWhenAllComplete, "When everything completes",
            PlayerOptions.NotifyWhenLastItemCrafted, PlayerOptions.NotifyWhenLastExpeditionComplete);
    }

    private static void RefreshHeroes(bool isOn) => HeroesList.RefreshList?.Invoke(true);

    private void AddSwitch(Preference<bool> option, string title, Action<bool>? apply = null) =>
        AddNewOptionToggle(option.Key, title, option.Initial, () => apply?.Invoke(true), () => apply?.Invoke(false));

    private void AddNotice(Preference<bool> option, string title, params Preference<bool>[] excluded) =>
        AddNewOptionToggle(option.Key, title, option.Initial, skipInitialCallback: true, ToggleOnCallback: () =>
            Array.ForEach(excluded, other => activeToggles.SetIsOnByPrefKey(other.Key, false)));
}
