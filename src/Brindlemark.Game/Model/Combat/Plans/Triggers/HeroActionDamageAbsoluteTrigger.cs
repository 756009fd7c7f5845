namespace Brindlemark.Game.Model.Combat;

/// <summary>Waits until the target has lost at least so much health.</summary>
public sealed class HeroActionDamageAbsoluteTrigger : HeroActionAbsoluteTrigger
{
    public override float GetDefaultValue(HeroData hero) => 25;

    public override bool TriggerConditionMet(
        HeroData hero, CombatantOrderedParticipant target, HeroActionInstruction instruction) =>
        instruction.rawTriggerValue <= target.damageSuffered;
}
