/*
 * Pairs a portrait with a spoken line about the drafted job. Show gets the words and the matching
 * face together from Opinion, then fills both child views, so it has to run again whenever the
 * draft changes.
 */
namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The crafter who is being asked, with an opinion of the job.</summary>
public sealed class CrafterAtBench : Row
{
    private readonly Person portrait = new() { Width = 226, Height = 254 };
    private readonly Speech remark = new() { Name = "CrafterRemark", Grow = 1, MinHeight = 190 };

    public CrafterAtBench()
    {
        (Gap, Padding) = (64, (20, 10, 30, 24));
        Add(portrait);
        Add(remark);
    }

    public void Show(CraftingDraft draft, CraftingFigures figures)
    {
        var (words, expression) = Opinion(draft, figures);
        (portrait.Portrait, portrait.Level, portrait.Expression) =
            (draft.crafter.sprite, $"{draft.crafter.lastLevel}", expression);
        remark.Text = $"<b>{Markup.Literal(draft.crafter.crafterName)}</b>\n<i>{words}</i>";
    }

    /// <summary>
    /// The first matching arm wins, so the order ranks the reasons: a busy crafter, no known
    /// recipe, the other refusals, then money. Arms below the canBegin one are reached only when it
    /// is true. With 50 gold against a labour cost of 80 the purse is mentioned, even if rank also
    /// limits the quality or the job makes a loss.
    /// </summary>
    private static (string Words, string Face) Opinion(CraftingDraft draft, CraftingFigures figures) => draft switch
    {
        { crafter.isCrafting: true } => ("Two hands. Both taken.", "serious"),
        { knownRecipeCount: 0 } => ("Nobody has shown me that one yet.", "solemn"),
        { StartRefusal.Text: ConfirmCrafting.CRAFTINGERROR_CANNOT_USE_SAME_INGREDIENT } =>
            ("That is the same pile. I checked.", "suspicious"),
        { canBegin: false } => ("I am good, but not out-of-nothing good.", "solemn"),
        _ when PlayerData.instance.gold < draft.labourCost =>
            ("I have seen your purse. Shall we make fewer?", "suspicious"),
        _ when figures.IsLimitedByRank => ("It could be finer, if the guild would let me.", "driven"),
        { request.totalProfit: < 0 } => ("We lose on it. Think of the practice.", "cheeky"),
        { request.previousItemsCraftedCount: 0 } => ("My first. You may want to stand back.", "smileBig"),
        { request.craftedItemHistoryBoost: 0 } => ("A few more and I shall have the knack.", "smile"),
        _ => ($"{draft.request.previousItemsCraftedCount:N0} so far. I could do it asleep, and have.", "eyesClosed"),
    };
}
