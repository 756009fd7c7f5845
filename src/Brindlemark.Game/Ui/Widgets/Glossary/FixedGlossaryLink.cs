using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Makes its node open one entry of the codex.</summary>
public sealed class FixedGlossaryLink : Behaviour
{
    public string link = "";

    protected override void HandleCreated() => Node.Pointer.OnClick += _ => Open();

    private void Open()
    {
        if (link == "")
            return;
        QuickView.instance.ShowGlossaryEntry(link);
        SoundManager.instance?.DoButtonClick();
    }
}
