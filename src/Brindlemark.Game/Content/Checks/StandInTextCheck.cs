/*
 * Compares a text field of each record with the value that a newly constructed record of the same
 * class has there, and reports a match as text that nobody wrote. Each call of Find covers one
 * field of one class and of the classes derived from it, since All also returns those.
 */
namespace Brindlemark.Game.Content;

/// <summary>Finds texts that nobody has written, in whose place a player would read "New Mob Name".</summary>
internal sealed class StandInTextCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        Find<MOBTemplate>(nameof(MOBTemplate.MOBName), monster => monster.MOBName);
        Find<MOBTemplate>(nameof(MOBTemplate.MOBNamePlural), monster => monster.MOBNamePlural);
        Find<MOBTemplate>(nameof(MOBTemplate.shortDescription), monster => monster.shortDescription);
        Find<MOBTemplate>(nameof(MOBTemplate.longDescription), monster => monster.longDescription);
        Find<MOBActionTemplate>(nameof(MOBActionTemplate.actionVerb), action => action.actionVerb);
        Find<HeroAction>(nameof(HeroAction.actionVerb), action => action.actionVerb);
        Find<HeroClassDefinition>(nameof(HeroClassDefinition.className), heroClass => heroClass.className);
        Find<TutorialLesson>(nameof(TutorialLesson.tutorialTitle), lesson => lesson.tutorialTitle);

        void Find<T>(string field, Func<T, string> read) where T : Asset, new()
        {
            var standIn = read(new T());
            foreach (var record in content.All<T>().Where(record => read(record) == standIn))
                report.Error(record, $"has no {field}, so players would read '{standIn}'");
        }
    }
}
