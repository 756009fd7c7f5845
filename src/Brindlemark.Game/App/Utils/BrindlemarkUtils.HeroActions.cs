namespace Brindlemark.Game.App;

// Which actions a hero knows, whether a plan can fight, and what cures an effect.
public static partial class BrindlemarkUtils
{
    /// <returns>The uids of the class's actions, then of those taught besides or given by skills.</returns>
    public static List<string> HeroKnownActions(HeroData hero, bool enforceRequiredSkills)
    {
        var ofClass = (hero.heroClass?.heroActions ?? [])
            .Where(entry => hero.level >= entry.availableAtLevel).Select(entry => entry.heroAction);
        var taught = hero.additionalKnownHeroActions.Select(HeroClassDatabase.GetHeroActionByUID).OfType<HeroAction>();
        var ofSkills = hero.skills.SelectMany(record => record.heroSkill?.bestowedHeroActions ?? []);
        return [.. ofClass.Concat(taught).Concat(ofSkills)
            .Where(action => !enforceRequiredSkills || hero.HasSkills(action.requiredHeroSkills, true))
            .Select(action => action.uid).Distinct()];
    }

    /// <summary>A plan can fight when it holds an attack that may be used in any round.</summary>
    public static bool IsHeroBattlePlanValid(BattlePlan? currentBattlePlan)
    {
        if (currentBattlePlan is null)
            return false;
        if (currentBattlePlan.heroActions is null)
            currentBattlePlan.Reset();
        return currentBattlePlan.heroActions!.Exists(instruction => instruction.heroAction
            is HeroAttackAction { isPreCombatAction: false, isFinalizeOnlyAction: false, onlyUseInFirstRound: false });
    }

    public static int CountHeroActionInstancesInPlan(BattlePlan battlePlan, string actionUID) =>
        battlePlan.heroActions.Count(instruction => instruction.heroActionUID == actionUID);

    public static List<ItemTemplate> GetItemsThatCure(string effectUID)
    {
        var cures = GameEffectDatabase.instance.GameEffects.OfType<RemoveOtherGameEffect>()
            .Where(cure => cure.CanRemove(effectUID)).Select(cure => cure.uid).ToHashSet();
        return ItemDatabase.instance.itemTemplates.FindAll(template =>
            template.consumeEffects.Exists(effect => cures.Contains(effect.uid)));
    }

    public static List<HeroAction> GetActionsThatCure(string effectUID) =>
        HeroClassDatabase.instance.heroActions.FindAll(action => action is HeroRemoveEffectsAction
            && action.bestowEffectChancePayloads.Exists(payload =>
                payload.gameEffects.Exists(effect => effect.uid == effectUID)));
}
