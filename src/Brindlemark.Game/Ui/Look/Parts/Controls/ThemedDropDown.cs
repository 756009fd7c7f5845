/*
 * Joins the drop-down's logic to its themed look: state changes refresh the closed face, and
 * BuildList makes the scrolled list of entries. Each entry carries its position in Options, which
 * comes back through HandleChosen to Choose.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A choice out of a few, whose list opens above everything else.</summary>
public class ThemedDropDown : DropDown
{
    private readonly DropDownFace face;

    public ThemedDropDown() => face = Add(new DropDownFace());

    /// <summary>Shown while none of the options is chosen.</summary>
    public string prompt { get; set => SetState(ref field, value); } = "";

    /// <summary>
    /// An index outside the options, such as -1, yields null and so the prompt.
    /// </summary>
    protected virtual string Caption => Options.ElementAtOrDefault(SelectedIndex) ?? prompt;

    protected override void HandleStateChanged() => (face.Label.Text, face.IsLit) = (Caption, IsHovered);

    protected override void HandleClick()
    {
        // Opening and choosing each click here, as this class does not derive from Pressable,
        // which would make the sound.
        SoundManager.instance?.DoButtonClick();
        base.HandleClick();
    }

    protected override Node BuildList()
    {
        var entries = new Column { Padding = 14 };
        for (var i = 0; i < Options.Count; i++)
        {
            var entry = new DropDownEntry { Name = $"Option{i}", entryIndex = i, isSelected = i == SelectedIndex };
            (entry.textLabel.Text, entry.OnClick) = (Options[i], HandleChosen);
            entries.Add(entry);
        }
        return new Plank { BlocksPointer = true, Children = [new ThemedScrollView { Children = [entries] }] };
    }

    private void HandleChosen(int index)
    {
        SoundManager.instance?.DoButtonClick();
        Choose(index);
    }
}
