namespace Brindlemark.Game.Model.Conditions;

/// <summary>
/// Asks for a crafter of some profession, level, occupation and skills, or for one of another profession.
/// </summary>
public sealed class HasCrafterOfTypeCondition : GameCondition
{
    public List<CrafterTemplate> crafterTemplates = [];

    /// <summary>Only "Equal" is of use: "NotEqualTo" holds as soon as somebody else is hired, too.</summary>
    public RuleComparison comparison;
    public int minLevel;
    public int maxLevel = 999;

    /// <summary>Has nothing to do, nor finished work to collect.</summary>
    public bool isIdle;

    /// <summary>Is at work. With both off, either will do.</summary>
    public bool isCrafting;

    /// <summary>Has learned all of these.</summary>
    public List<LearnableSkill> hasSkills = [];

    public override bool EvaluateCondition() => comparison switch
    {
        RuleComparison.Equal => PlayerData.instance.crafters.Exists(crafter =>
            crafterTemplates.Contains(crafter.crafterTemplate) && CheckLevelAndStatus(crafter) && CheckSkills(crafter)),
        RuleComparison.NotEqualTo => PlayerData.instance.crafters.Exists(crafter =>
            crafterTemplates.Exists(profession => profession != crafter.crafterTemplate)),
        _ => ConditionEvaluatorUtility.Refuse($"HasCrafterOfTypeCondition: '{name}' is incorrectly configured!"),
    };

    public bool CheckLevelAndStatus(CrafterData crafter) =>
        crafter.learningLevel >= minLevel && crafter.learningLevel <= maxLevel
        && ((!isIdle && !isCrafting)
            || (isIdle && !crafter.isCrafting && !crafter.isCraftingComplete)
            || (isCrafting && crafter.isCrafting));

    public bool CheckSkills(CrafterData crafter) => hasSkills.TrueForAll(skill => crafter.HasSkill(skill, true));
}
