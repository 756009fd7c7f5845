/*
 * Builds a row of buttons from a template and keeps one of them checked. Each button reports to
 * ButtonChanged, which unchecks the previous one and tells the listeners. The buttons are made by
 * CreateButtons, called by the owner or else at the start, so buttonTemplate and buttonCount must
 * be set before that.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A row of round buttons of which one is chosen.</summary>
public sealed class ToggleButtonGroup : Row
{
    public Func<ToggleButtonGroupChild> buttonTemplate = () => new();
    public int buttonCount;
    public Action<int>? OnSelected;
    public Action? OnButtonChanged;
    public ToggleButtonGroupChild? currentToggleButton;
    public List<ToggleButtonGroupChild> toggleChildButtons = [];

    private bool hasButtons;

    public ToggleButtonGroup() => (Gap, Justify) = (24, Alignment.Centre);

    /// <summary>The button chosen at set-up; -1 for none.</summary>
    public int initialValue { get; private set; } = -1;

    public void CreateButtons()
    {
        // Rebuilding forgets the current choice and does not reapply initialValue, so call
        // SetInitialValue again after a rebuild made once the group has started.
        toggleChildButtons.ForEach(button => button.Destroy());
        (toggleChildButtons, currentToggleButton, hasButtons) = ([], null, true);
        for (var i = 0; i < buttonCount; i++)
        {
            var button = buttonTemplate();
            (button.Name, button.buttonId, button.toggleCallback) = ($"{Name}_{i}", i, ButtonChanged);
            toggleChildButtons.Add(Add(button));
        }
    }

    /// <summary>Chooses a button without reporting it.</summary>
    public void SetInitialValue(int value)
    {
        // Remembered even when no buttons exist yet; HandleStarted then applies it to the ones it
        // creates.
        initialValue = value;
        foreach (var button in toggleChildButtons)
            button.isChecked = button.buttonId == value;
        currentToggleButton = toggleChildButtons.Find(button => button.isChecked);
    }

    public void ButtonChanged(ToggleButtonGroupChild selected, int id)
    {
        // A tap reports twice, and the second time the button is already current; the comparison
        // keeps it from unchecking itself. Listeners still hear the same id both times.
        if (currentToggleButton is not null && currentToggleButton != selected)
            currentToggleButton.isChecked = false;
        currentToggleButton = selected;
        OnSelected?.Invoke(id);
        OnButtonChanged?.Invoke();
    }

    protected override void HandleStarted()
    {
        if (!hasButtons)
            CreateButtons();
        // A button already chosen by now is left alone.
        if (initialValue != -1 && currentToggleButton is null)
            SetInitialValue(initialValue);
    }
}
