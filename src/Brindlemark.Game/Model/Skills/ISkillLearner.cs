namespace Brindlemark.Game.Model.Skills;

/// <summary>A hero or a crafter, as one who learns skills.</summary>
public interface ISkillLearner
{
    string learnerName { get; }

    /// <summary>The name of the learner's profession or hero class.</summary>
    string learnerTemplateName { get; }

    List<SkillAcquiredDetails> skills { get; }

    /// <param name="skillNameOrUID">The skill's shown name or its uid.</param>
    /// <param name="allowBestowed">Whether a skill counts that is only lent by a worn item.</param>
    bool HasSkill(string skillNameOrUID, bool allowBestowed);

    bool HasSkill(LearnableSkill skill, bool allowBestowed);

    int learningPointsAvailable { get; }

    int learningLevel { get; }

    /// <summary>Whether experience can still bring a level that is not earned yet, claimed or not.</summary>
    bool canEarnLevels { get; }

    /// <summary>Whether any skill is held that a reset would take away.</summary>
    bool hasSkillsToForget { get; }

    float learningPointsPerLevel { get; set; }

    /// <summary>Learns, pays and records. A cost of -1 is the skill's own, a level of 0 the learner's own.</summary>
    bool LearnSkill(string skillNameOrUID, int skillCostOverride, string bestowingEquipmentUID, int levelOverride);

    /// <summary>The uids of the further skills that the profession or class asks for before this one.</summary>
    List<string> LearnerSkillDependencies(string skillUID);

    float GetHighestSkillFactorInGroup(string skillGroup, bool includeBoostEffects);

    LearnableSkill? GetHighestSkillInGroup(string skillGroup);

    /// <summary>What held effects add to the group. Asking uses up one use of a limited effect.</summary>
    int GetSkillGroupBoostEffect(string skillGroup, CombatSession? session);
}
