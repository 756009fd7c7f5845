/*
 * After a combat, compares the bare skill factor with each listed container not yet sniffed,
 * records the hero on those it reveals, and logs a message for success and failure alike.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>
/// Reveals what is in looted containers whose <see cref="ItemInstance.constantItemPercentage"/> its factor reaches.
/// </summary>
public sealed class HeroSniffContainersSkill : HeroSkill
{
    public override void OnFinalizingCombat(HeroData hero, CombatSession session, ExpeditionData expeditionData)
    {
        foreach (var container in LootedContainers(expeditionData))
        {
            // LootedContainers yields only items that have a template; while itemTemplates is
            // empty, every container is skipped.
            if (container.isSniffed || !itemTemplates.Contains(container.itemTemplate!))
                continue;
            var isRevealed = skillFactor >= container.constantItemPercentage;
            if (isRevealed)
                container.snifferUID = hero.uniqueUnitId;
            var message = isRevealed ? skillAppliedToItemDescription : skillNotAppliedToItemDescription;
            session.combatLog.Add(FillHeroMessage(message, hero, container, container.itemTemplateName));
        }
    }
}
