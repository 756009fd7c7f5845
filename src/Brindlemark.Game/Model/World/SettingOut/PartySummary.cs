/*
 * Turns the heroes' values into short texts, worked out from the list on each read. Each text
 * passes its own selector to Span, which does the rounding and the layout; carrying capacity is a
 * plain sum instead.
 */
namespace Brindlemark.Game.Model.World;

/// <summary>The fighting values of some heroes, each as the span from the weakest to the strongest.</summary>
public sealed class PartySummary(IReadOnlyList<HeroData> heroes, bool showsAverage)
{
    private const int BASE_CARRYING_CAPACITY = 5;

    public string health => Span(hero => hero.currentHealth);
    public string armor => Span(hero => hero.defense);
    public string accuracy => Span(hero => hero.averageWeaponAccuracy);
    public string luck => Span(hero => hero.bonusLuck);
    public string critical => Span(hero => hero.criticalChance);
    /// <summary>
    /// A two-handed weapon counts once, through the right hand alone.
    /// </summary>
    public string damage => Span(hero =>
        DamageOf(hero.rightWeaponAtts) + (hero.hasTwoHandedWeapon ? 0 : DamageOf(hero.leftWeaponAtts)));
    public int carryingCapacity => BASE_CARRYING_CAPACITY + heroes.Sum(hero => hero.bonusCarryingCapacity);

    private static float DamageOf(GameAttributes weapon) => weapon.damage + weapon.bonusDamage;

    private string Span(Func<HeroData, float> valueOf)
    {
        // No heroes give 0 here instead of a division by zero.
        var average = heroes.Count == 0 ? 0 : Maths.RoundToInt(heroes.Sum(valueOf) / heroes.Count);
        if (heroes.Count < 2)
            return $"{average}";
        var (least, most) = (heroes.Min(valueOf), heroes.Max(valueOf));
        // Health of 10, 20 and 45 reads "10/25/45" with the average and "10-45" without it.
        return showsAverage ? $"{least:0.#}/{average}/{most:0.#}" : $"{least:0.#}-{most:0.#}";
    }
}
