namespace Brindlemark.Game.Model.Conditions;

/// <summary>What a location's rule asks of a party: skills, class, level and equipment. An empty test passes.</summary>
public sealed class HeroRuleRequirements
{
    /// <summary>Has no effect.</summary>
    public string Description = "";

    /// <summary>Of whom it asks what follows.</summary>
    public HeroRuleType ruleType;
    public List<HeroSkill> requiredHeroSkills = [];

    /// <summary>One of these classes.</summary>
    public List<HeroClassDefinition> heroClass = [];

    /// <summary>At least this level; 0 for any.</summary>
    public int minLevel;

    /// <summary>How many of the next field's items must be worn.</summary>
    public EquipmentRuleConditions equipmentRuleType;
    public List<ItemTemplateRequirement> equippedItems = [];

    /// <summary>Empty places are passed over; the first hero present leads.</summary>
    public bool EvaluateConditions(IEnumerable<HeroData?> party)
    {
        var heroes = party.OfType<HeroData>().ToList();
        return heroes is [var leadHero, ..] && EvaluateSkills(heroes, leadHero) && EvaluateClass(heroes, leadHero)
            && EvaluateLevel(heroes, leadHero) && EvaluateEquipment(heroes, leadHero);
    }

    public bool EvaluateSkills(List<HeroData> heroes, HeroData leadHero) =>
        requiredHeroSkills.TrueForAll(skill => Applies(heroes, leadHero, hero => hero.HasSkill(skill, true)));

    public bool EvaluateClass(List<HeroData> heroes, HeroData leadHero) =>
        heroClass.Count == 0 || Applies(heroes, leadHero, hero => heroClass.Contains(hero.heroClass!));

    public bool EvaluateLevel(List<HeroData> heroes, HeroData leadHero) =>
        minLevel <= 0 || Applies(heroes, leadHero, hero => hero.level >= minLevel);

    public bool EvaluateEquipment(List<HeroData> heroes, HeroData leadHero) =>
        equippedItems.Count == 0 || Applies(heroes, leadHero, EvaluateHeroEquipmentRule);

    public bool EvaluateHeroEquipmentRule(HeroData hero)
    {
        int Worn(IEnumerable<ItemTemplateRequirement> items) =>
            items.Count(item => EquippingUtils.IsItemEquipped(hero, item));

        var groups = equippedItems.GroupBy(item => item.groupId);
        return equippedItems.Count == 0 || equipmentRuleType switch
        {
            EquipmentRuleConditions.HasAtLeastOneOf => Worn(equippedItems) > 0,
            EquipmentRuleConditions.HasExactlyOneOf => Worn(equippedItems) == 1,
            EquipmentRuleConditions.HasAllOf => Worn(equippedItems) == equippedItems.Count,
            EquipmentRuleConditions.AtLeastOneFromEachGroup => groups.All(group => Worn(group) > 0),
            EquipmentRuleConditions.HasOnlyOneFromEachGroup => groups.All(group => Worn(group) == 1),
            _ => true,
        };
    }

    /// <summary>Reports unknown items, and brings the names of the known ones up to date.</summary>
    public void Validate(List<string> errors, Asset parentCondition)
    {
        foreach (var (index, item) in equippedItems.Index())
        {
            var where = $"specified for equipment #{index} in rule {parentCondition.name}";
            if (string.IsNullOrEmpty(item.templateUID))
                errors.Add($"No item template UID {where}");
            else if (ItemDatabase.GetTemplateByUID(item.templateUID) is { } template)
                item.itemTemplateName = template.itemName;
            else
                errors.Add($"No matching item template for UID '{item.templateUID}' {where}");
        }
    }

    private bool Applies(List<HeroData> heroes, HeroData leadHero, Predicate<HeroData> test) => ruleType switch
    {
        HeroRuleType.LeadHero => test(leadHero),
        HeroRuleType.AnyHero => heroes.Exists(test),
        HeroRuleType.NoHero => !heroes.Exists(test),
        HeroRuleType.AllHeroes => heroes.TrueForAll(test),
        _ => true,
    };
}
