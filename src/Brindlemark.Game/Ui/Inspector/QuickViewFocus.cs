namespace Brindlemark.Game.Ui.Inspector;

/// <summary>One entry of the inspector's back stack.</summary>
/// <param name="quickViewFocusType">The kind of card.</param>
/// <param name="subject">What the card is about: the object itself, or the text by which it is known.</param>
/// <param name="fill">Writes the card from the live objects, now and whenever the player comes back to it.</param>
public sealed class QuickViewFocus(QuickViewFocusType quickViewFocusType, object subject, Action fill)
{
    public QuickViewFocusType quickViewFocusType { get; } = quickViewFocusType;
    public object subject { get; } = subject;
    public Action Fill { get; } = fill;

    public bool SameFocusAs(QuickViewFocus other) =>
        quickViewFocusType == other.quickViewFocusType && (subject, other.subject) switch
        {
            (ItemInstance one, ItemInstance two) => one == two || one.Equals(two),
            (string one, string two) => one == two,
            _ => subject == other.subject,
        };

    public override string ToString() => $"{subject}";
}
