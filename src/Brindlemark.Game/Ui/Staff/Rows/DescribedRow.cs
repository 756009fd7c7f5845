namespace Brindlemark.Game.Ui.Staff;

/// <summary>A plank with a picture on the left, a title with a remark, a description, and room for a button.</summary>
public abstract class DescribedRow : Plank
{
    /// <param name="pictureSize">The side of the square on the left.</param>
    protected DescribedRow(float pictureSize = 116)
    {
        Lead = new Pressable { Width = pictureSize, Height = pictureSize };
        Title = new ThemedText { Name = "Title", Style = TextStyle.Name, Grow = 1 };
        Remark = new ThemedText { Name = "Remark", Style = TextStyle.Small, Colour = Tone.BrassLight };
        Description = new ThemedText
        {
            Name = "Description", Style = TextStyle.Small, Colour = Tone.TextSoft, Wraps = true,
        };
        Texts = new Column
        {
            Grow = 1, Justify = Alignment.Centre,
            Children = [new Row { Gap = 24, Children = [Title, Remark] }, Description],
        };
        Line = Add(new Row { Padding = (24, 20, 28, 24), Gap = 32, Children = [Lead, Texts] });
    }

    protected Row Line { get; }

    /// <summary>Holds the picture; pressing it opens a card.</summary>
    protected Pressable Lead { get; }

    protected Column Texts { get; }
    protected ThemedText Title { get; }
    protected ThemedText Remark { get; }
    protected ThemedText Description { get; }
}
