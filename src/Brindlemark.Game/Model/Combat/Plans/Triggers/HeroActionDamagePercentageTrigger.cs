namespace Brindlemark.Game.Model.Combat;

/// <summary>Waits until the hero has lost at least this share of health.</summary>
public sealed class HeroActionDamagePercentageTrigger : HeroActionPercentTrigger
{
    public override bool TriggerConditionMet(
        HeroData hero, CombatantOrderedParticipant target, HeroActionInstruction instruction) =>
        instruction.rawTriggerValue <= 100 - PercentLeft(hero);
}
