namespace Brindlemark.Game.Model.World;

/// <summary>One trap, and what it does to heroes in the field and to crafters at home.</summary>
[ContentFolder("world/traps")]
public sealed class Trap : Asset
{
    private const float TEXT_SECONDS = 2;

    /// <summary>Has no effect.</summary>
    public string description = "";

    /// <summary>Has no effect.</summary>
    public DisplaySprite trapSprite = new();

    /// <summary>Told in the combat log. May hold %target% and %container%.</summary>
    public string combatLogTrapTriggeredEntry = "";

    /// <summary>Goes off when the container is taken along after a fight; else when it is opened.</summary>
    public bool isContainerRemovalTrap;

    /// <summary>The sparks that fly.</summary>
    public HeroVFXType vfxToDisplay;

    /// <summary>Rises for two seconds.</summary>
    public string textToShow = "";
    public SoundClip? soundToPlay;

    /// <summary>What it does to crafters.</summary>
    public CrafterTrapImpact crafterInury = new();

    /// <summary>Seconds between the bang and the crafter's pain.</summary>
    public float crafterTrapImpactDelay = 0.5f;

    /// <summary>What it does to heroes.</summary>
    public HeroTrapImpact heroTrapImpact = new();

    /// <summary>Has no effect.</summary>
    public InventoryTrapImpact inventoryDamage = new();

    /// <summary>Goes off among heroes, after a fight.</summary>
    public void DetonateTrap(CombatSession combatSession, IGameEffectTarget openingActor, ItemInstance container)
    {
        combatSession.AddCombatLogEntry(combatLogTrapTriggeredEntry.Replace("%CRLF%", "\n")
            .Replace("%container%", container.itemName)
            .Replace("%target%", Markup.Literal(openingActor.effectTargetName)));
        if (openingActor is HeroData hero)
            heroTrapImpact.ApplyImpact(combatSession, hero, container);
    }

    /// <summary>Goes off in the workshop; it hits the crafter a moment after the bang.</summary>
    public void DetonateTrap(IGameEffectTarget openingActor, ItemInstance container)
    {
        DetonateTrap(container);
        if (openingActor is CrafterData crafter)
            GameManager.instance.DoDelayedImpact(() => crafterInury.ApplyImpact(crafter, container),
                crafterTrapImpactDelay);
    }

    /// <summary>Goes off with nobody near: only its picture, sound and text.</summary>
    public void DetonateTrap(ItemInstance container)
    {
        BrindlemarkVFXManager.ShowVFXByType?.Invoke(vfxToDisplay, 0);
        if (soundToPlay is not null)
            SoundManager.instance.PlaySoundEffect(soundToPlay, Chance.Range(0.95f, 1.05f), 1);
        if (textToShow != "")
            FloatingTextManager.RequestShowText?.Invoke(textToShow, null, true, false, TEXT_SECONDS);
    }
}
