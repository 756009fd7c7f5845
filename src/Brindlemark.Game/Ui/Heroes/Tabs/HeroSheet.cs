/*
 * Turns a hero's numbers into the lines of text that the hero pages show. Its properties build
 * their lines anew on each read, so a later read picks up changes in the hero, though the class is
 * fixed when the sheet is made. Small helpers join a total, a bracket with a share of it and, for
 * figures that grow, the class's basis. The selectors passed to them pick one field, which can
 * then be read alike from the hero, the class's blocks or a sum of gear. Lent works out the share
 * that comes from gear and effects.
 */
using static Brindlemark.Runtime.Maths;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>
/// A hero's figures in words. Each is what a fight uses; the bracket behind it tells how much of it is a bonus.
/// </summary>
public sealed class HeroSheet(HeroData hero)
{
    /// <summary>
    /// The least critical multiple that is shown: a lower figure is raised to it, both in the
    /// hero's total and in the class's base.
    /// </summary>
    private const float LEAST_CRITICAL = BlowResolution.LEAST_CRITICAL_MULTIPLE;

    /// <summary>
    /// An empty definition replaces a missing class, so the properties below don't test for null.
    /// </summary>
    private readonly HeroClassDefinition kind = hero.heroClass ?? new HeroClassDefinition();

    private GameAttributes Start => kind.startingGameAttributes;

    private GameAttributes PerLevel => kind.perLevelGameAttributes;

    /// <summary>
    /// In the two per-round lines the whole count comes first, and the raw rate with its bonus
    /// follows to one decimal.
    /// </summary>
    public SheetLine[] Summary =>
    [
        new($"Class: {hero.heroClassName}") { Icon = kind.displaySprite },
        new($"Level: {hero.level}    XP: {hero.experience:N0}", "Levels"),
        new($"Atks per Rnd: {hero.attacksPerRound} ({hero.rawAttacksPerRound + hero.bonusAttacks:0.0})", "# Attacks"),
        new($"Defs per Rnd: {hero.defendsPerRound} ({hero.rawDefendsPerRound + hero.bonusDefends:0.0})", "# Defends"),
    ];

    /// <summary>The figures that grow with each level, as the hero's class has it.</summary>
    public SheetLine[] Growing =>
    [
        Bonused("Accuracy", hero.accuracy, hero.bonusAccuracy, curve => curve.bonusAccuracy),
        Bonused("Damage", hero.damage, hero.bonusDamage, curve => curve.bonusDamage),
        Bonused("Defense", hero.defense, hero.bonusDefense, curve => curve.bonusDefense),
        new($"Evade: {hero.evade + RoundToInt(hero.bonusEvade):0} {Bracket(hero.bonusEvade)}", "Evade",
            $"Base: {Start.bonusEvade:0} + {PerLevel.bonusEvade:0.0} per Lvl"),
        PerRound("Attacks", hero.attacksPerRound, hero.rawAttacksPerRound, block => block.bonusAttacks),
        PerRound("Defends", hero.defendsPerRound, hero.rawDefendsPerRound, block => block.bonusDefends),
        PerRound("Evades", hero.evadesPerRound, hero.rawEvadesPerRound, block => block.bonusEvades),
        new($"Crit.Chance: {hero.criticalChance + FloorToInt(hero.bonusCriticalChance):0}% " +
            Bracket(hero.bonusCriticalChance), "Critical Chance",
            $"Base: {Start.bonusCriticalChance:0.0}% + {PerLevel.bonusCriticalChance:0.0}% per Lvl"),
        new($"Crit.Damage: x{CriticalMultiple:0.00} {Bracket(hero.bonusCriticalDamage)}", "Critical Damage",
            $"Base: x{Math.Max(Start.bonusCriticalDamage, LEAST_CRITICAL):0.0} + " +
            $"{PerLevel.bonusCriticalDamage:0.0} per Lvl"),
        new($"Max Health: {hero.maxHealth} {Bracket(hero.bonusHP - Lent(block => block.bonusHP))}", "",
            $"Base: {Start.bonusHP,2} + {PerLevel.bonusHP:0.0} per Lvl"),
    ];

