/*
 * Lays out a perk on offer as a row with a confirm button, and is filled anew by Setup each time
 * the list is shown. Its picture and the row's remaining surface share one callback.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>One perk on offer: its button chooses it, the rest of the row opens its card.</summary>
public sealed class ChoosePerkEntry : DescribedRow
{
    private readonly Emblem imageItem = new();
    private readonly ThemedText textItemDetail = new()
    {
        Style = TextStyle.Aside with { Size = 40 }, Colour = Tone.TextSoft, Wraps = true,
    };
    private readonly RoundButton action = new() { Mark = "check", Mood = ButtonMood.Confirm };

    public ChoosePerkEntry()
        : base(168)
    {
        (Name, MinHeight) = ("heroPerkListItem", 228);
        (Title.Style, Description.Style, Description.Colour) = (TextStyle.Caption, TextStyle.Strong, Tone.Gain);
        Lead.Add(imageItem);
        Texts.Add(textItemDetail);
        Line.Add(action);
    }

    /// <summary>
    /// Handlers are assigned and not added, so a reused row drops those of its previous perk. Index
    /// 0 gives an even row and index 1 an odd one; the index also keeps the node names distinct
    /// within a list.
    /// </summary>
    public void Setup(Perk perk, int listIndex, Action selectActionCallback, Action leftIconCallback)
    {
        (Title.Text, Description.Text, textItemDetail.Text) =
            (perk.perkName, perk.briefImpactSummary, perk.description);
        (imageItem.Icon, IsOdd) = (perk.displaySprite, listIndex % 2 == 1);
        (action.Name, action.OnClick) = ($"ChooseAction_{listIndex}", selectActionCallback);
        (Lead.Name, Lead.OnClick, OnClick) = ($"ChooseItem_{listIndex}", leftIconCallback, leftIconCallback);
    }
}
