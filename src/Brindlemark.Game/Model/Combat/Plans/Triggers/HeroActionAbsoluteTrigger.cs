namespace Brindlemark.Game.Model.Combat;

/// <summary>A trigger that counts the target's points of health, on a scale as long as the hero's own.</summary>
public abstract class HeroActionAbsoluteTrigger : HeroActionTrigger
{
    /// <summary>The slider's lower end, in points of health.</summary>
    public float minValueOffset = 1;

    /// <summary>How many points below the hero's own most health the slider ends.</summary>
    public float maxValueOffset = 1;

    protected override bool isInWholeNumbers => true;

    public override float minValue(HeroData hero) => minValueOffset;

    public override float maxValue(HeroData hero) => hero.maxHealth - maxValueOffset;
}
