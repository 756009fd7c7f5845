namespace Brindlemark.Game.Content;

/// <summary>Rules that name items by text or uid must name ones that exist.</summary>
internal sealed class RulesCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var condition in content.All<HasItemCondition>())
        {
            foreach (var error in condition.Validate())
                report.Error(condition, error);
        }

        foreach (var rule in content.All<WorldLocationCondition>())
        {
            List<string> errors = [];
            rule.Validate(errors);
            errors.ForEach(error => report.Error(rule, error));
        }
    }
}
