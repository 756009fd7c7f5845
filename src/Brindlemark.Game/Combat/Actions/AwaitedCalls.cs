/*
 * Answers calls on targeting profiles, the combat system, seats, sides, monster actions and heroes
 * with fixed values such as null, false, an empty list, 0, 1 or true, whatever the arguments.
 * Nothing here reads or changes the fight. C# binds a call to a type's own applicable member
 * before it looks at extensions, so these are reached only where the type has none that fits.
 */
namespace Brindlemark.Game.Combat;

// What the moves ask of the rounds, the blows and the targeting. A real member takes the place of each by itself.
internal static class AwaitedCalls
{
    extension(TargetingProfile profile)
    {
        public CombatantOrderedParticipant? ObtainTarget(
            CombatSession session, CombatantOrderedParticipant attacker, HeroActionInstruction? entry, int range) => null;

        public static List<CombatantOrderedParticipant> GetTargetsFromExtent(
            CombatantOrderedParticipant target, TargetingExtentProfile extent) => [];
    }

    extension(CombatSystem)
    {
        public static bool HeroAttackEnemy(CombatSession session, ICombatUnit attacker, HeroAttackAction action,
            ICombatUnit target, EquipmentSlotType slot) => false;

        public static List<CombatantOrderedParticipant> ObtainTargetList(CombatSession session,
            CombatantOrderedParticipant attacker, CombatantOrderedParticipant target, TargetingExtentProfile extent) => [];
    }

    extension(CombatantOrderedParticipant seat)
    {
        public int rangeToOtherCombatant(CombatantOrderedParticipant other) => 1;
        public void AddUsedItem(EquipmentSlotType slot, ItemInstance item, int quantity) { }
        public void AddBeltItemToRecoverAfterCombat(ItemInstance item) { }
        public void RemoveActiveEffectById(CombatSession session, string id) { }
        public ActiveEffect? GetActiveEffectByUniWithIDStartingWith(string unitId, string id) => null;
    }

    extension(CombatSide side)
    {
        public int liveMemberCount => 0;
    }

    extension(MOBActionInstance action)
    {
        // Writing is accepted and dropped, so a read gives "" even straight after an id was set.
        public string lastTargetId { get => ""; set { } }
    }

    /// <summary>
    /// True for any uid and round, so no cooldown holds a hero back through this call.
    /// </summary>
    public static bool IsCooledDown(this HeroData hero, string uid, int round) => true;
}
