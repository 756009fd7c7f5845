namespace Brindlemark.Game.Model.World;

/// <summary>A hero's or a crafter's attempt to disarm a container.</summary>
public static class ContainersLocksTraps
{
    /// <summary>
    /// Whether opening would set a trap off: none was disarmed, and not all of them are removal traps.
    /// </summary>
    public static bool IsArmedForOpening(ItemInstance container) =>
        string.IsNullOrEmpty(container.trapsRemovedByUID) && container.trapConfiguration is { hasOpeningTrap: true };

    /// <summary>Disarms the container when the actor's skill suffices, and sets its trap off when not.</summary>
    /// <returns>Whether a trap went off while a pick or a key was in the lock.</returns>
    public static bool DetectAndRemoveTraps(CombatSession? session, IGameEffectTarget heroOrCrafter,
        ItemInstance container,
        ItemInstance? lockPickOrKey, bool isRemoval)
    {
        if (container.itemTemplate is not ItemTemplateContainer || container.trapConfiguration is not { } traps
            || !string.IsNullOrEmpty(container.trapsRemovedByUID))
        {
            return false;
        }

        var skill = (heroOrCrafter as ISkillLearner)?.GetHighestSkillInGroup(HeroSkill.SKILLGROUP_DETECTTRAPS);
        if (skill is not null && skill.itemTemplates.Contains(container.itemTemplate)
            && (int)skill.skillFactor
                + BoostAt(container, heroOrCrafter, boost => boost.skillsToBoost.Contains(skill), session)
                >= container.constantItemPercentage)
        {
            Disarm(session, heroOrCrafter, container, skill);
            return false;
        }

        if (isRemoval)
            traps.SpringTrapOnRemoval(session, heroOrCrafter, container);
        else
            traps.SpringTrap(session, heroOrCrafter, container, -1);
        return lockPickOrKey is not null;
    }

    public static bool DetectAndRemoveTrapsWhenRemovingContainer(CombatSession? session, HeroData hero,
        ItemInstance container) =>
        DetectAndRemoveTraps(session, hero, container, null, isRemoval: true);

    /// <summary>Has the party pick up its trapped finds; only a rogue looks before lifting.</summary>
    public static void HandleTrappedLoot(CombatSession session, ExpeditionData expedition)
    {
        foreach (var item in expedition.lootItems.ConvertAll(stack => stack.itemDetails))
        {
            // Chosen anew for each, since a trap may have killed the last one.
            if (expedition.highestRogueWithDisarmOrPartyLeader is not { } handler)
                return;
            if (item.itemTemplate is not { isContainer: true } || !string.IsNullOrEmpty(item.trapsRemovedByUID))
                continue;
            if (handler.heroClass?.uid == HeroClassDefinition.ROGUE_CLASS_UID)
                DetectAndRemoveTrapsWhenRemovingContainer(session, handler, item);
            else
                item.trapConfiguration?.SpringTrapOnRemoval(session, handler, item);
        }
    }

    /// <summary>Deals with the traps of a lock that is being picked; the lock itself stays as it is.</summary>
    public static void PickLock(CombatSession? session, IGameEffectTarget heroOrCrafter, ItemInstance container,
        ItemInstance? lockPickOrKey) =>
            DetectAndRemoveTraps(session, heroOrCrafter, container, lockPickOrKey, isRemoval: false);

    /// <summary>What boosts add to a look at a trap, which spends one use however many looks it takes.</summary>
    public static int BoostAt(
        ItemInstance container, IGameEffectTarget actor, Predicate<SkillBoostGameEffect> helps,
        CombatSession? session) =>
        actor.GetActiveEffects().ConsultSkillBoosts(actor, helps, session, container.boostsUsedOnTrap);

    private static void Disarm(
        CombatSession? session, IGameEffectTarget actor, ItemInstance container, LearnableSkill skill)
    {
        container.isTrapsDetected = true;
        container.trapsRemovedByUID = actor.uniqueId;
        var message = skill.SkillAppliedToItemDescription(container, "%HERONAME%", "%CRAFTERNAME%")
            .Replace("%CRAFTERNAME%", Markup.Literal(actor.effectTargetName));
        if (session is null)
            FloatingIconText.ShowFloatingIconText(FloatingIconText.DISARMTRAPS_SPRITE, message, false, false);
        else
            session.AddCombatLogEntry(message);
    }
}
