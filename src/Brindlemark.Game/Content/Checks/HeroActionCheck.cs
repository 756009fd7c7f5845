namespace Brindlemark.Game.Content;

/// <summary>A move must be sound in itself, able to happen, and stand in the palette under its own phase.</summary>
internal sealed class HeroActionCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        var moves = content.All<HeroAction>().ToList();
        var taught = content.All<HeroClassDefinition>()
            .SelectMany(heroClass => heroClass.heroActions.Select(entry => entry.heroAction))
            .Concat(content.All<HeroSkill>().SelectMany(skill => skill.bestowedHeroActions)).ToHashSet();
        foreach (var move in moves)
        {
            foreach (var fault in move.FindFaults().Concat(FindPlanFaults(move, moves)).Concat(FindFightFaults(move)))
                report.Error(move, fault);
            if (!taught.Contains(move))
                report.Suggestion(move, "is known to no class and taught by no skill");
        }

        foreach (var trigger in content.All<HeroActionTrigger>())
        {
            if (Glossary.GetGlossaryEntry(trigger.glossaryKey) is null)
                report.Error(trigger, $"the codex has no '{trigger.glossaryKey}', which its help opens");
            if (!TakesTwoValues(trigger.sliderHeadingFormat))
                report.Error(trigger, "sliderHeadingFormat may hold {0} and {1} only");
        }
    }

    private static IEnumerable<string> FindPlanFaults(HeroAction move, List<HeroAction> moves)
    {
        if (move.fallbackActionToTry != "" && !moves.Exists(other => other.heroActionName == move.fallbackActionToTry))
            yield return $"falls back on '{move.fallbackActionToTry}', which is no move";
        if (move.targetingProfile is { } usual && !move.allowedTargetingProfiles.Contains(usual))
            yield return "does not allow its own targetingProfile";
        if (move.maxInstancesPerPlan > 1 && move.actionCoolDownRounds > 0)
            yield return "may stand in a plan twice, but only the first entry's cooldown is read";
        if (moves.Find(other => other.listedPhase < move.listedPhase
            && other.displaySortOrder >= move.displaySortOrder) is { } earlier)
            yield return $"needs a higher displaySortOrder than {earlier.name}, whose phase comes first";
    }

    private static IEnumerable<string> FindFightFaults(HeroAction move)
    {
        if (move is HeroAttackAction { resistanceType: ResistanceType.none })
            yield return "needs a resistanceType: 'none' walks past armour";
        if (move is HeroAttackAction { useRightHand: false, useLeftHand: false })
            yield return "strikes with neither hand";
        if (move is HeroAttackAction { requireTwoHandedWeapon: true } and not { useRightHand: true, useLeftHand: true })
            yield return "asks for a two-handed weapon, but does not use both hands";
        foreach (var kind in (move as IItemUsingHeroAction)?.usableItemTemplates ?? [])
        {
            if (!kind.equippableLocations.Contains(EquipmentSlotType.BeltSlot1))
                yield return $"uses {kind.name}, which does not go on a belt";
        }
    }

    private static bool TakesTwoValues(string format)
    {
        try
        {
            return System.Text.CompositeFormat.Parse(format).MinimumArgumentCount <= 2;
        }
        catch (FormatException)
        {
            return false;
        }
    }
}
