/*
 * Shows assets as pooled toggles and marks the chosen one.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>A few choices, two to a line, of which one is on.</summary>
public sealed class ChoiceList : Grid
{
    private readonly Pool<ChoiceToggle> toggles;

    public ChoiceList()
    {
        (Columns, CellSize, Gap) = (2, new(560, 108), new(24, 16));
        toggles = new Pool<ChoiceToggle>(this, () => new ChoiceToggle());
    }

    /// <summary>
    /// A tap only calls choose; the mark moves when Show runs again with the new choice. With
    /// chosen null, no toggle is lit.
    /// </summary>
    public void Show<T>(List<T> choices, T? chosen, Func<T, string> captionOf, Action<T> choose) where T : Asset =>
        toggles.Show(choices, (toggle, choice) =>
        {
            (toggle.Name, toggle.Caption) = ($"{Name}_{choice.name}", captionOf(choice));
            (toggle.IsOn, toggle.OnClick) = (choice == chosen, () => choose(choice));
        });
}
