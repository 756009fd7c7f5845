/*
 * Mends the crafters and heroes of the game in place and readies them for play. RepairCrafters and
 * RepairHeroes validate each unit, clear what refers to nothing and hand its skills to TrimSkills;
 * PrepareHeroes and StartUnits deal with lists, gear and running fights. Equipment whose template
 * is gone is reported through Survives, which adds to errors. RepairRequest can end a job, so
 * RecoverOpeningContainers has to follow RepairCrafters to find a container left behind.
 */
namespace Brindlemark.Game.Save;

// Crafters and heroes whose profession or class is missing from the catalogue stay and keep its uid, so that they are
// complete again in an edition that has it. Until then nothing is taken from them for want of learning points, which
// depend on it.
internal sealed partial class GameRepair
{
    private IEnumerable<ItemInstance> EquippedItems => game.heroes.SelectMany(Equipment);

    /// <summary>
    /// Evaluated lazily, so each pass sees the slots as they are at that moment.
    /// </summary>
    private static IEnumerable<ItemInstance> Equipment(HeroData hero) =>
        hero.equipmentSlots.Where(slot => !slot.isEmpty).Select(slot => slot.item!);

    private void RepairCrafters()
    {
        foreach (var crafter in game.crafters)
        {
            crafter.Validate();
            if (crafter.currentCraftingRequest is { } request)
                RepairRequest(crafter, request);
            if (crafter.crafterTemplate.uid == crafter.crafterTemplateUID)
                TrimSkills(crafter.skills, () => crafter.learningPointsAvailable);
        }
    }

    private static void RepairRequest(CrafterData crafter, CraftingRequest request)
    {
        if (string.IsNullOrEmpty(request.crafterId))
        {
            Log.Info("Resetting crafting due to missing crafterID in the request for " +
                $"Crafter:{crafter.crafterId} and Item UID:{request.currentUniqueItemId}");
            crafter.ResetCrafting();
            return;
        }
        foreach (var slot in request.ingredientsSupplied)
        {
            if (slot.quantity == 0)
                slot.Empty();
            else
                slot.itemDetails.Validate();
        }
    }

    /// <summary>
    /// Takes back the latest skills while they cost more points than there are. The first one stays, and so does any
    /// whose loss would free no point.
    /// </summary>
    private static void TrimSkills(List<SkillAcquiredDetails> skills, Func<int> pointsAvailable)
    {
        // Walks from the newest skill down to index 1 and asks for the points anew after each
        // removal, so pointsAvailable must count from this very list. Skills costing 2, 2 and 0
        // with 3 points start at -1: taking the third leaves -1, so it goes back in its place;
        // taking the second gives 1 and the loop ends.
        for (var i = skills.Count - 1; i > 0 && pointsAvailable() is < 0 and var before; i--)
        {
            var record = skills[i];
            skills.RemoveAt(i);
            if (pointsAvailable() <= before)
                skills.Insert(i, record);
        }
    }

    private void PrepareHeroes()
    {
        foreach (var hero in game.heroes)
        {
            hero.skills.RemoveAll(skill => skill.heroSkill is null);
            hero.InitLists();
            foreach (var item in Equipment(hero).Where(item => item.isQuestItem && !hero.isOnExpedition))
                item.ResetToEmpty();
        }
    }

    private void RepairHeroes()
    {
        foreach (var hero in game.heroes)
        {
            hero.ValidateHero();
            hero.activeEffects.ForEach(effect => effect.AssignTo(hero));
            hero.equipmentSlots.ForEach(slot => RepairEquipment(hero, slot));
            if (hero.expeditionId != HeroData.NOT_ON_EXPEDITION_ID
                && game.GetExpeditionById(hero.expeditionId, false) is null)
                hero.ClearExpeditionData(hero.expeditionId, false);
            if (hero.heroClass is not null)
                TrimSkills(hero.skills, () => hero.learningPointsAvailable);
        }
    }

    private void RepairEquipment(HeroData hero, EquipmentSlotItem slot)
    {
        // A slot without an item gets a blank one silently; an item of unknown kind is replaced
        // likewise, but after Survives has noted an error. Either way slot.item is not null
        // afterwards.
        if (slot.item is not { templateUID.Length: > 0 } item
            || !Survives(item, $"Hero Equipment: Hero '{Markup.Literal(hero.heroName)}' -"))
        {
            slot.item = new ItemInstance();
            return;
        }
        foreach (var effect in item.attackEffects.Concat(item.consumeEffects).Concat(item.equipEffects))
            effect.AssignTo(item);
    }

    private void StartUnits()
    {
        foreach (var hero in game.heroes)
        {
            hero.Init();
            // Heroes on an expedition keep their gear and are not recalculated; only Init runs for
            // them.
            if (hero.isOnExpedition)
                continue;
            if (hero.heroClass is not null)
                EquippingUtils.ReturnItemsBeyondSkill(hero);
            hero.RecalculateHeroDetails(null, false, true);
        }
        foreach (var expedition in game.activeExpeditions)
        {
            if (expedition.combatSession is { isCombatFinalized: false } combat)
                combat.SetupSidesAndDictionary();
        }
        game.crafters.ForEach(crafter => crafter.Init());
    }

    private void RaiseEquipmentPrices()
    {
        foreach (var item in EquippedItems)
        {
            // The price only goes up: 80 against a price of 100 for this quality becomes 100,
            // while 130 stays 130. Without a template there is nothing to compare with.
            if (item.itemTemplate is { } template)
                item.itemPrice =
                    Math.Max(item.itemPrice, QualitySystem.GetPriceForQuality(item.itemQualityInt, template.itemPrice));
        }
    }
}
