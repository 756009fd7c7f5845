/*
 * Keeps a player's progress in one lesson by the lesson's uid alone; the lesson itself is looked
 * up in the content library at each read of tutorialLesson.
 */
namespace Brindlemark.Game.Tutorial;

/// <summary>The saved progress of one lesson.</summary>
public sealed class TutorialState
{
    public string tutorialUID = "";
    public bool isComplete;
    public bool isStarted;
    public int currentStepNumber = -1;
    public int timesShowingStep;
    public List<TutorialKeyValuePair> keyValuePairs = [];

    public TutorialState()
    {
    }

    public TutorialState(string lessonUID)
    {
        // An empty uid is logged but does not stop the construction.
        if (string.IsNullOrEmpty(lessonUID))
            Log.Error("TutorialState(TutorialState): Invalid empty UID");
        tutorialUID = lessonUID;
    }

    public TutorialLesson? tutorialLesson => ContentLibrary.Current.Find<TutorialLesson>(tutorialUID);
}