    /// <summary>
    /// Learning Points shows points spent over the total, with the unspent ones in the bracket: 10
    /// in total with 3 available reads 7/10 and a bracket of 3. The bracket of Command leaves out
    /// what learned skills give, though the total includes it.
    /// </summary>
    public SheetLine[] Others =>
    [
        new($"Initiative: {hero.initiative} {Bracket(hero.bonusInitiative)}", "Initiative"),
        WithLent("XP Bonus", block => block.bonusExperience, "%", "Bonus XP"),
        WithLent("Stealth", block => block.bonusStealth, "", "Stealth"),
        WithLent("Speed Bonus", block => block.bonusSpeed, "%", "Bonus Speed"),
        WithLent("Luck", block => block.bonusLuck, "", "Luck"),
        new($"Gold Bonus: {hero.bonusGold:0}% {Bracket(hero.bonusGold)}", "Bonus Gold"),
        new($"Command: {hero.command + (int)hero.bonusCommand} {Bracket(hero.bonusCommand - LearnedCommand)}",
            "Command"),
        new($"Armor Rating: {hero.armorRating + hero.bonusArmor:0.0} {Bracket(hero.bonusArmor)}", "Armor Rating"),
        new($"Action Points: {hero.actionPoints} {Bracket(hero.bonusActionPoints)}", "Action Points"),
        new($"Learning Points: {hero.learningPointsTotal - hero.learningPointsAvailable}/{hero.learningPointsTotal} " +
            Bracket(hero.learningPointsAvailable), "Learning Points"),
    ];

    public SheetLine[] Resistances =>
    [
        Resistance("Fire", block => block.resistFire), Resistance("Frost", block => block.resistFrost),
        Resistance("Shock", block => block.resistShock), Resistance("Breath", block => block.resistBreath),
        Resistance("Poison", block => block.resistPoison),
    ];

    /// <summary>
    /// Each text must keep the form "Label: value", because HeroHistoryPage splits it at the first
    /// ": ".
    /// </summary>
    public SheetLine[] History =>
    [
        new($"Enemies Killed: {hero.enemiesKilled:N0}"), new($"Attacks Evaded: {hero.attacksEvaded:N0}"),
        new($"Damage Dealt: {hero.damageDone:N0}"), new($"Damage Taken: {hero.damageTaken:N0}"),
        new($"Expeditions Complete: {hero.expeditionsCompleted:N0}"),
        new($"Expeditions Failed: {hero.expeditionsFailed:N0}"),
        new($"Prestige: {hero.prestigePoints:N0}"),
        new("Hired: " +
            BrindlemarkUtils.SecondsToTimeString(BrindlemarkUtils.currentTimeInSeconds - hero.hireTimeSeconds, true)),
    ];

    /// <summary>
    /// A skill counts only if it was acquired at or below the hero's present level. A record
    /// without a skill or a boost adds 0.
    /// </summary>
    private float LearnedCommand => hero.skills.Where(record => record.levelAcquired <= hero.level)
        .Sum(record => record.heroSkill?.baseAttributeBoost?.bonusCommand ?? 0);

    /// <summary>
    /// Taken from the right hand alone, so the page shows one multiple even for a hero who fights
    /// with both.
    /// </summary>
    private float CriticalMultiple =>
        Math.Max(HandFigures.Of(hero, EquipmentSlotType.WeaponRight).CriticalDamage, LEAST_CRITICAL);

    /// <summary>Accuracy, damage and defense with one hand; a hero defends alike with either.</summary>
    public string[] Hand(EquipmentSlotType slot)
    {
        // The accuracy bracket is what remains of the blow once the hero's own accuracy and the
        // held weapon's are taken out: 75 with 50 and 15 leaves 10. Damage and defense show the
        // hero's own bonus, which is the same for either hand. Slots other than the right weapon
        // are read as the left.
        var isRight = slot == EquipmentSlotType.WeaponRight;
        var (blow, held) = (HandFigures.Of(hero, slot), isRight ? hero.rightWeaponAtts : hero.leftWeaponAtts);
        return
        [
            (isRight ? "RH: " : "LH: ")
                + OfHand(blow.Accuracy, blow.Accuracy - hero.accuracy - held.accuracy, "Accuracy"),
            OfHand(blow.Damage, hero.bonusDamage, "Damage"),
            OfHand(hero.totalDefense, hero.bonusDefense, "Defense"),
        ];
    }

