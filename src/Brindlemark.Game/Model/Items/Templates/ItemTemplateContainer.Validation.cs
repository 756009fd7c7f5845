/*
 * Adds the container's own group of checks to those of every item kind. Validate answers for that
 * group and hands the others to the base class. ContainerProblems first repairs two curves, then
 * lists broken limits, and last tries out the contents. First takes only the first problem, so the
 * order of the checks decides which one the writer sees.
 */
namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemTemplateContainer
{
    public const string VALIDATION_CONTAINER = "Container";

    /// <summary>
    /// The messages below spell out 50, so they have to change along with it.
    /// </summary>
    private const int HIGHEST_LEVEL = 50;
    /// <summary>
    /// The variation used for the trial rolls of the contents.
    /// </summary>
    private const int USUAL_VARIATION = 20;

    /// <summary>A curve needs two keys; one with fewer becomes 1 throughout.</summary>
    public static void SetupDefaultCurve(ref Curve curve)
    {
        // The new curve goes into the caller's own field, so checking a kind can change it.
        if (curve is null or { Keys.Count: < 2 }) curve = Curve.Linear(1, 1);
    }

    public override string Validate(string validation) =>
        validation == VALIDATION_CONTAINER ? First(ContainerProblems()) : base.Validate(validation);

    private IEnumerable<string> ContainerProblems()
    {
        // These come first because the trial rolls below read both curves through GetContents.
        SetupDefaultCurve(ref itemStackSizeDistribution);
        SetupDefaultCurve(ref stackCountDistribution);
        (bool IsBroken, string Problem)[] limits =
        [
            (allowedItemTypes is [] && allowedItems is [] && allowedItemSizes is [] && goldMinAmount <= 0,
                "No content size, type or template limitations have been provided, nor any gold!"),
            (goldMaxAmount < goldMinAmount, "Maximum Gold Amount cannot be less than the MIN gold amount"),
            (contentsMaxItemCount < 0, "Maximum item count cannot be less than ZERO!"),
            (contentsMaxItemCount < contentsMinItemCount, "Maximum item count cannot be less than MIN itemCount!"),
            (contentsMaxQuality < contentsMinQuality, "Contents MIN quality cannot exceed the MAX quality"),
            (contentsMinQuality < 0, "Contents MIN quality cannot be less than zero"),
            (contentsMinQuality > 100, "Contents MIN quality cannot be more than 100"),
            (contentsMaxQuality > 100, "Contents MAX quality cannot be more than 100"),
            (contentsMinItemLevel <= 0, "Contents MIN level cannot be less than 1"),
            (contentsMaxItemLevel <= 0, "Contents MAX level cannot be less than 1"),
            (contentsMinItemLevel > HIGHEST_LEVEL, "Contents MIN level cannot be more than 50"),
            (contentsMaxItemLevel > HIGHEST_LEVEL, "Contents MAX level cannot be more than 50"),
            (craftedBy is null && chanceOfBeingLocked > 0,
                "Crafter cannot be null if there is a chance of the container being locked."),
        ];
        // Runs lazily, so the rolls are made only once all limits hold, and they stop at the first
        // empty one. The + 1 includes the top quality. A kind with allowed types but no allowed
        // items and no gold passes the first limit, yet fails here at quality 0.
        var emptyRolls = Enumerable.Range(0, QualitySystem.QUALITY_UPPER_LIMIT + 1)
            .Where(quality => goldMinAmount == 0 && GetContents(quality, USUAL_VARIATION) is [])
            .Select(quality => $"Container has NO CONTENTS for Quality={quality} and no min gold!");
        // Problems come in the order of the array, so a kind with several shows the topmost first.
        return limits.Where(limit => limit.IsBroken).Select(limit => limit.Problem).Concat(emptyRolls);
    }
}
