/*
 * Edits one line of text in place. Presses, drags, keys and typed letters end in MoveCaret, which
 * sets caret and anchor, or in Change, which sets Text and tells OnChange. Both positions are
 * UTF-16 indexes into Text, with the selection between them. MoveCaret works only between
 * BeginEdit, which takes the stage's focus, and EndEdit, which gives it up and reports the text.
 */
using System.Globalization;
using System.Text;

namespace Brindlemark.Toolkit;

/// <summary>
/// One line of typed text with caret, selection and clipboard. Setting <see cref="Text"/> gives no notice.
/// </summary>
public class TextField : Control
{
    private const float BLINK_SECONDS = .55f;
    private const float CARET_WIDTH = 5;

    private int caret;
    private int anchor;
    private bool isCaretLit;
    private string textBeforeEdit = "";

    public TextField()
    {
        Label = Add(new Label { Name = "Text", SmallestScale = .5f });
        Pointer.OnPress += HandlePress;
        Pointer.OnDrag = drag => MoveCaret(IndexAt(drag.Position), keepsAnchor: true);
    }

    /// <summary>Shows the text; give it the field's font, colour and alignment.</summary>
    public Label Label { get; }

    /// <summary>
    /// Setting it pulls both positions back to the new end, so Selection stays in range: a caret at
    /// 8 becomes 3 in a text of three letters.
    /// </summary>
    public string Text
    {
        get;
        set
        {
            field = value;
            Label.Text = Markup.Literal(value);
            (caret, anchor) = (Math.Min(caret, value.Length), Math.Min(anchor, value.Length));
            Redraw();
        }
    } = "";

    public int MaxLength { get; set; } = 40;

    public bool IsEditing { get; private set => SetState(ref field, value); }

    public string Selection => Text[Math.Min(caret, anchor)..Math.Max(caret, anchor)];

    public Action<string>? OnChange { get; set; }

    /// <summary>The player pressed Enter or Escape, or went elsewhere. Escape first puts the old text back.</summary>
    public Action<string>? OnEndEdit { get; set; }

    /// <summary>Takes the keyboard, with everything selected.</summary>
    public void BeginEdit()
    {
        if (IsEditing || !IsEnabled || !IsShown)
            return;
        // Must come before the focus is taken, because the previous holder's EndEdit sets it to
        // null.
        Stage!.Focus?.EndEdit();
        Stage.Focus = this;
        IsEditing = true;
        textBeforeEdit = Text;
        anchor = 0;
        MoveCaret(Text.Length, keepsAnchor: true);
    }

    public void EndEdit()
    {
        if (!IsEditing)
            return;
        (Stage!.Focus, IsEditing) = (null, false);
        CancelCall(nameof(Blink));
        OnEndEdit?.Invoke(Text);
    }

    protected virtual bool Takes(Rune letter) => !Rune.IsControl(letter);

    /// <summary>
    /// Replaces the selection, so an empty string just deletes it. Letters that Takes refuses drop
    /// out singly, and the rest of a paste stays.
    /// </summary>
    internal void Insert(string typed)
    {
        var start = Math.Min(caret, anchor);
        var rest = Text.Remove(start, Selection.Length);
        typed = string.Concat(typed.EnumerateRunes().Where(Takes));
        var room = MaxLength - rest.Length;
        // Cuts between whole characters, so no accent loses its letter: with room for 2, an a
        // followed by e and a combining accent keeps only the a.
        if (typed.Length > room)
            typed = typed[..StringInfo.ParseCombiningCharacters(typed).LastOrDefault(stop => stop <= room)];
        Change(rest.Insert(start, typed));
        // OnChange may have set a shorter Text by now, hence the limit.
        MoveCaret(Math.Min(start + typed.Length, Text.Length), keepsAnchor: false);
    }

