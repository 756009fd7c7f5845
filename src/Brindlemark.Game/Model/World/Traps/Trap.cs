namespace Brindlemark.Game.Model.World;

/// <summary>One trap, and what it does to heroes in the field and to crafters at home.</summary>
[ContentFolder("world/traps")]
public sealed class Trap : Asset
{
    private const float TEXT_SECONDS = 2;

    public string description = "";
    public DisplaySprite trapSprite = new();
    public string combatLogTrapTriggeredEntry = "";
    public bool isContainerRemovalTrap;
    public HeroVFXType vfxToDisplay;
    public string textToShow = "";
    public SoundClip? soundToPlay;
    public CrafterTrapImpact crafterInury = new();
    public float crafterTrapImpactDelay = 0.5f;   // seconds
    public HeroTrapImpact heroTrapImpact = new();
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
