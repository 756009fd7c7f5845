namespace Brindlemark.Testing;

/// <summary>Effects, and holders to put them on.</summary>
public static class EffectSetUp
{
    public static GameEffect Effect(this TestGame game, string name) =>
        ContentLibrary.Current.Find<GameEffect>(name) ?? throw new ArgumentException($"There is no effect '{name}'.");

    /// <summary>
    /// Applies an effect the way its author meant, with the holder as its cause unless another is named.
    /// </summary>
    public static ActiveEffect? ApplyTo(
        this GameEffect effect, IGameEffectTarget holder, CombatSession? fight = null, IGameUnit? cause = null,
        int magnitude = 0, int duration = 0) =>
        effect.ExecuteEffect(
            fight, [holder], cause ?? holder as IGameUnit, null, effect.receivingEffectCollection, false,
            magnitude, duration);

    /// <summary>A monster without armour or resistances, called "Qimak #1".</summary>
    public static MOBInstance MakeMonster(this TestGame game, int health = 30) =>
        new MOBTemplate { uid = "qimak", MOBName = "Qimak", _maxHealth = health }.CreateInstance(1);

    /// <summary>A hero of level 1 who wears nothing, unlike one from <see cref="HeroSetUp.Enlist"/>.</summary>
    public static HeroData AddHero(this TestGame game, string name = "Hilda")
    {
        var hero = new HeroData(ContentLibrary.Current.Find<HeroClassDefinition>("Doorward")!) { heroName = name };
        PlayerData.instance.heroes.Add(hero);
        return hero;
    }
}
