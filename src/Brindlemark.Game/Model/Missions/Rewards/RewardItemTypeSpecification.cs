namespace Brindlemark.Game.Model.Missions;

/// <summary>How a reward's items are chosen. Quantity, quality and levels are multiples of a basis.</summary>
public sealed class RewardItemTypeSpecification
{
    /// <summary>Where some are named, the types and the three switches are not read.</summary>
    public List<ItemTemplate> specificTemplates = [];

    /// <summary>Draws among these types; with none, among all.</summary>
    public List<ItemType> itemTypes = [];

    /// <summary>Draws among containers, too.</summary>
    public bool allowContainers;

    /// <summary>Draws among what stacks, too.</summary>
    public bool allowGeneric;

    /// <summary>Draws among single pieces, too.</summary>
    public bool allowNonGeneric;

    /// <summary>The items' level is a multiple of its basis, from this to the next.</summary>
    public float minLevelMultiple;
    public float maxLevelMultiple;
    public RewardCalculationBasis levelCalculationBasis;

    /// <summary>
    /// Only for the basis SuppliedGameParameterValue; so with the next one, and those of quantity and quality.
    /// </summary>
    public GameParameterValue? minLevelCalculationParameter;
    public GameParameterValue? maxLevelCalculationParameter;
    public int absoluteMinLevel = 1;
    public int absoluteMaxLevel = 50;

    /// <summary>How many levels there are to choose from at least.</summary>
    public int minLevelRange = 1;

    /// <summary>
    /// The quantity is a multiple of its basis, drawn between this and the next; 0 in both for no items.
    /// </summary>
    public float minQuantity;
    public float maxQuantity;   // 0: no items
    public RewardCalculationBasis quantityCalculationbasis = RewardCalculationBasis.Random;
    public GameParameterValue? quantityCalculationParameter;

    /// <summary>
    /// The fewest and, in the next field, the most. Set them: equal limits fix the quantity, and both are 0.
    /// </summary>
    public int absoluteMinQuantity;
    public int absoluteMaxQuantity;

    /// <summary>The quality is a multiple of its basis, drawn between this and the next.</summary>
    public float minQuality;
    public float maxQuality;
    public RewardCalculationBasis qualityCalculationbasis = RewardCalculationBasis.Random;
    public GameParameterValue? qualityCalculationParameter;

    private bool admitsAnything =>
        itemTypes.Count + specificTemplates.Count > 0 || allowContainers || allowGeneric || allowNonGeneric;

    /// <summary>One stack, or none.</summary>
    public List<RewardItemQuantity> SelectedRewardItems(ActiveMission mission)
    {
        if (!admitsAnything || maxQuantity <= 0)
            return [];
        var (quantity, quality) = (RewardQuantity(mission), RewardQuality(mission));
        if (DecideItemTemplate(mission) is not { } kind)
        {
            Log.Info("MissionRewardDefinition(SelectedRewardItems): "
                + $"Mission {mission.missionUID}-{mission.missionName} - NO ITEM FOUND!");
            return [];
        }

        if (!kind.isGeneric || kind.isUniqueItem)
            quantity = 1;
        // The board promises the very quality in which the goods will be handed over.
        quality = CraftingAndLootSystem.LootQuality(kind, quality);
        return quantity > 0 ? [new() { quantity = quantity, templateUID = kind.uid, quality = quality }] : [];
    }

    public int RewardQuantity(ActiveMission mission) => new RewardAmount(
        minQuantity, maxQuantity, quantityCalculationbasis, quantityCalculationParameter,
        absoluteMinQuantity, absoluteMaxQuantity).DrawFor(mission);

    public int RewardQuality(ActiveMission mission) => new RewardAmount(
        minQuality, maxQuality, qualityCalculationbasis, qualityCalculationParameter,
        QualitySystem.QUALITY_LOWER_LIMIT, QualitySystem.QUALITY_UPPER_LIMIT).DrawFor(mission);

    /// <summary>A band that is too narrow is widened, upward even beyond the absolute limit.</summary>
    public (int Least, int Most) DecideRewardLevel(ActiveMission mission)
    {
        var least = Math.Max(Level(minLevelMultiple, minLevelCalculationParameter), absoluteMinLevel);
        var most = Math.Min(Level(maxLevelMultiple, maxLevelCalculationParameter), absoluteMaxLevel);
        var narrowest = Math.Max(1, minLevelRange);
        if (most - least >= narrowest)
            return (least, most);
        var half = Maths.RoundToInt(narrowest * .5f);
        least = Math.Max(least - half, absoluteMinLevel);
        return (least, Math.Max(most + half, least + narrowest));

        int Level(float multiple, GameParameterValue? parameter) => Maths.RoundToInt(
            multiple * MissionRewardDefinition.RewardCalculationValue(mission, levelCalculationBasis, parameter));
    }

    /// <summary>Of named kinds, any will do when none has a fitting level.</summary>
    public ItemTemplate? DecideItemTemplate(ActiveMission mission)
    {
        var (least, most) = DecideRewardLevel(mission);
        return specificTemplates.Count == 0
            ? ItemDatabase.GetRandomTemplate(itemTypes, least, most, allowContainers, allowGeneric, allowNonGeneric)
            : Picking.Draw(specificTemplates.FindAll(new LevelWindow(least, most).Contains))
                ?? Picking.Draw(specificTemplates);
    }
}
