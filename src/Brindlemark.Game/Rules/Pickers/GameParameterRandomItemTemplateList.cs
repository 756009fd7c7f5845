/*
 * Filters the item templates by level, type, crafting and mission use, removes those of the
 * previous answer, then drops random ones until maxListSize is met. Every read of
 * itemTemplateValues draws afresh and replaces lastProvided, so read it once and keep the result.
 */
namespace Brindlemark.Game.Rules;

/// <summary>Draws a list of kinds of items, none of which stood in its previous answer.</summary>
public sealed class GameParameterRandomItemTemplateList : GameParameterItemTemplateList
{
    public List<ItemType> itemTypes = [];
    public GameParameterValue? minLevel;
    public GameParameterValue? maxLevel;
    public bool ensureUniqueAcrossMissions;
    /// <summary>
    /// If this and allowNonCraftableItems are both false, no template passes.
    /// </summary>
    public bool allowCraftableItems;
    public bool restrictToOwnedCraftableItems;
    public bool allowNonCraftableItems;

    private HashSet<ItemTemplate> lastProvided = [];

    public override List<ItemTemplate> itemTemplateValues
    {
        get
        {
            var levels = LevelWindow.DrawForItems(minLevel, maxLevel);
            var size = Math.Max(maxListSize?.value ?? 0, 0);
            var used = PlayerData.instance.activeMissionItemTemplateUIDs;
            var result = DeriveList(template => levels.Contains(template) && Picking.IsOfType(template, itemTypes)
                && (template.craftedBy is null ? allowNonCraftableItems : allowCraftableItems)
                && (!restrictToOwnedCraftableItems || Picking.CanBeMadeInHouse(template))
                && !(ensureUniqueAcrossMissions && used.Contains(template.uid)));

            // May leave fewer than size. With matches A, B, C and size 2, A and B are followed by
            // C alone, then A and B are free again.
            result.RemoveAll(lastProvided.Contains);
            while (result.Count > size)
                result.RemoveAt(Chance.Range(0, result.Count));
            lastProvided = [.. result];
            return result;
        }
    }
}
