namespace Brindlemark.Game.Model.Heroes;

// Start-up, pause and the repair of a hero that was saved against other content.
public sealed partial class HeroData
{
    private const int HIRE_TIME_SPREAD_SECONDS = 1440;

    /// <summary>Supplies what an older or hand-edited saved game lacks.</summary>
    public void InitLists()
    {
        heroMOBTemplateHistory ??= [];
        equipmentSlots ??= [];
        activeEffects ??= [];
        battlePlans ??= [];
        _heroMOBBonuses ??= [];
        additionalKnownHeroActions ??= [];
        heroPerks ??= [];
        _skills ??= [];
        _pronouns ??= new();
        if (string.IsNullOrEmpty(heroClassUID))
            heroClassUID = heroClass?.uid ?? "";

        foreach (var type in Enum.GetValues<EquipmentSlotType>())
        {
            if (!equipmentSlots.Exists(slot => slot.slotType == type))
                equipmentSlots.Add(new EquipmentSlotItem { slotType = type });
        }

        equipmentSlots = [.. equipmentSlots.OrderBy(slot => slot.slotType)];

        // A two-handed weapon is saved once for each hand. Both must hold the same object again, or an effect would be
        // put on it, or wear off, in one hand only.
        if (hasTwoHandedWeapon)
            GetSlotByType(EquipmentSlotType.WeaponLeft).item = ItemIn(EquipmentSlotType.WeaponRight);
    }

    /// <summary>Once for each record and run. Time while the game was closed does not count as idle time.</summary>
    public void Init()
    {
        if (isInitialized)
            return;

        isInitialized = true;
        _lastIdleTimeCommenced = -1;
        ListenToEvents();
        InitLists();
        OnAppStarted();
    }

    public void OnAppStarted()
    {
        CheckIdleStatus();
        foreach (var record in heroPerks.ToArray())
            record.perk?.OnAppStartup(this, record);
    }

    /// <summary>Stops the idle clock, so that time away is never idle time.</summary>
    public void OnAppPaused()
    {
        CheckIdleStatus();
        foreach (var record in heroPerks.ToArray())
            record.perk?.OnAppPaused(this, record);
        _lastIdleTimeCommenced = -1;
    }

    /// <summary>Brings the record in line with the catalogues; the attributes are rebuilt afterwards.</summary>
    public void ValidateHero()
    {
        InitLists();
        if (hireTimeSeconds == 0)
            hireTimeSeconds = BrindlemarkUtils.currentTimeInSeconds - Chance.Range(0, HIRE_TIME_SPREAD_SECONDS);
        RepairPlans();
        RepairSkills();

        heroPerks.RemoveAll(record => string.IsNullOrEmpty(record.perkUID) || record.perk is null);
        heroPerks.ForEach(record => record.ownerUID = uniqueId);
        _heroMOBBonuses.RemoveAll(bonus =>
            string.IsNullOrEmpty(bonus.sourceUID) || string.IsNullOrEmpty(bonus.sourceType));
        CheckExpiredEffects(null, expireTimeEffects: true);
        prestigeLevel = Math.Max(prestigeLevel, 1);
        RepairLastWorldViewed();
    }

    private void RepairPlans()
    {
        EnsurePlans(1);
        foreach (var (index, plan) in battlePlans.Index())
        {
            plan.heroActions ??= [];
            if (index == 0 && plan.heroActions.Count == 0)
                plan.Reset();
            if (string.IsNullOrEmpty(plan.name))
                plan.name = $"Plan #{index + 1}";
            plan.heroActions.ForEach(instruction => instruction.Validate(this));
        }

        KeepAttacksInPlans();
    }

    private void RepairSkills()
    {
        if (heroClass is not { } definition)
            return;

        _skills.RemoveAll(record =>
            SkillOf(record) is not { } skill || !(definition.SkillInTrees(skill) || IsStartingSkill(skill)));
        GrantStartingSkills();
        _skills.RemoveAll(record => record.levelAcquired > level);
    }

    private void RepairLastWorldViewed()
    {
        if (WorldDatabase.GetWorldByUID(lastWorldViewed) is not { isDungeon: true })
            return;

        if (!isOnExpedition)
            LeaveDungeonMap();
        else if (expedition is { } trip)
            lastWorldViewed = trip.worldUID;
        else
            ClearExpeditionData(_expeditionId, true);
    }

    /// <summary>Turns a hero who is outside away from a dungeon's map, from which no other can be reached.</summary>
    private void LeaveDungeonMap()
    {
        if (WorldDatabase.GetWorldByUID(lastWorldViewed) is { isDungeon: true } dungeon)
            lastWorldViewed = dungeon.exitLastViewedWorld?.uid ?? "";
    }
}
