namespace Brindlemark.Game.Model.Combat;

/// <summary>Waits until the hero has at most this share of health.</summary>
public sealed class HeroActionHealthPercentTrigger : HeroActionPercentTrigger
{
    public override float GetValueForInstruction(HeroData hero, HeroActionInstruction instruction) =>
        instruction.rawTriggerValue;

    public override bool TriggerConditionMet(
        HeroData hero, CombatantOrderedParticipant target, HeroActionInstruction instruction) =>
        instruction.rawTriggerValue >= PercentLeft(hero);
}
