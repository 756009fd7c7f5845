namespace Brindlemark.Game.Model.Conditions;

/// <summary>Picks the item that a mission is about, and not the same one twice running.</summary>
public sealed class GameParameterRandomItemTemplate : RandomItemTemplateFromTypeList
{
    /// <summary>Passes over what another mission is about.</summary>
    public bool ensureUniqueAcrossMissions;

    /// <summary>Only what some profession makes.</summary>
    public bool restrictToCraftableItems;

    /// <summary>Only what the shop's own crafters can make.</summary>
    public bool restrictToOwnedCraftableItems;

    /// <summary>Filled in: the last pick, which does not come twice running.</summary>
    public string lastProvidedUID = "";

    public override ItemTemplate? itemTemplateValue
    {
        get
        {
            var used = PlayerData.instance.activeMissionItemTemplateUIDs;
            var possible = DrawLevelledCandidates().FindAll(template =>
                !(ensureUniqueAcrossMissions && used.Contains(template.uid))
                && (!restrictToCraftableItems || template.craftedBy is not null)
                && (!restrictToOwnedCraftableItems || Picking.CanBeMadeInHouse(template)));
            var picked = Picking.DrawAnother(possible, template => template.uid == lastProvidedUID);
            lastProvidedUID = picked?.uid ?? lastProvidedUID;
            return picked;
        }
    }
}
