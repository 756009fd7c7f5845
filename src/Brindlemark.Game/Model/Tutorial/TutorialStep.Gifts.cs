/*
 * Pays out a step's items and gold. HandleItemTransactions passes each item to Give, which creates
 * and places it and reports whether it arrived, and then adds the gold. Neither remembers having
 * paid, so a second call would add the gold again; EnterCurrentStep makes the call at a step's
 * first showing, and not for the lesson's last step.
 */
namespace Brindlemark.Game.Model.Tutorial;

public sealed partial class TutorialStep
{
    private const string GIFT_SOURCE = "Mission Reward";

    public bool HasGifts => goldToGiveToPlayer > 0 || itemsToGiveToPlayer.Count > 0;

    /// <summary>Hands out the gifts; what the bags cannot take goes into the storage.</summary>
    public void HandleItemTransactions()
    {
        SoundClip? sound = null;
        foreach (var gift in itemsToGiveToPlayer)
        {
            // Several gifts make one sound, that of the first delivered gift that has a clip. Give
            // returns true only with a template, hence the '!'.
            if (Give(gift))
                sound ??= gift.itemTemplate!.craftedSoundClip;
        }
        if (sound is not null)
            SoundManager.instance.PlaySoundEffect(sound);
        if (goldToGiveToPlayer <= 0)
            return;
        FloatingIconText.ShowFloatingIconText(
            FloatingIconText.GOLDBAG_SPRITE,
            $"You received {BrindlemarkUtils.AmountToLocalFormat(goldToGiveToPlayer)}gp!");
        PlayerData.instance.gold += goldToGiveToPlayer;
        SoundManager.instance.DoGoldComingIn();
    }

    private static bool Give(RewardItemSpecification gift)
    {
        var (template, quality, quantity) = (gift.itemTemplate, gift.randomQuality, gift.randomQuantity);
        // Skipped without a message or warning when the player already has it.
        if (template is { isUniqueItem: true } && PlayerData.instance.Has(template))
            return false;
        if (template is null || CraftingAndLootSystem.CreateLootItem(
            GIFT_SOURCE, GIFT_SOURCE, template, false, quality, quality) is not { } item)
        {
            Log.Warning($"Unable to create item '{template?.name}'");
            return false;
        }
        if (!PlayerData.instance.inventory.AddOrPutInStorage(item, quantity))
            return false;
        FloatingIconText.ShowFloatingIconText(
            template.displaySprite, $"You received {template.displayNameForQuantity(quantity)}!");
        return true;
    }
}
