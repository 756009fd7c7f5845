/*
 * Checks the catalogue's data and answers which types and ingredients belong together. All of it
 * reads the lists of instance, which has to be set first. ValidateItems is not read-only: it fills
 * in missing plurals and stamps lastValidated.
 */
namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemDatabase
{
    /// <summary>Either the type or the subtype being listed is enough.</summary>
    public static bool IsValidTypeSubType(ItemType type, ItemSubtype subtype) =>
        instance.validTypeAndSubTypes.Exists(entry => entry.type == type || entry.subtype == subtype);

    public static bool IsAnIngredientInItemTypeRecipe(IReadOnlyCollection<ItemType> types, string uid) =>
        instance.itemTemplates.Exists(
            kind => types.Contains(kind.itemType) && kind.ingredientTemplateUIDs.Contains(uid));

    /// <summary>Checks every kind, for the content tool. Problems go to the report, or else to the log.</summary>
    public static void ValidateItems(Action<ItemTemplate, string>? report = null)
    {
        report ??= (kind, problem) => Log.Warning($"ItemTemplate '{kind.itemName}' : {problem}");
        var byLook = instance.itemTemplates.ToLookup(kind => (kind.sprite, kind.spriteColor));
        foreach (var kind in instance.itemTemplates)
        {
            // Comes before FindProblem, so that the check sees the plural already filled in.
            if (kind.itemNamePlural.Length == 0) kind.itemNamePlural = kind.itemName;
            if (kind.FindProblem() is { Length: > 0 } problem) report(kind, problem);
            // Twins are reported from both sides: if A and B look alike, A's turn names B and B's
            // turn names A.
            foreach (var twin in byLook[(kind.sprite, kind.spriteColor)].Where(other => other != kind))
            {
                report(kind, $"Items '{kind.itemName}' and '{twin.itemName}' has the same sprite and sprite color!");
            }
        }

        instance.lastValidated = $"{Clock.LocalNow:d} {Clock.LocalNow:t}";
    }
}
