namespace Brindlemark.Game.Model.Effects;

/// <summary>Counts towards skill groups whenever its holder's skill in one of them is asked for.</summary>
public sealed class SkillBoostGameEffect : GameEffect
{
    /// <summary>One skill of each group whose use it helps, by the effect's amount.</summary>
    public List<LearnableSkill> skillsToBoost = [];

    public bool BoostsGroup(string skillGroup) => skillsToBoost.Exists(skill => skill.skillGroup == skillGroup);

    /// <summary>Who has none of the skills would hold it in vain.</summary>
    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose) => RefuseWhen(
        holder is ISkillLearner learner
        && !skillsToBoost.Exists(skill => learner.GetHighestSkillInGroup(skill.skillGroup) is not null),
        holder, combatLogResistedMessage) ?? base.TakingRefusal(holder, dose);

    /// <summary>Being held is all that this kind has to do.</summary>
    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => EffectWearsOffLogic(combatSession, holder, source, record, forcedByRevive);

    public override string Validate() => skillsToBoost switch
    {
        null => "SkillBoostGameEffect is missing skill to Boost!",
        [] => "SkillBoostGameEffect has no entries in the skills to boost list!",
        _ => base.Validate(),
    };
}
