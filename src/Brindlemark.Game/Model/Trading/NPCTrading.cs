namespace Brindlemark.Game.Model.Trading;

/// <summary>The rules of trade with customers, and what the crafters' skills add to them.</summary>
public static partial class NPCTrading
{
    /// <summary>The least share of its price for which anything changes hands.</summary>
    public const float LOWEST_BARGAINING_PERCENTAGE = 0.8f;
    public const int LEVELS_FOR_NEXT_SLOT = 5;
    public const int NPC_ITEMSLOTS_MINIMUM = 3;
    public const int NPC_ITEMSLOTS_MAXIMUM = 25;
    public const float UPPER_EXPERIENCE_LIMIT = 0.25f;
    public const float LOWER_EXPERIENCE_LIMIT = 0.1f;

    /// <summary>Seconds between two arrival checks.</summary>
    public static float arrivalCheckFrequency;

    /// <summary>Taken off the time between checks and added to the chance of an arrival.</summary>
    public static int percentReductionInNPCArrivalChecking;
    public static int additionalNPCSlots;

    /// <summary>Percent added to the bounds of every purse.</summary>
    public static int additionalWealthPerLevel;
    public static int npcDesireItemCount;
    public static int npcInventoryQuantityModifier;
    public static int npcInventoryQualityModifier;

    /// <summary>The largest and the smallest share of a level's experience that a customer gains at a time.</summary>
    public static float tradingUpperExperienceLimit;
    public static float tradingLowerExperienceLimit;

    public static void CalculateNPCArrivalValues(float baseFrequency, float minFrequency)
    {
        percentReductionInNPCArrivalChecking = additionalNPCSlots = additionalWealthPerLevel = 0;
        npcDesireItemCount = npcInventoryQuantityModifier = npcInventoryQualityModifier = 0;
        (tradingUpperExperienceLimit, tradingLowerExperienceLimit) = (UPPER_EXPERIENCE_LIMIT, LOWER_EXPERIENCE_LIMIT);
        if (PlayerData.instance is { } game)
        {
            foreach (var skill in CustomerSkills(game))
                skill.EvaluateSkillImpactOnNPCTrading();
        }
        var reduction = percentReductionInNPCArrivalChecking / 100f * baseFrequency;
        arrivalCheckFrequency = Math.Max(baseFrequency - reduction, minFrequency);
    }

    /// <summary>Every skill that bears on customers, once for each crafter who has learned it.</summary>
    public static IEnumerable<NPCModifierCrafterSkill> CustomerSkills(PlayerData game) =>
        game.crafters.SelectMany(crafter => crafter.skills).Select(learned => learned.skill)
            .OfType<NPCModifierCrafterSkill>();

    /// <summary>How many stacks the customer brings or looks at.</summary>
    public static int GetNPCMaximumItemsCount(NPC npc) => Math.Min(
        NPC_ITEMSLOTS_MAXIMUM, additionalNPCSlots + (npc.level - 1) / LEVELS_FOR_NEXT_SLOT + NPC_ITEMSLOTS_MINIMUM);

    /// <summary>A place on the counter with nothing on it.</summary>
    public static ItemQuantity EmptyPlace() => new() { internalIndex = -1 };

    private static List<ItemQuantity> Padded(IEnumerable<ItemQuantity> stacks, int size)
    {
        var places = stacks.Take(size).ToList();
        while (places.Count < size)
            places.Add(EmptyPlace());
        return places;
    }
}
