namespace Brindlemark.Game.Model.Skills;

/// <summary>A trait that a hero or a crafter acquires and keeps for good.</summary>
[ContentFolder("abilities/perks")]
public class Perk : Asset
{
    public string uid = "";

    /// <summary>What players read, and what conditions call it.</summary>
    public string perkName = "";
    public DisplaySprite displaySprite = new();

    /// <summary>The text of its card.</summary>
    public string description = "";

    /// <summary>What it does, in a few words under its name.</summary>
    public string briefImpactSummary = "";

    /// <summary>Offered when somebody is hired.</summary>
    public bool isStartingPerk;

    /// <summary>For heroes.</summary>
    public bool isHeroPerk;

    /// <summary>For crafters.</summary>
    public bool isCrafterPerk;

    /// <summary>The status of an idle-time researcher; holds "%progressPercent%".</summary>
    public string lastExecutedDescription = "";

    /// <summary>Has no effect.</summary>
    public string lastExecutedNeverDescription = "";

    /// <summary>The status of a recurring perk; holds "%timeUntilNext%".</summary>
    public string nextExecutionDescription = "";

    /// <summary>Learning points at once. Only crafters get them.</summary>
    public int LearningPointsToAdd;

    /// <summary>Counts only when the perk was acquired above level 1.</summary>
    public float LearningPointsPerLevelToAdd;

    /// <summary>Gold at once, for the shop. Perks on crafting or on attributes pay none.</summary>
    public int goldToAdd;

    /// <summary>How often one person can have it.</summary>
    public int maxPerksOfThisTypeAllowed = 1;

    /// <summary>Heard when it brings another perk.</summary>
    public SoundClip? perkFiredSound;

    /// <summary>Has no effect.</summary>
    public SoundClip? perkAcquiredSound;

    public virtual void OnPerkLearned(IPerkLearner perkLearner, PerkAcquiredDetails perkAcquiredDetails)
    {
        if (goldToAdd <= 0)
            return;
        PlayerData.instance.gold += goldToAdd;
        SoundManager.instance.DoGoldComingIn();
    }

    public virtual bool OnAppStartup(IPerkLearner owner, PerkAcquiredDetails record) => false;

    public virtual bool OnAppPaused(IPerkLearner owner, PerkAcquiredDetails record) => false;

    public virtual void OnTimedEventFiring(IPerkLearner owner, PerkAcquiredDetails record)
    {
    }

    /// <summary>Fires the perk if it is due, and says whether it was.</summary>
    public virtual bool EvaluateRecuringTimePerk(IPerkLearner owner, PerkAcquiredDetails record) => false;

    public virtual float perkRelativeCompletion(int timeAccumulatedSoFar) => 1;

    /// <summary>The first mistake in the authored record, or an empty text.</summary>
    public virtual string Validate() => displaySprite.sprite is null ? $"Perk '{perkName}' has no display sprite!" : "";

    public virtual void OnCraftingConsidered(CrafterData currentCrafter, CraftingRequest currentCraftingRequest)
    {
    }

    public virtual void OnExpeditionCompleted(HeroData hero, ExpeditionData expedition, PerkAcquiredDetails record)
    {
    }

    public virtual void OnLevelUp(CrafterData crafterData)
    {
    }

    public virtual void OnLevelUp(HeroData heroData)
    {
    }

    /// <summary>Adds to the inspector's card of a held perk.</summary>
    public virtual void ShowQuickViewDetails(Node transformQuickView, PerkAcquiredDetails record)
    {
    }

    /// <summary>Floats a message beside the perk's picture. The owner's typed name goes in last.</summary>
    protected void Announce(string message, IPerkLearner owner, bool hideIfStateChanged)
    {
        var text = message.Replace("%CRLF%", "\n").Replace("%target%", Markup.Literal(owner.perkOwnerName));
        FloatingIconText.ShowFloatingIconText(displaySprite.sprite, text, false, hideIfStateChanged);
    }

    protected static void PlayFiredSound(SoundClip? clip)
    {
        if (clip is not null)
            SoundManager.instance.PlaySoundEffect(clip, Chance.Range(0.95f, 1.05f), 1);
    }
}
