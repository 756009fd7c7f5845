/*
 * Turns a figure of the player's progress into a whole number for use as a limit. Loading first
 * passes the multiples through a repair step; each read of derivedLimit then draws a multiple and
 * an offset, looks up the figure through Basis, and applies the enforced bounds. Two reads can
 * differ, so a caller that needs one steady limit must read once and keep the result.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>A limit: a figure of the player's progress, times a drawn multiple, plus a drawn offset.</summary>
[ContentFolder("missions/limits")]
public class MissionLimitDerivationLogic : Asset
{
    public MissionLimiterBasis limitBasis;
    public int additionalOffsetMin;
    public int additionalOffsetMax;
    public float minMultiple = 1;
    public float maxMultiple = 1;
    public int hardMinLimit;
    /// <summary>
    /// Without this flag hardMinLimit is ignored, so 0 can serve as a real minimum.
    /// </summary>
    public bool enforceMinLimit;
    public int hardMaxLimit;
    public bool enforceMaxLimit;

    /// <summary>Where the limits cross, the minimum wins.</summary>
    public virtual int derivedLimit
    {
        get
        {
            var multiple = Chance.Range(minMultiple, maxMultiple);
            // Drawn before the basis is looked up, because ArbitraryValue takes this same draw as
            // its figure: offset 4 and multiple 1.5 give 4 + 6 = 10.
            var offset = VariableGameParameterValue.DrawOffset(additionalOffsetMin, additionalOffsetMax);
            var limit = offset + Maths.RoundToInt(multiple * Basis(PlayerData.instance, offset));
            // With level 10, multiple 1.5 and offset 2 the limit is 17; an enforced maximum of 15
            // makes it 15, and an enforced minimum of 20 then lifts it to 20.
            limit = enforceMaxLimit ? Math.Min(limit, hardMaxLimit) : limit;
            return enforceMinLimit ? Math.Max(limit, hardMinLimit) : limit;
        }
    }

    protected internal override void HandleLoaded() =>
        VariableGameParameterValue.RepairMultiples(ref minMultiple, ref maxMultiple);

    private int Basis(PlayerData game, int offset) => limitBasis switch
    {
        MissionLimiterBasis.HeroLevelMin => game.heroMinLevel,
        MissionLimiterBasis.HeroLevelMax => game.heroMaxLevel,
        MissionLimiterBasis.HeroLevelAverage => game.heroAverageLevel,
        MissionLimiterBasis.CrafterLevelMin => game.minCrafterLevel,
        MissionLimiterBasis.CrafterLevelMax => game.maxCrafterLevel,
        MissionLimiterBasis.CrafterLevelAverage => game.averageCrafterLevel,
        MissionLimiterBasis.NumberOfHeroes => game.heroCount,
        MissionLimiterBasis.NumberOfCrafters => game.crafterCount,
        MissionLimiterBasis.ExploredLevelMax => game.exploredMaxLevel,
        MissionLimiterBasis.ArbitraryValue => offset,
        _ => Complain(),
    };

    private static int Complain()
    {
        Log.Error("MissionLimitDerivationLogic(derivedLimit): Whoa there laddy! "
            + "You have an unhandled type being called an' all!");
        // A figure of 0 cancels the multiple, so the limit becomes the offset alone, within the
        // enforced bounds.
        return 0;
    }
}
