using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The pictures of the perks that act on a job.</summary>
public sealed class CraftingPerksDisplay() : CraftingDecals("Perks")
{
    public void ShowPerks(CraftingRequest request) => Show(
        from perk in request.perksApplied.Select(SkillDatabase.instance.GetCrafterPerkByUID).OfType<CrafterPerk>()
        select new Decal(perk.uid, perk.displaySprite, () => QuickView.instance.Show(perk)));
}
