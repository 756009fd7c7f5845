/*
 * Shows one hero's standing after or during an expedition and lets a tap claim an earned level.
 * Setup fills the card but leaves it hidden; Show then reveals it if it has a hero, and Clear
 * empties it for reuse. A level-up comes back through the static RequestRefresh, to which each
 * card listens from construction until it is destroyed.
 */
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>How one hero fared: health and experience, the items used and the effects that came on.</summary>
public sealed partial class CombatSummaryHeroDetails : Pressable
{
    public const string NO_ITEMS_USED = "No Items Used";

    public delegate void RefreshAction(HeroData heroToRefresh);

    /// <summary>Raised after a hero's level-up.</summary>
    public static RefreshAction? RequestRefresh;

    /// <summary>Whether a tap may claim a level.</summary>
    public bool bAllowCombatSummaryLevelup;

    /// <summary>
    /// The level at Setup, against which Refresh tells whether the hero has risen since.
    /// </summary>
    private int levelWhenSetup;

    /// <summary>
    /// The subscription to a static delegate keeps the card reachable, so HandleDestroyed has to
    /// remove it. The card is silent because ShowHero makes the sound for a refused tap.
    /// </summary>
    public CombatSummaryHeroDetails()
    {
        (IsActive, IsSilent, OnClick) = (false, true, ShowHero);
        BuildTree();
        RequestRefresh += Refresh;
    }

    public HeroData? hero { get; private set; }

    public bool isLoaded => hero is not null;

    public void Setup(HeroData currentHero, List<UsedItem> usedItems, List<Sprite?> effectsAdded)
    {
        (hero, levelWhenSetup) = (currentHero, currentHero.level);
        textHeroName.Text = Markup.Literal(hero.heroName);
        (healthBar.Share, healthBar.Caption) = (hero.healthFillerIgnoreExpedition, hero.expeditionHPDiffString);
        experienceBar.Caption = hero.xpExpeditionDetails;
        ShowStanding(hero);

        textItemsUsed.IsActive = usedItems.Count == 0;
        // Items beyond the seventh are not shown, while the rows' visibility goes by the full
        // counts.
        itemDisplays.Show(usedItems.Take(MOST_THINGS),
            (display, used) => display.Setup(used.templateName, used.quantity));
        imageEffectsAdded.Show(effectsAdded.Take(MOST_THINGS), (emblem, picture) => emblem.Icon = picture);
        (itemRow.IsActive, effectRow.IsActive) = (usedItems.Count > 0, effectsAdded.Count > 0);
        if (GameManager.isDebugging)
            Log.Info($"<color=yellow>CombatSummaryHeroDetails(Setup): Displaying Hero</color> '{textHeroName.Text}' "
                + $"Health {hero.effectTargetHP} = {healthBar.Share} Health Filler is {healthBar.Share}");
    }

    /// <summary>
    /// The viewer calls this on all its cards, so a place without a hero stays hidden.
    /// </summary>
    public void Show() => IsActive = isLoaded;

    public void Hide() => IsActive = false;

    public void Clear() => (hero, imageHero.HasLevelUp, IsActive) = (null, false, false);

    public void Refresh(HeroData heroToRefresh)
    {
        // The delegate reaches all listening cards, and only the one that holds this very hero
        // goes on.
        if (heroToRefresh != hero)
            return;
        healthBar.Share = hero.healthFillerIgnoreExpedition;
        Log.Info($"CombatSummaryHeroDetails(Refresh): Hero currentHealth={hero.currentHealth},"
            + $"MaxHealth={hero.maxHealth}, FIller={healthBar.Share}");
        // A hero set up at level 3 and now at 4 gets this caption in place of the health
        // difference; at an unchanged level the caption stays.
        if (hero.level > levelWhenSetup)
            healthBar.Caption = "Levelled";
        ShowStanding(hero);
    }

    /// <summary>A tap claims the level that a living hero has earned, but not in the middle of a dungeon.</summary>
    public void ShowHero()
    {
        // No hero, no earned level or a fallen hero all end here, and go on to the beep at the
        // end.
        if (hero is not { hasLevelledUp: true, currentHealth: > 0 } risen)
        {
            Log.Info(hero is null ? $"Hero is null for '{Name}'" : $"Hero '{textHeroName.Text}' has not levelled up!");
        }
        else if (risen.inDungeon)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.HERO_MUST_RETURN_TO_TOWN, Refusal.LONG);
            return;
        }
        else if (bAllowCombatSummaryLevelup)
        {
            ClaimLevel(risen);
            return;
        }
        // Also reached by a risen hero outside a dungeon when bAllowCombatSummaryLevelup is off.
        SoundManager.instance.DoInvalidActionBeep();
    }

    protected override void HandleDestroyed() => RequestRefresh -= Refresh;

    private void ClaimLevel(HeroData risen)
    {
        // The card refreshes itself directly after the details are called, then the window is
        // asked to do so too.
        HeroLevelupDetails.DisplayLevelupDetails?.Invoke(risen);
        Refresh(risen);
        ExpeditionCompleteWindow.RequestRefresh?.Invoke();
    }

    private void ShowStanding(HeroData shown)
    {
        // Zero health already counts as fallen, matching the tap, which needs health above zero.
        var isFallen = shown.currentHealth <= 0;
        imageHero.Show(shown, isFallen);
        imageHero.HasPoints = false;
        textHeroName.Colour = isFallen ? Tone.TextSoft : Tone.Text;
        experienceBar.Share = shown.xpFiller;
    }
}
