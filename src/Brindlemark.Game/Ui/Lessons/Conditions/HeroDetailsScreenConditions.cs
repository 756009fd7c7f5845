/*
 * Matches the wanted status and the current hero as one pair; without a hero only ANY holds.
 */
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Asks what the hero on the details screen is doing.</summary>
public sealed class HeroDetailsScreenConditions : GameCondition
{
    public HeroStatus heroStatusCheck;

    /// <summary>
    /// An expedition outranks health: at 0 health a hero on one is Exploring, not Dead.
    /// </summary>
    public override bool EvaluateCondition() => (heroStatusCheck, HeroDetailsView.instance?.currentHero)
        is (HeroStatus.ANY, _)
        or (HeroStatus.Idle, { isOnExpedition: false, currentHealth: > 0 })
        or (HeroStatus.Exploring, { isOnExpedition: true })
        or (HeroStatus.Dead, { isOnExpedition: false, currentHealth: <= 0 });
}
