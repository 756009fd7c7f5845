namespace Brindlemark.Game.Ui.Crafters;

/// <summary>One perk on offer: its picture opens its card, its button chooses it.</summary>
public sealed class ChoosePerkEntry : DescribedRow
{
    private readonly Emblem imageItem = new() { Width = 168, Height = 168 };
    private readonly ThemedText textItemDetail = new()
    {
        Style = TextStyle.Aside with { Size = 40 }, Colour = Tone.TextSoft, Wraps = true,
    };
    private readonly RoundButton action = new() { Mark = "check", Mood = ButtonMood.Confirm };
    private readonly Pressable picture;

    public ChoosePerkEntry()
        : this(new Pressable())
    {
    }

    private ChoosePerkEntry(Pressable frame)
        : base(frame)
    {
        (Name, picture, MinHeight) = ("heroPerkListItem", frame, 228);
        (picture.Width, picture.Height) = (168, 168);
        (Title.Style, Description.Style, Description.Colour) = (TextStyle.Caption, TextStyle.Strong, Tone.Gain);
        picture.Add(imageItem);
        Texts.Add(textItemDetail);
        Line.Add(action);
    }

    public void Setup(Perk perk, int listIndex, Action selectActionCallback, Action leftIconCallback)
    {
        (Title.Text, Description.Text, textItemDetail.Text) =
            (perk.perkName, perk.briefImpactSummary, perk.description);
        (imageItem.Icon, IsOdd) = (perk.displaySprite, listIndex % 2 == 1);
        (action.Name, action.OnClick) = ($"ChooseAction_{listIndex}", selectActionCallback);
        (picture.Name, picture.OnClick) = ($"ChooseItem_{listIndex}", leftIconCallback);
    }
}
