namespace Brindlemark.Game.Ui.Look;

/// <summary>A scrolled view with a brass thumb.</summary>
public class ThemedScrollView : ScrollView
{
    public ThemedScrollView() => ThumbColour = Tone.Thumb;
}
