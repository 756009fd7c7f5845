namespace Brindlemark.Game.Ui.Widgets;

/// <summary>One row of an open drop-down.</summary>
public sealed class DropDownEntry : Node
{
    public SKColor normalColor = SKColors.Empty;
    public SKColor hoverColor = SKColors.White.Fade(.12f);
    public SKColor selectColor = Tone.Teal;
    public readonly Wash imageEntry;
    public readonly ThemedText textLabel;
    public int entryIndex;
    public bool isSelected;

    public DropDownEntry()
    {
        MinHeight = 100;
        imageEntry = Add(new Wash { Radius = 18 });
        textLabel = Add(new ThemedText { Name = "Label", Padding = (22, 0) });
        Pointer.OnEnter = _ => imageEntry.Colour = hoverColor;
        Pointer.OnLeave = _ => Rest();
        // On the click, not the press: a long list can be dragged, and the release cannot reach what lay beneath.
        Pointer.OnClick = _ => Select();
    }

    /// <summary>Takes the entry's index.</summary>
    public new Action<int>? OnClick { get; set; }

    public void Reset()
    {
        isSelected = false;
        Rest();
    }

    protected override void HandleEnabled() => Rest();

    private void Select()
    {
        isSelected = true;
        Rest();
        OnClick?.Invoke(entryIndex);
    }

    private void Rest() => imageEntry.Colour = isSelected ? selectColor : normalColor;
}
