namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares a named member of one hero or, asked without one, of any hired hero.</summary>
public sealed class HeroPropertyGameCondition : HeroGameCondition, IAsksMemberByName
{
    /// <summary>A member of HeroData, letter for letter: "level", "currentHealth".</summary>
    public string heroDataProperty = "";

    /// <summary>Whether that is a field or a property.</summary>
    public HeroDataPropertyType heroDataPropertyType;
    public RuleComparison comparison;

    /// <summary>As a text, also for a number.</summary>
    public string comparisonValue = "";

    public MemberQuestion Question => new([typeof(HeroData)], Kind, heroDataProperty, comparison, comparisonValue);

    private AttributeType Kind =>
        heroDataPropertyType == HeroDataPropertyType.Field ? AttributeType.Field : AttributeType.Property;

    public override bool EvaluateCondition() => PlayerData.instance?.heroes.Exists(EvaluateCondition) ?? false;

    public override bool EvaluateCondition(HeroData? hero)
    {
        if (hero is null)
        {
            Log.Error($"HeroPropertyGameCondition: hero value has not been loaded for '{name}'!");
            return false;
        }
        if (debugCondition)
        {
            Log.Info($"Evaluating HERO condition '{name}' for hero '{hero.heroName}' " +
                $"a level {hero.level} {hero.heroClassName}");
            Log.Info($"Property is {heroDataProperty}");
            Log.Info("hero existance is True!");
        }
        return ConditionEvaluatorUtility.Evaluate(hero, Kind, heroDataProperty, comparison, comparisonValue);
    }
}
