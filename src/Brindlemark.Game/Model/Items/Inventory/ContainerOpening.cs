using System.Diagnostics.CodeAnalysis;

namespace Brindlemark.Game.Model.Items;

/// <summary>Opening baskets and chests: what stands against it, and what becomes of the things inside.</summary>
public static class ContainerOpening
{
    /// <summary>
    /// Whether it takes no locksmith. A container that a quest asks for stays shut, unless what the quest wants is
    /// inside.
    /// </summary>
    public static bool OpensByHand([NotNullWhen(true)] ItemInstance? item) =>
        item is { itemTemplate.isContainer: true, isUnlocked: true } && (!item.isQuestItem || item.containsQuestItem);

    public static Refusal? OpeningRefusal(List<ItemQuantity> bag, ItemInstance container) => Refusal.When(
        !bag.CanAddContainerContentsToInventory(container.containerContents),
        DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE);

    /// <summary>Sets off the trap of a container in a bag, which stays shut; false when it has none.</summary>
    public static bool SpringTrap(ItemInstance container)
    {
        if (!ContainersLocksTraps.IsArmedForOpening(container))
            return false;
        container.trapConfiguration!.SpringTrap(null, null, container, -1);
        return true;
    }

    /// <summary>Replaces a container in the bag by what is inside it.</summary>
    /// <returns>The contents; none, with nothing changed, when they do not fit.</returns>
    public static List<ItemQuantity>? OpenInBag(List<ItemQuantity> bag, ItemInstance container)
    {
        // It leaves the bag first, so that its place is free for what was inside.
        bag.RemoveItemFromInventory(container.uniqueItemInstanceId, 1);
        var contents = Unpack(bag, container, null);
        if (contents is null)
            bag.AddToInventory(container, 1, isReversible: true);
        return contents;
    }

    /// <summary>Empties the container that a crafter has unlocked; <see cref="Reward"/> pays for the work.</summary>
    /// <returns>The contents; none when they do not fit, and then they stay inside.</returns>
    public static List<ItemQuantity>? OpenAtBench(List<ItemQuantity> bag, ItemInstance container, CrafterData crafter)
    {
        foreach (var record in crafter.skills)
            record.crafterSkill?.OnOpeningContainer(crafter, container);
        return Unpack(bag, container, crafter);
    }

    /// <summary>Ends the job of a crafter who has opened a container, and gives the experience for it.</summary>
    /// <returns>The experience, and how much of it the crafter's skills have added.</returns>
    public static (int Gain, int Bonus) Reward(CrafterData crafter, ItemInstance container)
    {
        var request = crafter.currentCraftingRequest;
        var plain = Maths.RoundToInt(
            container.itemTemplate!.craftingExperienceGiven * container.qualityLevel.priceMultiple);
        var gain = Maths.RoundToInt((request.experienceGainRate / 100 + 1) * plain);
        PlayerData.instance.RemoveOpeningContainer(container.uniqueItemInstanceId);
        crafter.ResetCrafting();
        crafter.itemsCrafted++;
        crafter.secondsOfCrafting += (long)request.craftPointsNeeded;
        crafter.IncrementExperience(gain);
        return (gain, gain - plain);
    }

    private static List<ItemQuantity>? Unpack(List<ItemQuantity> bag, ItemInstance container, CrafterData? opener)
    {
        if (container.itemTemplate is not ItemTemplateContainer template
            || bag.OpenContainerOrDisplayError(container) is not { } contents
            || contents.Count < container.containerContents.Count)
        {
            return null;
        }

        SoundManager.instance.PlaySoundEffect(template.openingSound, Chance.Range(.9f, 1.1f));
        if (ContainersLocksTraps.IsArmedForOpening(container) && (opener is not null || !container.isTrapsDetected))
            container.trapConfiguration!.SpringTrap(null, opener, container, -1);
        var foundAt = container.itemProvenance?.lootLocationUID ?? "";
        foreach (var find in contents)
        {
            PlayerData.instance.GetItemTemplateHistoryByUID(find.itemDetails.templateUID)
                .RecordFound(find.quantity, find.itemDetails.itemPrice, foundAt);
        }
        MissionBoard.Assess();
        return contents;
    }
}
