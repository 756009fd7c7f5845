namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public void GlossaryTutorialTabClicked() => ShowTutorialList();

    public void ShowTutorialList() => ShowIndex(TUTORIAL_INDEX, () =>
    {
        SetHeader(GUITheme.instance.displaySpriteHelp, CODEX_TITLE, TUTORIAL_INDEX);
        SetBody("<b>Tutorials:</b>");
        codexControls.ShowLessons();
    });
}
