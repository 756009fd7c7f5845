namespace Brindlemark.Game.Model.Effects;

/// <summary>Tries to open a locked container, by a roll or by strength against its lock.</summary>
public sealed class UnlockContainerGameEffect : GameEffect
{
    private const string SKILL_GROUP = "Lockpicking";

    /// <summary>
    /// The effect's amount is a chance in percent. When off, it is strength, held against the lock's.
    /// </summary>
    public bool isRandomChance;

    /// <summary>Adds what the opener's tonics do for lock picking; needs the next one.</summary>
    public bool includeActiveEffectPickLockBoosts;

    /// <summary>Adds the opener's skill at locks to the strength.</summary>
    public bool includePickLockSkillFactor;

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (holder is not ItemInstance container)
        {
            ReportWrongHolder(holder, "an ItemInstance");
            return;
        }
        var skill = SkillOf(source);
        if (container.isUnlocked)
        {
            Describe(combatLogEffectWearsOffMessage).LogTo(combatSession);
            return;
        }

        var amount = QualityBasedEffectAmount(record.sourceItemQuality);
        var isOpen = isRandomChance ? Rolls(amount) : skill + amount >= container.constantItemPercentage;
        container.isUnlocked = isOpen;
        if (combatSession is not null)
        {
            Describe(isOpen ? combatLogEffectWearsOffMessage : combatLogEffectAppliedMessage).LogTo(combatSession);
            return;
        }
        if (isOpen)
            PlayApplySound();
        Describe(isOpen ? combatLogEffectAppliedMessage : combatLogResistedMessage).Toast(container.sprite);

        EffectMessage Describe(string message) => new EffectMessage(message).Target(container).Source(source)
            .With("targettemplatename", container.itemTemplateName);
    }

    private float SkillOf(IGameUnit? opener) => !includePickLockSkillFactor ? 0 : opener switch
    {
        HeroData hero => hero.GetHighestSkillFactorInGroup(SKILL_GROUP, includeActiveEffectPickLockBoosts),
        CrafterData crafter => crafter.GetHighestSkillFactorInGroup(SKILL_GROUP, includeActiveEffectPickLockBoosts),
        _ => 0,
    };
}
