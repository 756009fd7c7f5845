namespace Brindlemark.Game.Model.Combat;

/// <summary>A trigger that looks at the share of health that the acting hero has right now, in percent.</summary>
public abstract class HeroActionPercentTrigger : HeroActionTrigger
{
    /// <summary>The slider's lower end, in percent.</summary>
    public float minValueRelativePercent = 1;

    /// <summary>The slider's upper end, in percent.</summary>
    public float maxValueRelativePercent = 99;

    protected override bool isInWholeNumbers => true;

    public override float minValue(HeroData hero) => minValueRelativePercent;

    public override float maxValue(HeroData hero) => maxValueRelativePercent;

    public override float GetDefaultValue(HeroData hero) => 50;

    protected static float PercentLeft(HeroData hero) => 100f * hero.currentHealth / hero.maxHealth;

    protected override float InHealth(HeroData hero, HeroActionInstruction instruction) =>
        MathF.Floor(instruction.rawTriggerValue * hero.maxHealth / 100);
}
