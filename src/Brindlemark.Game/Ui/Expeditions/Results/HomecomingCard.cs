using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>The hero who is back: from where and with whom, what it cost in health and what it taught.</summary>
public sealed class HomecomingCard : Plank
{
    public const float HEIGHT = 320;

    private readonly HeroPortrait portrait = new();
    private readonly ThemedText textName = new() { Style = TextStyle.Heading, Height = 84 };
    private readonly ThemedText textJourney = new() { Style = TextStyle.Aside, Colour = Tone.TextSoft, Height = 52 };
    private readonly Bar healthBar = new() { Name = "ResultHealth", Kind = BarKind.Health, Height = 58 };
    private readonly AnimatedProgressBar experienceBar = new() { Name = "ResultXP", MinHeight = 58 };

    private HeroData hero = null!;
    private string healthChange = "";
    private long experienceGained;
    private Action? onCounted;

    public HomecomingCard(Action onPortraitPressed)
    {
        Add(new Pressable
        {
            Name = "ResultHero", OnClick = onPortraitPressed, Place = Place.At(32, 34, 216, 246), Children = [portrait],
        });
        var bars = new Column { Gap = 12, Padding = (0, 14, 0, 0), Children = [healthBar, experienceBar] };
        Add(new Column { Place = Place.Fill(296, 14, 34, 20), Children = [textName, textJourney, bars] });
    }

    private float HealthShare => (float)hero.currentHealth / hero.maxHealth;

    public void Show(HeroData shown, ExpeditionResult result)
    {
        (hero, healthChange) = (shown, shown.expeditionHPDiffString.Trim());
        textName.Text = Markup.Literal(hero.heroName);
        textJourney.Text = JourneyOf(result);
        portrait.Expression = !result.IsVictory || hero.currentHealth <= 0 ? "solemn"
            : HealthShare < .35f ? "tired"
            : "smileBig";
        ShowCondition();
        healthBar.Share = (float)hero.preExpeditionHealth / hero.maxHealth;
        healthBar.GlideTo(HealthShare);
    }

    public void CountExperience(long before, float seconds, float delay, Action done)
    {
        (experienceGained, onCounted) = (hero.experience - before, done);
        FillExperience(hero.experienceGainedThisLevel - experienceGained, seconds, delay);
    }

    /// <summary>To be called after a level was claimed: that heals the hero and begins a new bar.</summary>
    public void Refresh()
    {
        if (portrait.Level != $"{hero.level}")
            healthChange = "HP";
        ShowCondition();
        healthBar.GlideTo(HealthShare);
        FillExperience(hero.experienceGainedThisLevel, 0, 0);
    }

    // The bar may not have been full yet when another screen covered this one, so it is filled now.
    protected override void HandleEnabled()
    {
        if (onCounted is not null)
            FillExperience(hero.experienceGainedThisLevel, 0, 0);
    }

    private static string JourneyOf(ExpeditionResult result)
    {
        var company = (result.Party.Count(member => member is not null) - 1) switch
        {
            < 1 => "",
            1 => ", with a friend",
            var friends => $", with {friends} friends",
        };
        return $"{(result.Expedition.isDungeon ? "at" : "back from")} {result.Location.displayName}{company}";
    }

    private void ShowCondition()
    {
        portrait.Show(hero, isFallen: hero.currentHealth <= 0);
        portrait.HasPoints = portrait.HasLevelUp;
        healthBar.Caption = $"{healthChange}    {Math.Max(hero.currentHealth, 0):N0}/{hero.maxHealth:N0}";
    }

    private void FillExperience(long from, float seconds, float delay)
    {
        var whole = hero.isMaxLevel ? 0 : hero.neededExperienceGainNextLevel;
        var standing = hero.isMaxLevel ? "Max Level" : portrait.HasLevelUp ? "Level Up!" : "{0:N0}/{1:N0}";
        experienceBar.Setup(from, hero.experienceGainedThisLevel, whole, "XP +{6:N0}    " + standing, 0, 0,
            experienceGained, seconds, delay, FinishCount);
    }

    private void FinishCount()
    {
        var done = onCounted;
        onCounted = null;
        done?.Invoke();
    }
}
