namespace Brindlemark.Game.Ui.Options;

/// <summary>A row that switches one stored preference; a press anywhere on it counts.</summary>
public sealed class OptionToggle : Node
{
    public static readonly TextStyle TitleStyle = TextStyle.Body with { Size = 48 };

    public string preferenceKeyString = "PREFS_FILL_THIS_IN";

    private readonly Drawing stripe;
    private readonly ThemedText textTitle;
    private readonly ThemedToggle toggle;
    private Action? toggleOnCallback;
    private Action? toggleOffCallback;

    public OptionToggle()
    {
        Height = 106;
        Children =
        [
            stripe = new Drawing(("option row", false), (painter, box) =>
                painter.Fill(box, 18, SKColors.White.Fade(IsStriped ? .07f : .03f))),
            new Row
            {
                Padding = (36, 0, 30, 0), Gap = 24,
                Children =
                [
                    textTitle = new ThemedText { Style = TitleStyle, Grow = 1 },
                    toggle = new ThemedToggle { OnChange = _ => ToggleHasBeenChanged() },
                ],
            },
        ];
        OnClick = toggle.Click;
    }

    public bool IsStriped { get; set => stripe.Key = ("option row", field = value); }

    /// <summary>Setting it acts as a press would, when that changes the state.</summary>
    public bool isOn { get => toggle.IsOn; set => toggle.Change(value); }

    public void Setup(
        string preferenceKey, string title, bool defaultValue, Action? ToggleOnCallback, Action? ToggleOffCallback,
            bool skipInitialCallback)
    {
        (preferenceKeyString, textTitle.Text) = (preferenceKey, title);
        (toggleOnCallback, toggleOffCallback) = (ToggleOnCallback, ToggleOffCallback);
        SetIsOnWithoutNotify(Preferences.GetBool(preferenceKey, defaultValue));
        if (!skipInitialCallback)
            Apply();
    }

    public void SetIsOnWithoutNotify(bool value) => toggle.IsOn = value;

    public void ToggleHasBeenChanged()
    {
        Preferences.SetBool(preferenceKeyString, isOn);
        Apply();
    }

    private void Apply() => (isOn ? toggleOnCallback : toggleOffCallback)?.Invoke();
}
