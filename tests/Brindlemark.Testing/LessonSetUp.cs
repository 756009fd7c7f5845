namespace Brindlemark.Testing;

/// <summary>Chooses which lessons a visit meets.</summary>
public static class LessonSetUp
{
    /// <summary>Makes these the only lessons of this run.</summary>
    public static void TeachOnly(params TutorialLesson[] lessons)
    {
        var catalogue = LessonCatalogue.instance;
        (catalogue.welcomeTutorial, catalogue.tutorials, catalogue.storiesAndGuides) = (null, [.. lessons], []);
        TutorialManager.instance?.LoadTutorialKeys();
        TutorialManager.instance?.LoadTutorialIndex(true);
    }
}
