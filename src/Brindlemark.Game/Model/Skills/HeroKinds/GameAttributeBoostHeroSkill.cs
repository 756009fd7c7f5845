namespace Brindlemark.Game.Model.Skills;

/// <summary>Raises a hero's attributes at once, and further with each level from the second after learning.</summary>
public class GameAttributeBoostHeroSkill : HeroSkill
{
    public virtual void ApplyBoostIfConditionsMet(HeroData hero, int learnedLevel, GameAttributes collector,
        bool isArmor, bool isWeapon)
    {
        collector.AddAttributes(baseAttributeBoost, isWeapon, isArmor);
        for (var level = learnedLevel + 2; level <= hero.learningLevel; level++)
            collector.AddAttributes(perLevelAttributeBoost, isWeapon, isArmor);
    }
}
