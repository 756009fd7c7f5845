namespace Brindlemark.Game.Content;

/// <summary>A class needs a picture, the standard attack, and starting equipment that fits where it is put.</summary>
internal sealed class HeroClassCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var heroClass in content.All<HeroClassDefinition>())
        {
            if (heroClass.displaySprite.sprite is null)
                report.Error(heroClass, "has no displaySprite");
            if (!heroClass.heroActions.Exists(entry => entry.heroAction.uid == HeroData.HEROACTION_STANDARD_ATTACK))
                report.Error(heroClass, "does not know the standard attack, which every new plan holds");
            foreach (var entry in heroClass.startingEquipment)
            {
                if (!entry.item.equippableLocations.Contains(entry.targetSlot))
                    report.Error(heroClass, $"starting equipment {entry.item.name} is mapped to an invalid slot");
            }
        }
    }
}
