namespace Brindlemark.Game.Model.Tutorial;

/// <summary>All lessons; of several that are due, the one that stands first plays.</summary>
[ContentFolder("guidance/catalogue")]
public sealed class LessonCatalogue : Asset
{
    public static LessonCatalogue instance = null!;

    /// <summary>Greets the very first start. It also heads the tutorials, so every new game has it.</summary>
    public TutorialLesson? welcomeTutorial;

    /// <summary>Stories that wait for a fight stand early here, for their moment passes with the next one.</summary>
    public List<TutorialLesson> tutorials = [];
    public List<TutorialLesson> storiesAndGuides = [];

    protected internal override void HandleLoaded() => instance = this;
}
