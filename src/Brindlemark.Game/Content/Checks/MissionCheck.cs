namespace Brindlemark.Game.Content;

/// <summary>Finds missions that are never drawn, never made, paid wrongly, or that would read badly.</summary>
internal sealed class MissionCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var reward in content.All<MissionRewardDefinition>())
        {
            foreach (var fault in reward.Validate())
                report.Error(reward, Markup.Strip(fault));
        }
        if (MissionDatabase.instance is not { } catalogue)
            return;

        foreach (var (definition, fault) in catalogue.Validate())
            report.Error(definition, fault);
        foreach (var definition in catalogue.missionDefinitions)
        {
            if (!catalogue.missionPossibilities.Exists(entry =>
                    entry.missionDefinition == definition && entry.probability > 0))
                report.Suggestion(definition, "has no weight in the catalogue, and so is never offered");
            foreach (var fault in Faults(definition))
                report.Error(definition, fault);
        }
    }

    private static IEnumerable<string> Faults(MissionDefinition definition)
    {
        if (!MissionGoals.Rows.TryGetValue(definition.missionType, out var goal))
            yield return $"its type {definition.missionType} has no row in {nameof(MissionGoals)}";
        else if (goal.IsOutOfReach)
            yield return $"missions of type {definition.missionType} can never be completed";
        if (!CanMakeMissions(definition))
            yield return "lacks a picker, a parameter or a list that its kind needs, or has a type of another kind";
        foreach (var reward in definition.possibleRewards)
        {
            if (!reward.supportedMissionTypes.Contains(definition.missionType))
                yield return $"its reward '{reward}' does not support the type {definition.missionType}";
        }
        foreach (var word in definition.missionDescriptions.SelectMany(text => text.UnknownPlaceholders()))
            yield return $"{word} would be shown as it is written";
        if (definition.inProgressDescriptionString.Replace("{0}", "").Replace("{1}", "").AsSpan().ContainsAny('{', '}'))
            yield return "its progress line may only hold {0} and {1}";
    }

    private static bool CanMakeMissions(MissionDefinition definition) => definition switch
    {
        WorldMissionDefinition { randomWorldLocation: null } => false,
        ExploreLocationMissionDefinition => definition.missionType is MissionType.Exploration,
        EscortToLocationMissionDefinition => definition.missionType is MissionType.EscortMission,
        KillMOBsMissionDefinition kind => kind is { missionType: MissionType.Bounty, quantityValueParameter: not null },
        MissingPersonMissionDefinition => definition is
        {
            missionType: MissionType.MissingPerson, npcGiverClasses: [_, ..], npcTargetClasses: [_, ..],
        },
        RecoverItemMissionDefinition kind => kind is
        {
            missionType: MissionType.ItemRecovery, itemTemplateParameter: not null, npcGiverClass: [_, ..],
        },
        RecoverLootFromLocationMissionDefinition kind => kind is
        {
            missionType: MissionType.FindXItemsInLoot or MissionType.FindXGoldOfItemsInLoot,
            quantityValueParameter: not null, allowedItemTypes: [_, ..],
        },
        CraftItemsMissionDefinition kind =>
            kind is { missionType: MissionType.SpecificItemCrafting, itemTemplateToCraft: not null },
        SellSpecificItemToNPCsMissionDefinition kind => kind.itemTemplateParameter is not null,
        TradeMissionDefinition kind => kind.quantityValueParameter is not null,
        HireCrafterOrHeroMissionDefinition => definition.missionType is MissionType.HireCrafter or MissionType.HireHero
            || MissionGoals.Rows.GetValueOrDefault(definition.missionType) is { LastLevel: not null },
        _ => true,
    };
}
