/*
 * Evaluates both lists of conditions when started, against the first hired hero where a condition
 * needs one, and logs a line for each answer.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>A developer's aid: writes the answers of some conditions to the log when it comes on screen.</summary>
public sealed class RuleTester : Behaviour
{
    public List<GameCondition> testRules = [];
    public List<HeroGameCondition> testHeroRules = [];

    protected override void HandleStarted()
    {
        // The pattern fails for missing player data, a missing hero list and an empty one alike,
        // and then nothing is logged.
        if (PlayerData.instance?.heroes is not [var hero, ..])
            return;

        Log.Info("<color=yellow>**** TEST RULES ****</color>");
        foreach (var rule in testRules)
        {
            // These sit among the ordinary conditions but ask about a hero, so they need the
            // overload that takes one.
            var answer = rule is HeroPropertyGameCondition ofHero
                ? ofHero.EvaluateCondition(hero)
                : rule.EvaluateCondition();
            Log.Info($"<b>Rule '{rule.name}'</b> value is <b><i>{answer}</i></b>");
        }

        foreach (var rule in testHeroRules)
            Log.Info($"<b>Hero Rule '{rule.name}'</b> value is <b><i>{rule.EvaluateCondition(hero)}</i></b>");
    }
}
