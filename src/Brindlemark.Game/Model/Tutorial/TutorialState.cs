/*
 * Records how far the player is in one lesson, with values that its steps store by key.
 * TutorialLesson updates the step number and showings as it moves on; SetKeyValue keeps one pair
 * per key for the getters to read. Reset clears all but tutorialUID.
 */
using System.Globalization;

namespace Brindlemark.Game.Model.Tutorial;

/// <summary>The saved progress of one lesson.</summary>
public sealed class TutorialState
{
    public string tutorialUID = "";
    public bool isComplete;
    public bool isStarted;
    public int currentStepNumber = -1;
    /// <summary>
    /// EnterCurrentStep gives gifts only while this is 0; AdvanceStep sets it back.
    /// </summary>
    public int timesShowingStep;
    public List<TutorialKeyValuePair> keyValuePairs = [];

    public TutorialState()
    {
    }

    public TutorialState(string? lessonUID)
    {
        if (lessonUID is null)
            Log.Error("TutorialState(TutorialState): Invalid UID of NULL");
        else if (lessonUID == "")
            Log.Error("TutorialState(TutorialState): Invalid empty UID");
        tutorialUID = lessonUID ?? "";
    }

    public TutorialLesson? tutorialLesson => ContentLibrary.Current.Find<TutorialLesson>(tutorialUID);

    public void Reset()
    {
        isStarted = isComplete = false;
        currentStepNumber = -1;
        timesShowingStep = 0;
        keyValuePairs = [];
    }

    /// <summary>
    /// A missing key and text that is no integer both give 0.
    /// </summary>
    public int GetKeyIntValue(string key) => PairOf(key)?.intValue ?? 0;

    public string GetKeyStringValue(string key) => PairOf(key)?.stringValue ?? "";

    public void SetKeyValue(string key, int value) => SetKeyValue(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetKeyValue(string key, string value)
    {
        if (PairOf(key) is { } pair)
            pair.value = value;
        else
            keyValuePairs.Add(new() { key = key, value = value });
    }

    /// <summary>
    /// Replaces a null list, so SetKeyValue can add to it afterwards.
    /// </summary>
    private TutorialKeyValuePair? PairOf(string key) => (keyValuePairs ??= []).Find(pair => pair.key == key);
}
