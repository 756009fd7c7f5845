namespace Brindlemark.Game.Model.World;

// What the party has found at its present location.
public sealed partial class ExpeditionData
{
    public int combatEvaluation { get => _combatEvaluation; set => _combatEvaluation = value; }
    public int lootGold { get => _lootGold; set => _lootGold = Math.Max(value, 0); }

    /// <summary>A room of a dungeon gives its loot only once.</summary>
    public List<ItemQuantity> lootItems
    {
        get => isInClearedRoom ? [] : _lootItems ??= [];
        set => _lootItems = value;
    }

    /// <summary>How many more free slots the finds need at home. A dungeon's bag takes whatever comes.</summary>
    public int slotsMissingForLoot => _isDungeon || _isClaimed ? 0 : SlotsMissingAtHome(lootItems);

    /// <summary>The table that the party set out for, whatever waits at the location by now.</summary>
    public WorldLocationLootDrop? lootDrop =>
        WorldDatabase.GetLootDropByUID(_lootDropUID) ?? worldLocation?.currentLootDrop;

    private bool isInClearedRoom => _isDungeon && clearedLocationUIDs.Contains(_worldLocationUID);

    /// <summary>Scores the won fight, and draws its finds and its gold.</summary>
    public void AssignLoot()
    {
        if (_combatSession is not { } session || worldLocation is not { } location)
            return;

        var evaluator = location.combatSessionEvaluator ?? location.combatEvaluator;
        _combatEvaluation = (int)MathF.Floor(evaluator?.EvaluateCombatSession(session) ?? 0);
        (_lootItems, _lootGold) = ([], 0);
        if (session.survivingHeroCount < 1 || isInClearedRoom)
            return;

        var gold = 0;
        lootDrop?.GrabLoot(location, _combatEvaluation, session.heroes, session.MOBInstances, _lootItems, ref gold);
        var bonus = session.heroes.Where(hero => hero.currentHealth > 0).Select(hero => hero.bonusGold).Append(0).Max();
        lootGold = (int)MathF.Ceiling((bonus + 100) / 100 * gold);
        lootGoldMultiple = 1; // A dungeon's rooms are paid one by one.
        var found = lootGold;
        ApplyLootEffects(session);
        lootGold = Math.Max(lootGold, (int)MathF.Ceiling(lootGoldMultiple * found));
    }

    /// <summary>Takes over a result that was reached without this record's own fight.</summary>
    public void ResolveQuestCombat(List<ItemQuantity> theLootItems, List<string> combatLog, int theGold,
        int numberOfPlayersLeftAlive, int roundOfCombat) => (_lootItems, _lootGold) = (theLootItems, theGold);

    public ExpeditionLootEffectExecution GetLootEffectExecutionForItem(string searchItemInstanceUID,
        string searchEffectUID)
    {
        var execution = lootEffects.Find(entry =>
            entry.itemInstanceID == searchItemInstanceUID && entry.effectUID == searchEffectUID);
        if (execution is null)
            lootEffects.Add(execution = new(searchItemInstanceUID, searchEffectUID));
        return execution;
    }

    private static int SlotsMissingAtHome(List<ItemQuantity> items) => Math.Max(0,
        PlayerData.instance.inventory.countSlotsRequiredForItems(items)
        - PlayerData.instance.inventory.FreeSlotsCount());

    private void ApplyLootEffects(CombatSession session)
    {
        var held = session.heroSide.liveMembers.Select(member => member.heroData).OfType<HeroData>()
            .SelectMany(hero => hero.activeEffects, (hero, record) => (Hero: hero, Record: record))
            .Where(pair => pair.Record.gameEffect is ExpeditionLootEffect).ToList();
        foreach (var (hero, record) in held)
            ((ExpeditionLootEffect)record.gameEffect!).CustomEffectLogic(session, null, hero, record);
        foreach (var execution in lootEffects.Where(execution => execution.logDescription != ""))
            session.AddCombatLogEntry(execution.logDescription);

        // A trip is counted at the end of its fight, before the loot is drawn. An effect with one trip left would wear
        // off before the next loot, so it ends here.
        foreach (var (hero, record) in held)
        {
            if (record is { effectDurationUnit: EffectTimeUnit.expedition, effectDuration: <= 1, isWarmedUp: true })
                record.ExpireEffectOn(hero, session);
        }
    }
}
