namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>A few words between the rows of a plan, or of what may join it.</summary>
public sealed class PlanRemark : Node
{
    public PlanRemark(string text)
    {
        Add(new Wash { Colour = Tone.Night.Fade(.45f), Radius = 24 });
        Add(new ThemedText
        {
            Text = text, Style = TextStyle.Small, Align = Alignment.Centre, Wraps = true, Padding = (24, 14),
        });
    }
}
