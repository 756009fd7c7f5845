namespace Brindlemark.Game.Model.Combat;

/// <summary>Waits until the target has at most so much health.</summary>
public sealed class HeroActionHealthAbsoluteTrigger : HeroActionAbsoluteTrigger
{
    public override float GetDefaultValue(HeroData hero) => MathF.Round(hero.maxHealth / 2f);

    public override bool TriggerConditionMet(
        HeroData hero, CombatantOrderedParticipant target, HeroActionInstruction instruction) =>
        instruction.rawTriggerValue >= target.currentHealth;
}
