namespace Brindlemark.Game.Content;

/// <summary>
/// Moves and targeting profiles ask only what a fight can answer; a condition of any other kind would always hold.
/// </summary>
internal sealed class FightConditionCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var move in content.All<HeroAction>())
            CheckAll(move, move.usageConditions);
        foreach (var profile in content.All<TargetingProfile>())
            CheckAll(profile, profile.targetConditions);

        void CheckAll(Asset asker, List<GameCondition> conditions)
        {
            foreach (var condition in conditions.Where(condition => !IsForFights(condition)))
                report.Error(asker, $"no fight asks a {condition.GetType().Name}, so '{condition.name}' always holds");
        }
    }

    private static bool IsForFights(GameCondition condition) => condition is HeroGameCondition
        or CombatSessionGameCondition or CombatantOrderedParticipantGameCondition
        or CombatOrderedParticipantHasActiveEffectGameCondition;
}
