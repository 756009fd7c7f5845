namespace Brindlemark.Game.Tutorial;

/// <summary>A lesson, as far as conditions and the saved game know it.</summary>
[ContentFolder("guidance/lessons")]
public sealed class TutorialLesson : Asset
{
    public string tutorialTitle = "New Lesson";
    public string uid = "";
    public TutorialType tutorialType;
    public List<GameCondition> conditions = [];
    public List<TutorialStep> steps = [];
}
