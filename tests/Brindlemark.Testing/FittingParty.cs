namespace Brindlemark.Testing;

/// <summary>
/// Heroes of a place's level, in gear of three quarters of that level, without perks and with empty belts.
/// </summary>
/// <param name="Plain">Percent of fights won and of health lost with the standard attack alone.</param>
/// <param name="Tidy">The same with the members' moves in their plans.</param>
public sealed partial record FittingParty(
    string Place, int Level, (int Won, int Lost) Plain, (int Won, int Lost) Tidy, FittingParty.Member[] Members)
{
    /// <summary>Of what they wear; plain unless given.</summary>
    public int Quality { get; init; }

    public static FittingParty At(string place) => All.Single(party => party.Place == place);

    /// <returns>The six places of the party.</returns>
    public HeroData?[] Enlist(TestGame game, bool isTidy)
    {
        var party = new HeroData?[ExpeditionData.PARTY_PLACES];
        foreach (var member in Members)
        {
            var hero = game.Enlist(member.Class, member.Class, Level);
            Equip(game, hero, member);
            hero.SetPlan([.. Split(isTidy ? member.Moves : ""), "Standard Attack"]);
            party[Array.IndexOf(party, null, member.Row == 1 ? 0 : 3)] = hero;
        }

        return party;
    }

    /// <summary>
    /// One fight of the rested party against the place's first group; those that come after a victory do not count.
    /// </summary>
    public CombatSession Fight(TestGame game, HeroData?[] party, int seed) => Fight(
        game, party, seed, game.Location(Place).possibleMOBGroups
            .First(group => !group.requiredConditions.OfType<WorldLocationVictoryCondition>().Any()).mobGroup!);

    public static CombatSession Fight(TestGame game, HeroData?[] party, int seed, MOBGroup monsters)
    {
        Chance.Seed(seed);
        Array.ForEach(party, hero => hero?.Rest());
        var rows = monsters.mobs
            .Select(row => (row.mobTemplate, Chance.Range(row.minQuantity, row.maxQuantity + 1)));
        return game.StartFight(game.MakeMonsters([.. rows]), party).FightOut();
    }

    /// <returns>Percent of the fights won, and of the party's health lost in the mean.</returns>
    public (double Won, double Lost) Trial(TestGame game, HeroData?[] party, int fights)
    {
        var (won, lost) = (0, 0.0);
        for (var seed = 0; seed < fights; seed++)
        {
            var fight = Fight(game, party, seed);
            won += fight.isHeroVictory ? 1 : 0;
            lost += 1 - (double)fight.heroes.Sum(hero => hero.currentHealth) / fight.heroes.Sum(hero => hero.maxHealth);
        }

        return (100.0 * won / fights, 100 * lost / fights);
    }

    // Each skill counts as learned as early as it may be.
    private void Equip(TestGame game, HeroData hero, Member member)
    {
        foreach (var skill in Split(member.Skills).Select(name => SkillDatabase.instance.GetSkillByName(name)!))
            hero.skills.Add(new(skill.uid, skill.minSkillHolderLevel, skill.skillCost, "", ""));
        foreach (var slot in hero.equipmentSlots.Where(slot => !slot.isEmpty))
            hero.UnEquipItem(slot.item);
        foreach (var name in Split(member.Gear))
        {
            var isShield = game.Kind(name).itemSubtype == ItemSubtype.Weapon_Shield;
            game.Dress(hero, name, isShield ? EquipmentSlotType.WeaponLeft : null, Quality);
        }
    }

    private static string[] Split(string list) => list.Split(", ", StringSplitOptions.RemoveEmptyEntries);

    /// <param name="Row">1 is the front.</param>
    /// <param name="Moves">Those of a tidy plan, before the standard attack.</param>
    public sealed record Member(string Class, int Row, string Gear, string Skills, string Moves);
}
