/*
 * Matches each effect against the needs of its own kind and reports at most one fault for it.
 * FaultOf holds the rules that depend on the concrete type and passes the rest to the effect's own
 * Validate. A second pass looks at items, because the place of an item buff among the consume
 * effects cannot be seen from the effect alone.
 */
namespace Brindlemark.Game.Content;

/// <summary>Finds effects that lack what their kind needs in order to do anything, or to undo it again.</summary>
public sealed class EffectKindCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var effect in content.All<GameEffect>())
        {
            // An empty text means that no fault was found.
            if (FaultOf(effect) is { Length: > 0 } fault)
                report.Error(effect, fault);
        }
        foreach (var item in content.All<ItemTemplate>())
        {
            // The first consume effect is skipped because an item buff is allowed there. An item
            // gets one error however many misplaced buffs it has.
            if (item.consumeEffects.Skip(1).Any(effect => effect is ItemBuffGameEffect))
                report.Error(item, "an item buff works only as the first consume effect");
        }
    }

    /// <summary>
    /// The arms are tried from top to bottom and the first match wins, so an effect with two faults
    /// shows the second only once the first is mended. An effect caught by an arm does not reach
    /// Validate either. Limits differ by kind: an injury with maxNumberPerHero 1 is reported
    /// because a hero holds one less, which is 0, while a crafter's injury needs only
    /// maxNumberPerVictim 1.
    /// </summary>
    private static string FaultOf(GameEffect effect) => effect switch
    {
        GameAttributeBoostEffect { effectRepeatingUnit: not EffectTimeUnit.instant } =>
            "would add its attributes at every firing but take them back only once; let it fire at once",
        GameAttributeBoostEffect
        {
            // The policies listed here leave the added amount as it was, so that what is taken
            // back equals what was given. A new StackingPolicy value is reported until it is added
            // to this list.
            stackingPolicy: not (StackingPolicy.None or StackingPolicy.AddToDuration
                or StackingPolicy.TakesLargestDuration),
        } => "a policy that raises the magnitude takes back more than was added",
        InjuryGameEffect { maxNumberPerHero: < 2 } => "can never be held: a hero holds one less than maxNumberPerHero",
        CrafterInjuryGameEffect { maxNumberPerVictim: < 1 } => "can never be held: maxNumberPerVictim is 0",
        HealthStatusGameEffect { targetIsImmobilized: false } => "has no bestowedHealthStatus",
        LeechHealthGameEffect { leechAsAdditionalDamage: false } =>
            "would heal its source by the source's own wounds; set leechAsAdditionalDamage",
        LeechHealthGameEffect { effectRepeatingUnit: not EffectTimeUnit.instant } => "a leech fires at once",
        CrafterPostCraftingEffect { attributeToBoost: { Length: > 0 } name }
            when AttributeAccessor.Find(name) is null =>
            $"'{name}' is not an attribute",
        CrafterPostCraftingEffect
        {
            // All four must be unset together: a fixed name or any one of the random draws gives
            // the effect an attribute to work on. A name that is set but unknown was caught by the
            // arm above.
            attributeToBoost: "", randomAttribute: false, randomBonusAttribute: false,
            randomAttributeNotAlreadyZero: false,
        } => "names no attribute and no way to draw one",
        GrantExperienceOrSkillGameEffect { DoesAnything: false } => "grants nothing and resets nothing",
        GrantExperienceOrSkillGameEffect grant when grant.skillsToGrant.Find(IsUnknownSkill) is { } skill =>
            $"there is no skill '{skill}'",
        ExpeditionLootEffect { itemsEffected: [], isGoldFoundMultiplier: false, isExpeditionCostProfitMargin: false } =>
            "improves neither gold nor any item",
        BestowGameEffectsOnTargetGroup { gameEffectPayloads: [] } => "has no payloads",
        BestowGameEffectsOnTargetGroup { effectAmount: not 0 } or BestowGameEffectsOnTargetGroup { duration: not 0 } =>
            "when consumed, its amount and duration would replace those of its payloads; leave both 0",
        BestowGlobalBoostGameEffect { boost: null } => "names no boost",
        RemoveOtherGameEffect { effectsToRemove: [] } => "removes nothing",
        ItemBuffGameEffect { gameEffectToDeploy: null } or ItemBuffGameEffect { targetItemFilter: null } =>
            "needs both gameEffectToDeploy and targetItemFilter",
        ItemBuffGameEffect { gameEffectToDeploy: { duration: not 0, stackingClass: "" } } =>
            "its deployed effect has no stacking class, so it could be piled on one item without limit",
        CreateItemGameEffect { creationChances: [] } => "creates nothing",
        CreateItemGameEffect table when table.creationChances.Exists(row => row.itemTemplate is null) =>
            "a row of creationChances names no item",
        _ => effect.Validate(),
    };

    /// <summary>
    /// Effects may name a skill by uid or by skillName, compared exactly. The search goes through
    /// ContentLibrary.Current, not the library given to Check, so Current must already hold the
    /// skills.
    /// </summary>
    private static bool IsUnknownSkill(string nameOrUid) => !ContentLibrary.Current.All<LearnableSkill>()
        .Any(skill => skill.uid == nameOrUid || skill.skillName == nameOrUid);
}
