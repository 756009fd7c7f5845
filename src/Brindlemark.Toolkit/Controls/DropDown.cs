namespace Brindlemark.Toolkit;

/// <summary>A button that opens a list of choices above everything else. Subclasses give the list its look.</summary>
public abstract class DropDown : Button
{
    private const float EDGE = 24;

    private Node? curtain;

    public IReadOnlyList<string> Options { get; set => SetState(ref field, value); } = [];

    /// <summary>Setting it gives no notice.</summary>
    public int SelectedIndex { get; set => SetState(ref field, value); }

    public string SelectedOption => Options.ElementAtOrDefault(SelectedIndex) ?? "";

    public bool IsOpen => curtain is not null;

    public Action<int>? OnChange { get; set; }

    public virtual void Choose(int index)
    {
        Close();
        if (index == SelectedIndex)
            return;
        SelectedIndex = index;
        OnChange?.Invoke(index);
    }

    public void Close()
    {
        curtain?.Destroy();
        curtain = null;
    }

    /// <summary>The open list, whose entries call <see cref="Choose"/>. It is at least as wide as the button.</summary>
    protected abstract Node BuildList();

    /// <summary>What covers the screen behind the open list and closes it when tapped.</summary>
    protected virtual Node BuildCurtain() => new() { OnClick = Close };

    protected override void HandleClick()
    {
        Close();
        var (list, button, screen) = (BuildList(), WorldRect, Stage!.Size);
        var width = Math.Max(button.Width, list.Measure(screen.X - 2 * EDGE).X);
        var height = Math.Min(list.Measure(width).Y, screen.Y - 2 * EDGE);
        var top = button.Bottom + height <= screen.Y - EDGE ? button.Bottom : Math.Max(EDGE, button.Top - height);
        list.Place = Place.At(Math.Max(EDGE, Math.Min(button.Left, screen.X - EDGE - width)), top, width, height);
        curtain = BuildCurtain();
        curtain.Name = "DropDownCurtain";
        curtain.Add(list);
        Stage.Root.Add(curtain);
        Stage.LastDropDown = this;
        base.HandleClick();
    }

    protected override void HandleDisabled()
    {
        base.HandleDisabled();
        Close();
    }
}
