namespace Brindlemark.Game.Model.Conditions;

/// <summary>
/// Asks for a crafter of some profession, level, occupation and skills, or for one of another profession.
/// </summary>
public sealed class HasCrafterOfTypeCondition : GameCondition
{
    public List<CrafterTemplate> crafterTemplates = [];
    public RuleComparison comparison;
    public int minLevel;
    public int maxLevel = 999;
    public bool isIdle;
    public bool isCrafting;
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
