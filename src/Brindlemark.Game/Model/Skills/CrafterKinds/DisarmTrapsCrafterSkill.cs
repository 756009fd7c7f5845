/*
 * Rolls once when a crafter opens a container, and on success marks its traps as found, credits
 * the crafter and, if the skill has a text for it, floats a message.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>A percent chance to disarm the listed containers when the crafter opens one.</summary>
public sealed class DisarmTrapsCrafterSkill : CrafterSkill
{
    public override void OnOpeningContainer(CrafterData crafter, ItemInstance container)
    {
        var draw = Chance.Range(0, 101);
        if (!CanTryToDisarm(container))
            return;
        var boost = ContainersLocksTraps.BoostAt(container, crafter, held => held.BoostsGroup(skillGroup), null);
        // A draw equal to the total still succeeds: factor 30 with boost 10 disarms on 40 but not
        // on 41. Failure leaves the container unmarked, so it can be tried again.
        if (skillFactor + boost < draw)
            return;

        container.isTrapsDetected = true;
        var trap = container.trapConfiguration?.GetTrapAppliedToContainer(null, container);
        container.trapsRemovedByUID = crafter.crafterId;
        if (skillAppliedToItemDescription == "")
            return;

        var message = FillItemMessage(skillAppliedToItemDescription, container, container.templateDisplayName)
            .Replace("%TRAPNAME%", trap?.name ?? "trap!")
            .Replace("%CRAFTERNAME%", Markup.Literal(crafter.crafterName));
        FloatingIconText.ShowFloatingIconText(FloatingIconText.GetSprite(TRAP_DISARMED_SPRITE), message, false, false);
    }
}
