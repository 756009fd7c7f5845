/*
 * Filters the templates through DeriveList, drops those of the previous answer, then removes
 * random ones until the list fits. Reading the property replaces the remembered uids and so
 * affects the next reading.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Draws a list of kinds of items, none of which stood in its previous answer.</summary>
public sealed class GameParameterRandomItemTemplateList : GameParameterItemTemplateList
{
    public List<ItemType> itemTypes = [];
    public GameParameterValue? minLevel;
    public GameParameterValue? maxLevel;
    public bool ensureUniqueAcrossMissions;
    public bool allowCraftableItems;
    public bool restrictToOwnedCraftableItems;
    public bool allowNonCraftableItems;

    private HashSet<string> LastProvidedUIDValues = [];

    public override List<ItemTemplate> itemTemplateValues
    {
        get
        {
            var levels = LevelWindow.DrawForItems(minLevel, maxLevel);
            // Held at 0 because a negative size would keep the loop below removing from an empty
            // list. Without a maxListSize the answer is empty.
            var maxListSizeValue = Math.Max(maxListSize?.value ?? 0, 0);
            var UsedItemTemplateUIDs = PlayerData.instance.activeMissionItemTemplateUIDs;
            var result = DeriveList(template => levels.Contains(template) && Picking.IsOfType(template, itemTypes)
                && (template.craftedBy is null ? allowNonCraftableItems : allowCraftableItems)
                && (!restrictToOwnedCraftableItems || Picking.CanBeMadeInHouse(template))
                && !(ensureUniqueAcrossMissions && UsedItemTemplateUIDs.Contains(template.uid)));

            // Even the last candidates go: if only A and B are admitted and both fit, the next
            // answer is empty and the one after has both again.
            result.RemoveAll(template => LastProvidedUIDValues.Contains(template.uid));
            while (result.Count > maxListSizeValue)
                result.RemoveAt(Chance.Range(0, result.Count));
            // Taken after the cut, so templates dropped for size can still come next time.
            LastProvidedUIDValues = [.. result.Select(template => template.uid)];
            return result;
        }
    }
}
