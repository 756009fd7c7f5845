using System.Text.RegularExpressions;
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Content;

/// <summary>Every lesson can start and be played to its end, and names only what the screens have.</summary>
public sealed class LessonCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        var listed = content.All<LessonCatalogue>()
            .SelectMany(catalogue => catalogue.tutorials.Concat(catalogue.storiesAndGuides)).ToList();
        foreach (var lesson in content.All<TutorialLesson>())
        {
            if (listed.Count(other => other == lesson) != 1)
                report.Error(lesson, "must stand once in the lists of the lessons' catalogue");
            if (lesson.steps.Count == 0)
                report.Error(lesson, "needs a step");
            foreach (var (index, step) in lesson.steps.Index())
            {
                foreach (var fault in FaultsOfFlow(lesson, step).Concat(FaultsOfNames(step)))
                    report.Error(lesson, $"step {index + 1} {fault}");
            }
        }
    }

    private static IEnumerable<string> FaultsOfFlow(TutorialLesson lesson, TutorialStep step)
    {
        var isLast = step == lesson.steps[^1];
        var waitsForPress = step.allowedOtherObjects.Exists(entry => entry.advancesStep && entry.allowInteractions);
        if (step.conditions.Count > 0 && !lesson.allowResume)
            yield return "waits for conditions, which needs allowResume";
        if (isLast && (step.allowedOtherObjects.Exists(entry => entry.allowInteractions)
            || step.onStartStepBroadcast.Exists(IsOutlining)))
            yield return "is the last, which lets no touch through";
        if (step.allowedOtherObjects.Exists(entry => entry is { showHighlight: true, allowInteractions: false }))
            yield return "outlines a control that it lets no touch through to";
        if (!isLast && !step.showNextStepButton && !waitsForPress)
            yield return "has neither a Next button nor a control that goes on";
        if (!isLast && !step.showNextStepButton && !(step.allowQuitTutorial && lesson.CanBeQuit))
            yield return "cannot be left should its control be missing";
    }

    private static IEnumerable<string> FaultsOfNames(TutorialStep step)
    {
        var controls = step.allowedOtherObjects.Select(entry => entry.otherObjectName);
        foreach (var name in controls.Where(name => !LessonControls.Exists(name)))
            yield return $"names '{name}', which no screen has{Spelling.Hint(name, LessonControls.All())}";
        foreach (var call in step.onStartStepBroadcast.Concat(step.onFinishStepBroadcast).Where(IsUnanswered))
            yield return $"calls '{call.targetObject}.{call.broadcastMethod} {call.methodArgument}' in vain";
        if (step.locationToStuff is { location: null } or { group: null } or { lootDrop: null } or { evaluator: null })
            yield return "needs a place, a group of monsters, loot and an evaluator for its fight";

        var terms = Regex.Matches(step.stepInstructions, "<color=white>(.*?)</color>")
            .Select(match => Markup.Strip(match.Groups[1].Value))
            .Except(step.glossaryLinks.Select(link => link.glossaryEntry))
            .Concat(step.glossaryLinks.Select(link => link.glossaryKey));
        foreach (var term in terms.Where(term => Glossary.GetGlossaryEntry(term) is null))
            yield return $"links to '{term}', which the codex lacks";
    }

    private static bool IsOutlining(TutorialBroadCastMethod call) => call.broadcastMethod
        is nameof(TutorialUI.HighlightWorldMap) or nameof(TutorialUI.HighlightLearnableSkillNodes);

    /// <summary>A screen bears the name of its class; a named control can be of any class.</summary>
    private static bool IsUnanswered(TutorialBroadCastMethod call) =>
        !ContentSchema.KindsOf(typeof(Component)).Any(type =>
            (type.Name == call.targetObject || LessonControls.Exists(call.targetObject))
            && call.MethodOf(type) is not null)
        || (call.broadcastMethod == nameof(TutorialUI.HighlightWorldMap)
            && ContentLibrary.Current.Find<WorldLocation>(call.methodArgument) is null);
}
