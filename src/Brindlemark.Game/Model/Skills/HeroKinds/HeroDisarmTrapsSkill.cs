/*
 * Sends each looted container after a combat through OnOpeningContainer, which compares numbers
 * instead of drawing, and tells of success in the combat log, or as floating text when there is no
 * session.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>
/// Takes the traps off looted containers whose <see cref="ItemInstance.constantItemPercentage"/> its factor reaches.
/// </summary>
public sealed class HeroDisarmTrapsSkill : HeroSkill
{
    public override void OnFinalizingCombat(HeroData hero, CombatSession session, ExpeditionData expeditionData)
    {
        if (!session.isCombatFinalized || !session.isLootAssigned)
        {
            Log.Error(
                $"HeroDisarmTrapsSkill(OnFinalizingCombat): The skill '{name}' has been called at the wrong point.");
        }
        foreach (var container in LootedContainers(expeditionData))
            OnOpeningContainer(hero, container, session);
    }

    public void OnOpeningContainer(HeroData hero, ItemInstance container, CombatSession? session)
    {
        if (!CanTryToDisarm(container))
            return;
        var boost = ContainersLocksTraps.BoostAt(container, hero, held => held.BoostsGroup(skillGroup), session);
        // Reaching the percentage is enough: factor 40 with boost 5 disarms a container at 45 but
        // not one at 46.
        if (skillFactor + boost < container.constantItemPercentage)
            return;

        // CanTryToDisarm refuses a container once this is set, so the first hero to succeed gets
        // the credit and later ones neither try nor report.
        container.isTrapsDetected = true;
        container.trapsRemovedByUID = hero.uniqueUnitId;
        var templateName = session is null ? container.templateDisplayName : container.itemTemplateName;
        var message = FillHeroMessage(skillAppliedToItemDescription, hero, container, templateName);
        if (session is null)
            FloatingIconText.ShowFloatingIconText(
                FloatingIconText.GetSprite(TRAP_DISARMED_SPRITE), message, false, false);
        else
            session.combatLog.Add(message);
    }
}
