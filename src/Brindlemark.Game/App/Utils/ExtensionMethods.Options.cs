using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.App;

public static partial class ExtensionMethods
{
    /// <summary>Switches the rows of that preference as a press would.</summary>
    public static void SetIsOnByPrefKey(this List<OptionToggle> rows, string preferenceKeyString, bool toggleState) =>
        rows.FindAll(row => row.preferenceKeyString == preferenceKeyString).ForEach(row => row.isOn = toggleState);

    /// <summary>Changes only what the rows of that preference show.</summary>
    public static void SetIsOnWithoutNotifyByPrefKey(
        this List<OptionToggle> rows, string preferenceKeyString, bool toggleState) =>
        rows.FindAll(row => row.preferenceKeyString == preferenceKeyString)
            .ForEach(row => row.SetIsOnWithoutNotify(toggleState));
}
