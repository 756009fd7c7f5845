namespace Brindlemark.Game.Model.Tutorial;

/// <summary>All lessons; of several that are due, the one that stands first plays.</summary>
[ContentFolder("guidance/catalogue")]
public sealed class LessonCatalogue : Asset
{
    public static LessonCatalogue instance = null!;

    /// <summary>Greets the very first start. It also heads the tutorials, so every new game has it.</summary>
    public TutorialLesson? welcomeTutorial;

    /// <summary>Stories about a fight stand early in the list, since they can only play until the next fight.</summary>
    public List<TutorialLesson> tutorials = [];
    public List<TutorialLesson> storiesAndGuides = [];

    protected internal override void HandleLoaded() => instance = this;
}
