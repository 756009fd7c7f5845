namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The drop-down of sort orders. Choosing the order that it already shows sorts again.</summary>
public sealed class RuzizuDropDown : ThemedDropDown
{
    /// <summary>Lets others, such as a lesson, order the list on show. A drop-down never raises it itself.</summary>
    public static Action<int>? OnOptionSelected;

    public bool setLabelToCurrentSelection = true;
    public Action<int>? OptionSelectedActions;

    public RuzizuDropDown() => (Name, SelectedIndex, prompt) = ("SortOrder", -1, "Sort by…");

    /// <summary>The language keys of the <see cref="ChooseItemSortBy"/> orders.</summary>
    public static IReadOnlyList<string> ItemOrders =>
    [
        "Sort_NameUp", "Sort_NameDown", "Sort_LevelUp", "Sort_LevelDown",
        "Sort_PriceUp", "Sort_PriceDown", "Sort_QualityUp", "Sort_QualityDown",
    ];

    /// <summary>In place of fixed options: their keys in the language files.</summary>
    public IReadOnlyList<string>? OptionKeys { get; init; }

    public int lastIndex => SelectedIndex;

    protected override string Caption => setLabelToCurrentSelection ? base.Caption : prompt;

    public void SetEntries(IEnumerable<string> labels)
    {
        Close();
        (Options, SelectedIndex) = ([.. labels], -1);
    }

    public void ClearDropDownEntries() => SetEntries([]);

    public void ToggleDropDown() => ShowDropDown(!IsOpen);

    public void ShowDropDown(bool show)
    {
        if (!show) Close();
        else if (!IsOpen) HandleClick();
    }

    public void SelectOption(int index)
    {
        Close();
        SelectedIndex = index;
        OptionSelectedActions?.Invoke(index);
    }

    public override void Choose(int index) => SelectOption(index);

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        if (OptionKeys is not null)
            Options = [.. OptionKeys.Select(LocalizationManager.GetLocalizedString)];
    }

    protected override Node BuildCurtain() => new RuzizuDropDownOptionsBackground(Close);
}
