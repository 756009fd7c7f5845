/*
 * Keeps the player's progress through the lessons in tutorialStatuses and finds a state by its
 * lesson's uid. The index tutorialStates is built on the first lookup and holds positions in that
 * list, not the states themselves. GetTutorialState can add a missing state to both; the counting
 * methods read the list alone.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    /// <summary>
    /// Removing or reordering entries of the list would make these positions wrong unless this is
    /// set to null again.
    /// </summary>
    private Dictionary<string, int>? tutorialStates; // positions in tutorialStatuses by lesson uid

    /// <summary>
    /// Completed lessons of other types, and states whose lesson is null, do not count.
    /// </summary>
    public int completedTutorialCount =>
        tutorialStatuses.Count(state =>
            state is { isComplete: true, tutorialLesson.tutorialType: TutorialType.Tutorial });

    public TutorialState? GetTutorialState(string? tutorialUID, bool addIfNotFound)
    {
        if (tutorialUID is null)
        {
            Log.Error("PlayerData(GetTutorialState): Error value NULL used for Tutorial UID!");
            return null;
        }
        if (tutorialUID == "")
            Log.Error("PlayerData(GetTutorialState): EMPTY value used for Tutorial UID!");

        tutorialStates ??= IndexTutorialStates();
        if (tutorialStates.TryGetValue(tutorialUID, out var position))
            return tutorialStatuses[position];
        if (!addIfNotFound)
            return null;
        // The count before adding is the position that the new state will get: with 5 states it is
        // 5.
        tutorialStates[tutorialUID] = tutorialStatuses.Count;
        tutorialStatuses.Add(new TutorialState(tutorialUID));
        return tutorialStatuses[^1];
    }

    /// <summary>Counts the lessons of these types with exactly these flags; no types means every type.</summary>
    public int GetHandledTutorialCount(List<TutorialType> types, bool isStarted, bool isComplete) =>
        LessonsThatAre(isStarted, isComplete).Count(lesson => types.Count == 0 || types.Contains(lesson.tutorialType));

    /// <summary>
    /// Here an empty list gives 0, whereas no types in the other overload means all of them.
    /// </summary>
    public int GetHandledTutorialCount(List<TutorialLesson> lessons, bool isStarted, bool isComplete) =>
        LessonsThatAre(isStarted, isComplete).Count(lessons.Contains);

    /// <summary>
    /// Both flags must be equal, so asking for started and not complete leaves completed lessons
    /// out. OfType drops states whose lesson is null.
    /// </summary>
    private IEnumerable<TutorialLesson> LessonsThatAre(bool isStarted, bool isComplete) => tutorialStatuses
        .Where(state => state.isStarted == isStarted && state.isComplete == isComplete)
        .Select(state => state.tutorialLesson)
        .OfType<TutorialLesson>();

    private Dictionary<string, int> IndexTutorialStates()
    {
        // Has to come before the numbering, since each removal moves the later entries forward.
        tutorialStatuses.RemoveAll(state => string.IsNullOrEmpty(state.tutorialUID));
        Dictionary<string, int> positions = [];
        foreach (var (position, state) in tutorialStatuses.Index())
        {
            // The first state with a uid wins; a repeated one is logged and stays in the list,
            // where the counts still see it but GetTutorialState does not reach it.
            if (!positions.TryAdd(state.tutorialUID, position))
            {
                Log.Error("PlayerData(GetTutorialState): TutorialStates already contains key " +
                    $"'{state.tutorialUID}' when checking entry #{position}");
            }
        }
        return positions;
    }
}
