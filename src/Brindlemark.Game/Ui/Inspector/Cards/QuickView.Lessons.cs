/*
 * Shows the index of tutorials and the card for a single lesson. StatusOf turns a lesson's state
 * into the text on both, and that text also decides whether a story is still hidden and which
 * button a developer gets. Resetting a lesson clears its state and opens its card anew.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    private const string NOT_STARTED = "Not Started";

    public void GlossaryTutorialTabClicked() => ShowTutorialList();

    public void ShowTutorialList() => ShowIndex(TUTORIAL_INDEX, () =>
    {
        SetHeader(GUITheme.instance.displaySpriteHelp, CODEX_TITLE, TUTORIAL_INDEX);
        SetBody("<b>Tutorials:</b>");
        codexControls.ShowLessons();
        var manager = TutorialManager.instance;
        // Keys for which no lesson is found are skipped.
        foreach (var lesson in manager.allTutorialKeys.Select(manager.GetTutorialByUID).OfType<TutorialLesson>())
        {
            // Developer mode lists every lesson found, including stories not yet begun and those
            // kept off the list.
            if (isDeveloperMode || (lesson.showInTutorialList && !IsYetToBeTold(lesson)))
                AddLink(lesson.tutorialSprite, lesson.tutorialTitle, StatusOf(lesson), () => ShowTutorial(lesson));
        }
    });

    public void ShowTutorial(TutorialLesson lesson) => Open(QuickViewFocusType.Tutorial, lesson, () =>
    {
        var status = StatusOf(lesson);
        SetHeader(lesson.tutorialSprite, lesson.tutorialTitle, "Tutorial", $"Status: <i>{status}</i>");
        SetBody(lesson.description);
        if (!isDeveloperMode)
            return;
        // A lesson not yet started has nothing to reset, so its grey button only makes the click
        // sound.
        if (status == NOT_STARTED)
            AddActionButton(NOT_STARTED, SKColors.Gray, SoundManager.instance.DoButtonClick);
        else
            AddActionButton("Reset", SKColors.Lime, () => ResetLesson(lesson));
    });

    /// <summary>
    /// Completion is tested first, so a lesson that is both started and complete reads "Completed".
    /// A null state matches neither pattern and counts as not started.
    /// </summary>
    private static string StatusOf(TutorialLesson lesson) => lesson.State switch
    {
        { isComplete: true } => "Completed",
        { isStarted: true } => "In Progress",
        _ => NOT_STARTED,
    };

    /// <summary>A story's title says too much beforehand.</summary>
    private static bool IsYetToBeTold(TutorialLesson lesson) =>
        lesson.tutorialType != TutorialType.Tutorial && StatusOf(lesson) == NOT_STARTED;

    /// <summary>
    /// The state must be cleared before ShowTutorial, which reads the status afresh.
    /// </summary>
    private void ResetLesson(TutorialLesson lesson)
    {
        lesson.State.Reset();
        TutorialManager.instance.LoadTutorialIndex(true);
        ShowTutorial(lesson);
        SoundManager.instance.DoButtonClick();
    }
}
