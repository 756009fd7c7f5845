namespace Brindlemark.Game.Model.Heroes;

/// <summary>What one level has brought a hero.</summary>
public sealed record LevelGain(List<AttributeGain> Attributes, List<HeroAction> NewActions)
{
    private delegate float OfHero(HeroData hero);

    private delegate float OfClass(GameAttributes curve);

    // A class gives most values in its bonus fields, but they count in other fields of the hero. So each measure names
    // both: where the hero holds the value, and where the class's curve does.
    private static (string Label, OfHero Held, OfClass Curve)[] Measures =>
    [
        ("HP", hero => hero.maxHealth, curve => curve.bonusHP),
        ("Accuracy", hero => hero.accuracy, curve => curve.bonusAccuracy),
        ("Defense", hero => hero.defense, curve => curve.bonusDefense),
        ("Damage", hero => hero.damage, curve => curve.bonusDamage),
        ("Crit.Chance", hero => hero.criticalChance + hero.bonusCriticalChance, curve => curve.bonusCriticalChance),
        ("Crit.Damage", hero => hero.bonusCriticalDamage, curve => curve.bonusCriticalDamage),
        ("Action Points", hero => hero.actionPoints, curve => curve.bonusActionPoints),
        ("Attacks", hero => hero.attacksPerRound, curve => curve.bonusAttacks),
        ("Evade", hero => hero.evade + hero.bonusEvade, curve => curve.bonusEvade),
        ("Initiative", hero => hero.initiative, curve => curve.bonusInitiative),
        ("Luck", hero => hero.bonusLuck, curve => curve.bonusLuck),
        ("Stealth", hero => hero.bonusStealth, curve => curve.bonusStealth),
        ("Speed", hero => hero.bonusSpeed, curve => curve.bonusSpeed),
        ("Command", hero => hero.command + hero.bonusCommand, curve => curve.bonusCommand),
        ("Learning Points", hero => hero.learningPointsAvailable, _ => 0),
    ];

    /// <summary>Raises the hero by one level; whether one is due is for the caller to know.</summary>
    public static LevelGain Claim(HeroData hero)
    {
        var before = Array.ConvertAll(Measures, measure => WholePoints(measure.Held(hero)));
        hero.LevelUp();

        var kind = hero.heroClass ?? new HeroClassDefinition();
        var (was, now) = (kind.LeveledGameAttributes(hero.level - 1), kind.LeveledGameAttributes(hero.level));
        var gains = Measures.Select((measure, i) => new AttributeGain(
            measure.Label, WholePoints(measure.Held(hero)) - before[i],
            Maths.FloorToInt(measure.Curve(now)) - Maths.FloorToInt(measure.Curve(was))));
        var unlocked = kind.heroActions.FindAll(entry => entry.availableAtLevel == hero.level);
        return new([.. gains.Where(gain => gain.Total > 0)], unlocked.ConvertAll(entry => entry.heroAction));
    }

    // Adding and taking away the same bonus must not turn a whole point into 0.99999.
    private static int WholePoints(float value) => Maths.FloorToInt(value + .001f);
}
