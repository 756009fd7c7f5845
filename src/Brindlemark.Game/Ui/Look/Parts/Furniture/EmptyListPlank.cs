namespace Brindlemark.Game.Ui.Look;

/// <summary>A plank with a picture and a few words, in place of a list that has no entries.</summary>
public sealed class EmptyListPlank : Plank
{
    public EmptyListPlank(string icon, string text = "")
    {
        Label = new ThemedText
        {
            Name = "NoItems", Text = text, Style = TextStyle.Name, Align = Alignment.Centre, Wraps = true,
        };
        Add(new Column
        {
            Padding = 56, Gap = 32, Align = Alignment.Centre,
            Children = [new Picture { Sprite = Sprites.Parse(icon), Width = 220, Height = 220 }, Label],
        });
    }

    public ThemedText Label { get; }
}
