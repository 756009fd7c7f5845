/*
 * Fills the card for one particular item, as opposed to its template. Show writes the header with
 * quality and worth, then adds attributes, restrictions, provenance, effects, recipes, uses,
 * places and contents, each by its own helper and some only under a condition. What holds for the
 * kind of item is read from the template, what holds for this one piece from the instance.
 * Effects, skills and contained items become links to further cards.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string EQUIPPING_EFFECTS = "Equipping Bestows:";
    public const string ATTACKING_EFFECTS = "On Hit:";
    public const string CONSUME_EFFECTS = "Consume:";
    public const string ACTIVE_EFFECTS = "Effects:";
    public const string NOT_USABLE_BY = "<b>Not Usable By:</b>" + RESTRICTION_MARK;
    public const string RESTRICTED_TO = "<b>Restricted To:</b>" + RESTRICTION_MARK;
    public const string EQUIPPING_SKILLS_REQUIRED = "<b>Equipping Requires:</b>" + RESTRICTION_MARK;
    public const string SNIFFEDCONTENTS_TEXT = "Sniffed Contents:";
    public const string PROVENANCE_HEADER = "<b>Provenance:</b>";
    private const string RESTRICTION_MARK = "<color=yellow><b>†</b></color>";
    private const string PREVIEW_ORIGIN = "Crafting Preview Item";

    /// <param name="item">The item.</param>
    /// <param name="showContentsIfContainer">
    /// Off where the player must not look inside, as in a customer's wares.
    /// </param>
    /// <param name="isPreview">Adds one of the template's remarks.</param>
    public void Show(ItemInstance item, bool showContentsIfContainer = true, bool isPreview = false)
    {
        // An item without a template cannot be described, so the call ends before Open.
        if (item.itemTemplate is not { } template)
            return;
        // Read once, ahead of Open, so that the callback works with this one value however often
        // it runs.
        var remark = isPreview ? template.randomComment : "";
        Open(QuickViewFocusType.ItemInstance, item, () =>
        {
            var band = item.qualityLevel;
            // What quality adds to the template's price: an item worth 120 from a template at 100
            // gives 20, which Worth shows as "(+20)" behind the 120.
            var gain = item.itemPrice - template.itemPrice;
            SetHeader(
                template.displaySprite, MarkedName(item), item.displayableItemType,
                Coloured(band, $"{band.qualityName} ({item.itemQualityInt})"), Worth(item.itemPrice, gain, band));
            header.ShowQuality(item.itemQualityInt);
            SetBody($"<i>{DescriptionOf(template)}</i>{remark}");

            AddAttributes(item, template);
            AddRestrictions(template);
            if (bShowItemProvenance)
                AddProvenance(item.itemProvenance?.itemOrigin);
            AddEffects(item);
            // Recipes are listed only while the item is still locked and its template can be
            // crafted or unlocked.
            if ((template.isCraftable || template.isUnlockable) && !item.isUnlocked)
                AddRecipes(template);
            if (template.showIngredientInList)
            {
                AddUses(template);
                AddPlacesFound(template);
            }
            // A container shows its contents when it is unlocked or has been sniffed, and then
            // only if the caller allows it. AddContents relies on this test when it picks its
            // heading.
            if (template.isContainer && showContentsIfContainer && (item.isUnlocked || item.isSniffed))
                AddContents(item);
        });
    }

    // Without the blank before them, the marks cannot end up alone on a line.
    private static string MarkedName(ItemInstance item) =>
        item.displayName.Replace(" <color=yellow>", "<color=yellow>");

    /// <summary>
    /// The short description stands in when the long one is empty. The length is read directly, so
    /// description must not be null.
    /// </summary>
    private static string DescriptionOf(ItemTemplate template) =>
        template.description.Length > 0 ? template.description : template.shortDescription;

    private static string Coloured(QualityLevel band, string text) => $"<color=#{band.ColorHTMLRGB}>{text}</color>";

    /// <summary>
    /// Only a rise in price is shown; with a gain of zero or less the price stands alone.
    /// </summary>
    private static string Worth(int price, int gain, QualityLevel band) =>
        $"Value: {price:N0} gp {(gain > 0 ? Coloured(band, $"(+{gain:N0})") : "")}";

    /// <summary>
    /// The attributes arrive as one text with a line for each. Blank lines are dropped and the rest
    /// trimmed, so the count is zero only when there is nothing to show, and then the heading is
    /// left out too.
    /// </summary>
    private void AddAttributes(ItemInstance item, ItemTemplate template)
    {
        var lines = item.GameAttributesToGlossaryLinkedString()
            .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).ToList();
        // A range of 1 is not mentioned; a range of 2 adds "Attack Range: 2".
        if (template.attackRange > 1)
            lines.Add($"Attack Range: {template.attackRange}");
        if (template.beltSlotsProvided > 0)
            lines.Add($"Belt Slots: {template.beltSlotsProvided}");
        if (lines.Count == 0)
            return;
        AddHeading("Attributes:");
        GetAttributeValuesDisplay().Show(lines);
    }

    private void AddRestrictions(ItemTemplate template)
    {
        if (template.notUsableBy.Length > 0)
            AddText($"{NOT_USABLE_BY} <color=red><i>{template.notUsableBy}</i></color>");
        // The names are cut at a comma followed by a blank. "Mage,Thief" without the blank would
        // stay one term, and so look for one codex entry.
        if (template.usableBy.Length > 0)
            AddText($"{RESTRICTED_TO} {Terms(template.usableBy.Split(", "))}");
        if (template.consumeRequiredSkills.Count > 0)
            AddText($"<b>Consuming Requires:</b> {Terms(template.consumeRequiredSkills)}");
        AddSkills(EQUIPPING_SKILLS_REQUIRED, template.equippingRequiresSkills);
    }

    /// <summary>A list of words in white, each of which opens its entry in the codex.</summary>
    private static string Terms(IEnumerable<string> terms) =>
        string.Join("<color=#FFAB00>,</color> ", terms.Select(term => $"<color=white>{term}</color>"));

    /// <summary>
    /// An item holds its effects in four lists, and each becomes a section of its own. They differ
    /// in how a row is named: equipping effects by display name, consumed and active ones by the
    /// usage-based name, and those on hit by either, after their chance if it is not 100.
    /// </summary>
    private void AddEffects(ItemInstance item)
    {
        AddGroup(EQUIPPING_EFFECTS, item.equipEffects, effect => effect.effectDisplayName);
        // What strikes at every blow is permanent on the item alone; whoever is hit has it for a while.
        AddGroup(ATTACKING_EFFECTS, item.attackEffects, effect =>
            (effect.percentageFireChance == 100 ? "" : $"{effect.percentageFireChance}% Chance ")
                + (effect.isPermanent ? effect.effectDisplayName : effect.usageBasedDisplayName));
        AddGroup(CONSUME_EFFECTS, item.consumeEffects, effect => effect.usageBasedDisplayName);
        AddGroup(ACTIVE_EFFECTS, item.activeEffects, effect => effect.usageBasedDisplayName);

        // Effects without a game effect are filtered out first, which is what allows the row to
        // read the icon with "!". Whether the time is running is told by comparing list
        // references, so activeEffects must be passed in itself; a copy would make its effects
        // count as not yet begun.
        void AddGroup(string heading, List<ActiveEffect> effects, Func<ActiveEffect, string> nameOf) => AddSection(
            heading, effects.Where(effect => effect.gameEffect is not null), effect => AddLink(
                effect.gameEffect!.spriteIcon, nameOf(effect), effect.briefDescription,
                () => Show(effect, isRunning: effects == item.activeEffects)));
    }

    /// <summary>
    /// The caller has made sure that the container is unlocked or sniffed, so not unlocked means
    /// sniffed here. One that is both reads "Contents:".
    /// </summary>
    private void AddContents(ItemInstance container) => AddSection(
        container.isUnlocked ? "Contents:" : SNIFFEDCONTENTS_TEXT,
        container.containerContents.Where(slot => !slot.isEmpty),
        slot =>
        {
            var item = slot.itemDetails;
            // A single piece carries no count; a slot of 3 adds " x3".
            var title = MarkedName(item) + (slot.quantity >= 2 ? $" x{slot.quantity}" : "")
                + (item.isQuestItem ? " [QUEST ITEM]" : "");
            var quality = item.qualityLevel.QualityDisplay(item.itemQualityInt);
            // The link calls Show with its defaults, so a container within this one shows its own
            // contents under the same conditions.
            AddLink(item.itemTemplate?.displaySprite, title, quality, () => Show(item))
                .ShowQuality(item.itemQualityInt);
        });

    private void AddProvenance(string? origin)
    {
        // Null and empty differ: an empty origin, like that of a crafting preview, writes nothing,
        // while null passes the test and is shown as "Unknown!" in red.
        if (origin is not ("" or PREVIEW_ORIGIN))
            AddText($"{PROVENANCE_HEADER} {origin ?? "<color=red><i>Unknown!</i></color>"}");
    }
}
