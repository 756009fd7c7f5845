namespace Brindlemark.Game.Ui.Frame;

public sealed partial class SoundManager
{
    public SoundClip? buttonClick = SoundLibrary.Find(nameof(buttonClick));
    public SoundClip? clipCannotAfford = SoundLibrary.Find(nameof(clipCannotAfford));
    public SoundClip? changeCraftingComponent = SoundLibrary.Find(nameof(changeCraftingComponent));
    public SoundClip? changeCraftingRecipe = SoundLibrary.Find(nameof(changeCraftingRecipe));
    public SoundClip? genericStartCrafting = SoundLibrary.Find(nameof(genericStartCrafting));
    public SoundClip? learnSkill = SoundLibrary.Find(nameof(learnSkill));
    public SoundClip? coinsSale = SoundLibrary.Find(nameof(coinsSale));
    public SoundClip? shopItemCollect = SoundLibrary.Find(nameof(shopItemCollect));
    public SoundClip? levelUp = SoundLibrary.Find(nameof(levelUp));
    public SoundClip? levelUpAvailable = SoundLibrary.Find(nameof(levelUpAvailable));
    public SoundClip? npcLevelUp = SoundLibrary.Find(nameof(npcLevelUp));
    public SoundClip? HeroLevelup = SoundLibrary.Find(nameof(HeroLevelup));
    public SoundClip? invalidActionBeep = SoundLibrary.Find(nameof(invalidActionBeep));
    public SoundClip? itemPickup = SoundLibrary.Find(nameof(itemPickup));
    public SoundClip? heroDefeat1 = SoundLibrary.Find(nameof(heroDefeat1));
    public SoundClip? moveDrag = SoundLibrary.Find(nameof(moveDrag));
    public SoundClip? paperSlide = SoundLibrary.Find(nameof(paperSlide));
    public SoundClip? openJournal = SoundLibrary.Find(nameof(openJournal));
    public SoundClip? reviveSound = SoundLibrary.Find(nameof(reviveSound));
    public SoundClip? storageCleared = SoundLibrary.Find(nameof(storageCleared));
    public SoundClip? recoveredItem = SoundLibrary.Find(nameof(recoveredItem));
    public SoundClip? gainXP = SoundLibrary.Find(nameof(gainXP));
    public SoundClip? rewardedAdBoost = SoundLibrary.Find(nameof(rewardedAdBoost));
    public SoundClip? pagingSound = SoundLibrary.Find(nameof(pagingSound));
    public SoundClip? reputationGain = SoundLibrary.Find(nameof(reputationGain));
    public SoundClip? reputationLoss = SoundLibrary.Find(nameof(reputationLoss));
    public SoundClip? abandonedAd = SoundLibrary.Find(nameof(abandonedAd));

    public void DoLevelUp() => PlaySoundEffect(levelUp);
    public void DoHeroLevelUp() => PlaySoundEffect(HeroLevelup);
    public void DoNPCLevelUp() => PlaySoundEffect(npcLevelUp);
    public void DoLearnSkill() => PlaySoundEffect(learnSkill, Chance.Range(0.95f, 1.05f));
    public void DoGoldComingIn() => PlaySoundEffect(coinsSale, Chance.Range(0.8f, 1.1f));
    public void DoItemPickUp() => PlaySoundEffect(itemPickup, Chance.Range(0.8f, 1.1f));
    public void DoPaperSlide() => PlaySoundEffect(paperSlide, Chance.Range(0.8f, 1.1f));
    public void DoPagingSound() => PlaySoundEffect(pagingSound, Chance.Range(0.95f, 1.05f));
    public void DoStorageCleared() => PlaySoundEffect(storageCleared, Chance.Range(0.9f, 1.1f));
    public void DoReputationGain() => PlaySoundEffect(reputationGain, Chance.Range(0.95f, 1.05f));
    public void DoReputationLoss() => PlaySoundEffect(reputationLoss, Chance.Range(0.95f, 1.05f));
    public void DoRevived() => PlaySoundEffect(reviveSound);
    public void DoRecoveredItem() => PlaySoundEffect(recoveredItem);
    public void DoRewardedAdBoost() => PlaySoundEffect(rewardedAdBoost);
    public void DoAbandonedAd() => PlaySoundEffect(abandonedAd);
    public void DoOpenJournal() => PlaySoundEffect(openJournal);
    public void DoInvalidActionBeep() => PlaySoundEffect(invalidActionBeep);
    public void ChangeCraftingComponentSound() => PlaySoundEffect(changeCraftingComponent);
    public void ChangeCraftingRecipeSound() => PlaySoundEffect(changeCraftingRecipe);
    public void StartCraftingGenericSound() => PlaySoundEffect(genericStartCrafting);
    public void DoCannotAffordSound() => PlaySpeechClip(clipCannotAfford, Chance.Range(0.9f, 1.1f));
    public void DoCantDoThatSound() => DoCannotAffordSound();

    /// <summary>The sound of every button. Two controls that answer one press make one click.</summary>
    public void DoButtonClick()
    {
        if (MuteButtonClicks || Clock.RealTime < lastButtonClickTime + buttonClickDeduplicateTime)
            return;
        sourceGUI.PlayOneShot(buttonClick);
        lastButtonClickTime = Clock.RealTime;
    }

    /// <summary>At most once a second, however many crafters have the news.</summary>
    public void DoLevelUpAvailable()
    {
        if (Clock.RealTime - lastLevelUpAvailable <= 1)
            return;
        lastLevelUpAvailable = Clock.RealTime;
        PlaySoundEffect(levelUpAvailable);
    }
}
