/*
 * Works out a number from the player's progress: value multiplies baseValue by a drawn multiple,
 * rounds, adds a drawn offset and applies the limits last. Both draws happen at every reading, so
 * a caller that needs the same figure twice must keep it. HandleLoaded puts the multiples in order
 * beforehand, and value relies on that.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>A figure of the player's progress, times a drawn multiple, plus a drawn offset.</summary>
public sealed class VariableGameParameterValue : LimitedGameParameterValue
{
    private const float LEAST_MULTIPLE = 0.01f;

    /// <summary>The figure of the player's progress to start from.</summary>
    public GameParameterBasis baseValueSeed;

    /// <summary>Times a number drawn between this and the next.</summary>
    public float minMultiple = 1;
    public float maxMultiple = 1;

    /// <summary>Plus a whole number drawn between this and the next.</summary>
    public int additionalOffsetMin;
    public int additionalOffsetMax;

    public string Equation => minMultiple != maxMultiple ? $"Random({minMultiple},{maxMultiple}) * {baseValueSeed}"
        : minMultiple != 1 ? $"{minMultiple} * {baseValueSeed}"
        : $"{baseValueSeed}";

    /// <summary>Where the limits cross, the minimum wins.</summary>
    public override int value
    {
        get
        {
            // Math.Clamp throws when its lower bound is above its upper one, so the multiples must
            // have been through RepairMultiples.
            var multiple = Math.Clamp(Chance.Range(minMultiple, maxMultiple), minMultiple, maxMultiple);
            var offset = DrawOffset(additionalOffsetMin, additionalOffsetMax);
            // The minimum is applied last and so wins. A base of 10, a multiple of 1.5 and an
            // offset of 2 give 17; a maximum of 12 cuts that to 12, and a minimum of 15 raises it
            // to 15.
            return RaisedToMinimum(CutToMaximum(Maths.RoundToInt(multiple * baseValue) + offset));
        }
    }

    public override int baseValue => baseValueSeed switch
    {
        GameParameterBasis.HeroLevelMin => game.heroMinLevel,
        GameParameterBasis.HeroLevelMax => game.heroMaxLevel,
        GameParameterBasis.HeroLevelAverage => Mean(game.heroLevels, game.heroCount),
        GameParameterBasis.NumberOfHeroes => game.heroCount,
        GameParameterBasis.HeroClassDepth => game.heroClassDepth,
        GameParameterBasis.CrafterLevelMin => game.minCrafterLevel,
        GameParameterBasis.CrafterLevelMax => game.maxCrafterLevel,
        GameParameterBasis.CrafterLevelAverage => Mean(game.crafterLevels, game.crafterCount),
        GameParameterBasis.CrafterClassDepth => game.crafterProfessionDepth,
        GameParameterBasis.NumberOfCrafters => game.crafterCount,
        GameParameterBasis.MaxExploredLevel => game.exploredMaxLevel,
        GameParameterBasis.MaxDefeatedMOBLevel => game.highestDefeatedMOBLevel,
        GameParameterBasis.AvgDefeatedMOBLevel => Mean(game.highestDefeatedMOBLevel, 2),
        GameParameterBasis.NumberOfDefeatedMOBs => game.numberDefeatedMOBS,
        GameParameterBasis.CrafterTotalLevels => game.crafterLevels,
        GameParameterBasis.HeroesTotalLevels => game.heroLevels,
        GameParameterBasis.AllCraftersHighItemsValue => game.crafters.Sum(crafter => crafter.highestValueCraftableItem),
        GameParameterBasis.HighestCrafterHighItemValue => game.HighestCrafter?.highestValueCraftableItem ?? 0,
        GameParameterBasis.LowestCrafterHighItemValue => game.LowestCrafter?.highestValueCraftableItem ?? 0,
        GameParameterBasis.HighestCrafterLevelUpXP => LevelSpan(game.HighestCrafter),
        GameParameterBasis.LowestCrafterLevelUpXP => LevelSpan(game.LowestCrafter),
        GameParameterBasis.AverageCrafterLevelUpXP =>
            Mean(game.crafters.Sum(crafter => (float)crafter.neededExperienceGainNextLevel), game.crafterCount),
        GameParameterBasis.ArbitraryValue => 1,
        GameParameterBasis.ConstantValue => Complain("CONSTANT type", 1),
        _ => Complain("an unhandled type", 0),
    };

    private static PlayerData game => PlayerData.instance;

    /// <summary>
    /// The whole-number draw leaves out its upper end, hence the added 1: 2 and 4 can give 2, 3 or
    /// 4.
    /// </summary>
    internal static int DrawOffset(int least, int most) => least == most ? least : Chance.Range(least, most + 1);

    /// <summary>
    /// Changes the caller's fields in place. 0 and 0 become 1 and 1, 0 and 2 become 0.01 and 2, and
    /// 3 and 1 become 3 and 3.
    /// </summary>
    internal static void RepairMultiples(ref float least, ref float most)
    {
        if (least == 0 && most == 0)
            least = 1;
        least = Math.Max(least, LEAST_MULTIPLE);
        most = Math.Max(most, least);
    }

    protected internal override void HandleLoaded() => RepairMultiples(ref minMultiple, ref maxMultiple);

    /// <summary>
    /// The sum is a float so that the division keeps its fraction until rounding: 8 over 3 gives 3,
    /// not 2. A count of zero gives 0.
    /// </summary>
    private static int Mean(float sum, int count) => count == 0 ? 0 : Maths.RoundToInt(sum / count);

    /// <summary>
    /// Saturates, so that a figure too large for an int stops at the largest int instead of
    /// wrapping round. No crafter gives 0.
    /// </summary>
    private static int LevelSpan(CrafterData? crafter) =>
        int.CreateSaturating(crafter?.neededExperienceGainNextLevel ?? 0);

    /// <summary>
    /// Logs the misuse and returns the fallback, so the reading goes on with a usable number.
    /// </summary>
    private int Complain(string what, int answer)
    {
        Log.Error($"VariableGameParameterValue(baseValue): Whoa there laddy! You have {what} '{baseValueSeed}' " +
            $"being called from '{name}'");
        return answer;
    }
}