    internal void HandleKey(Key key, bool withShift)
    {
        switch (key)
        {
            // Without shift an arrow collapses the selection to its own side; these two cases must
            // stand before the plain ones.
            case Key.Left when caret != anchor && !withShift: MoveCaret(Math.Min(caret, anchor), false); break;
            case Key.Right when caret != anchor && !withShift: MoveCaret(Math.Max(caret, anchor), false); break;
            case Key.Left: MoveCaret(Neighbour(-1), withShift); break;
            case Key.Right: MoveCaret(Neighbour(1), withShift); break;
            case Key.Home: MoveCaret(0, withShift); break;
            case Key.End: MoveCaret(Text.Length, withShift); break;
            case Key.SelectAll: anchor = 0; MoveCaret(Text.Length, keepsAnchor: true); break;
            case Key.Copy when caret != anchor: Device.Current.Clipboard = Selection; break;
            case Key.Cut when caret != anchor: Device.Current.Clipboard = Selection; Insert(""); break;
            case Key.Paste: Insert(Device.Current.Clipboard); break;
            case Key.Enter: EndEdit(); break;
            case Key.Escape: Change(textBeforeEdit); EndEdit(); break;
            case Key.Backspace or Key.Delete:
                // With nothing selected only the caret steps, which selects one character for
                // Insert to remove; where there is no neighbour both stay equal and nothing goes.
                caret = caret == anchor ? Neighbour(key == Key.Delete ? 1 : -1) : caret;
                Insert("");
                break;
        }
    }

    protected override void HandleDisabled()
    {
        base.HandleDisabled();
        EndEdit();
    }

    protected override void DrawOver(DrawContext context)
    {
        if (!IsEditing)
            return;
        var half = Math.Min(Label.Font.Size * .55f, Size.Y / 2);
        var (from, to, middle) = (EdgeOf(Math.Min(caret, anchor)), EdgeOf(Math.Max(caret, anchor)), Label.Rect.MidY);
        if (caret != anchor)
            context.Fill(new(from, middle - half, to, middle + half), Label.Colour.WithAlpha(70), CARET_WIDTH);
        else if (isCaretLit)
            context.Fill(SKRect.Create(from, middle - half, CARET_WIDTH, 2 * half), Label.Colour, CARET_WIDTH / 2);
    }

    private void HandlePress(PointerEvent press)
    {
        // The press that begins an edit selects everything; only a later one places the caret.
        if (IsEditing)
            MoveCaret(IndexAt(press.Position), keepsAnchor: false);
        else
            BeginEdit();
    }

    private void Change(string text)
    {
        if (Text == text)
            return;
        Text = text;
        OnChange?.Invoke(text);
    }

    private void MoveCaret(int index, bool keepsAnchor)
    {
        if (!IsEditing)
            return;
        (caret, anchor, isCaretLit) = (index, keepsAnchor ? anchor : index, true);
        // The old repetition goes first, so each move starts a full lit period.
        CancelCall(nameof(Blink));
        CallRepeating(Blink, BLINK_SECONDS, BLINK_SECONDS);
        Redraw();
    }

    private void Blink() => SetAndRedraw(ref isCaretLit, !isCaretLit);

    /// <summary>
    /// Where the caret may stand: the start of each whole character, and the end. An e with a
    /// combining accent, then x, gives 0, 2 and 3.
    /// </summary>
    private int[] Stops() => [.. StringInfo.ParseCombiningCharacters(Text), Text.Length];

    /// <summary>
    /// Stays put at either end: nothing before 0 yields the default 0, and nothing further on
    /// yields caret.
    /// </summary>
    private int Neighbour(int direction) =>
        direction < 0
            ? Stops().LastOrDefault(stop => stop < caret)
            : Stops().FirstOrDefault(stop => stop > caret, caret);

    private int IndexAt(Vector2 point)
    {
        var x = WorldToLocal(point).X;
        return Stops().MinBy(stop => Math.Abs(EdgeOf(stop) - x));
    }

    private float EdgeOf(int index) => Label.Rect.Left + (Label.BoxOfCharacter(index)?.Left ?? EndOfText());

    /// <summary>
    /// Without characters the alignment decides where the caret stands: in a label 200 wide, 0 at
    /// the start, 100 centred, 200 at the end.
    /// </summary>
    private float EndOfText() => Label.Layout.Characters is [.., var last]
        ? Label.BoxOfCharacter(last.Source)!.Value.Right
        : Label.Align.Before(Label.Size.X);
}
