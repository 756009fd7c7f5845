using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The pictures of the crafter's effects that act on a job.</summary>
public sealed class CraftingEffectsDisplay() : CraftingDecals("Effects")
{
    public void ShowEffects(CraftingRequest request) => Show(
        from effect in request.crafterData?.activeEffects ?? []
        where request.activeEffectsApplied.Contains(effect.uniqueEffectId)
        select new Decal(effect.uniqueEffectId, effect.gameEffect?.spriteIcon, () => QuickView.instance.Show(effect)));
}