    /// <summary>
    /// The total is rounded and then held at 0 or above, so -3.4 reads 0. The bonus isn't held, so
    /// its bracket can still be negative.
    /// </summary>
    private static string OfHand(float total, float bonus, string label) =>
        $"<b><color=white>{Math.Max(RoundToInt(total), 0)}</color>{Bracket(bonus)}</b> {label}";

    /// <summary>
    /// The share is rounded before it is formatted, so 0.3 is passed on as 0. Where the result is
    /// empty, the line ends in a blank, which SheetLine.Lit trims.
    /// </summary>
    private static string Bracket(float value) =>
        BrindlemarkUtils.ColoredIntegerInBracketsOrEmpty(RoundToInt(value), false);

    /// <summary>
    /// Only whole points of the bonus join the total: 40 with a bonus of 6.3 reads 46. One selector
    /// reads the same field from the class's start and from its growth per level.
    /// </summary>
    private SheetLine Bonused(string label, float value, float bonus, Func<GameAttributes, float> ofCurve) =>
        new($"{label}: {value + FloorToInt(bonus):0} {Bracket(bonus)}", label,
            $"Base: {ofCurve(Start)} + {ofCurve(PerLevel):0.0} per Lvl");

    /// <summary>
    /// The hero is itself passed to the selector, so one function gives the hero's bonus, the start
    /// and the growth. A raw 2.2 with a bonus of 0.7 reads (2.9), while the bracket gets 0, as it
    /// counts whole extra turns only.
    /// </summary>
    private SheetLine PerRound(string label, int count, float raw, Func<GameAttributes, float> bonus) =>
        new($"{label}: {count} ({raw + bonus(hero):0.0}) {Bracket(FloorToInt(bonus(hero)))}", $"# {label}",
            $"Base: {bonus(Start):0.0} + {bonus(PerLevel):0.00} per Lvl");

    /// <summary>
    /// The hero's figure is printed as it stands and Lent is not added to it; the bracket only
    /// tells how much of it is lent.
    /// </summary>
    private SheetLine WithLent(string label, Func<GameAttributes, float> figure, string unit, string link) =>
        new($"{label}: {figure(hero):0}{unit} {Bracket(Lent(figure))}", link);

    /// <summary>
    /// The bracket holds what the hero has beyond the class at the same level: 25 where the class
    /// gives 15 shows 10.
    /// </summary>
    private SheetLine Resistance(string label, Func<GameAttributes, float> figure) =>
        new($"{label}: {figure(hero):0} {Bracket(figure(hero) - figure(kind.LeveledGameAttributes(hero.level)))}",
            "Resistances");

    /// <summary>The share of a figure that comes from what is worn, each thing once, and from effects.</summary>
    private float Lent(Func<GameAttributes, float> figure)
    {
        var lent = new GameAttributes();
        // A thing that fills two slots is listed once for each, so without the pick by instance id
        // its attributes would be added twice.
        var worn = hero.equipmentSlots.Where(slot => !slot.isEmpty).Select(slot => slot.item!);
        foreach (var item in worn.DistinctBy(item => item.uniqueItemInstanceId))
            lent.AddAttributes(item, true, true);
        // Boosts are scaled to the strength of the effect before the figure is read, and effects
        // of other kinds add 0. Gear worth 5 with a scaled boost of 3 gives 8.
        return figure(lent) + hero.activeEffects.Sum(effect =>
            effect.gameEffect is GameAttributeBoostEffect boost ? figure(boost.ScaledTo(effect.effectMagnitude)) : 0);
    }
}
