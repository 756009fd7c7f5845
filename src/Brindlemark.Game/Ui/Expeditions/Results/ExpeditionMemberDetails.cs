using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>One hero of a party in a dungeon. A tap opens the hero's page, for potions and a change of gear.</summary>
public sealed class ExpeditionMemberDetails : Pressable
{
    private readonly Plank background = new();
    private readonly HeroPortrait imagePortrait = new() { Place = Place.At(24, 20, 164, 186) };
    private readonly ThemedText textName = new() { Style = TextStyle.Name, Height = 66 };
    private readonly ThemedText textClassAndLevel = new() { Colour = Tone.TextSoft, Height = 56 };
    private readonly Bar healthBar = new();

    private string heroUID = "";

    public ExpeditionMemberDetails()
    {
        (Height, OnClick) = (230, OnPortraitClicked);
        Add(background);
        Add(imagePortrait);
        Add(new Column { Place = Place.Fill(232, 20, 30, 20), Children = [textName, textClassAndLevel, healthBar] });
    }

    private HeroData? Hero => PlayerData.instance.heroes.Find(hero => hero.uniqueUnitId == heroUID);

    public ExpeditionMemberDetails SetHeroData(int i, HeroData heroData)
    {
        (background.IsOdd, heroUID) = (i % 2 == 1, heroData.uniqueUnitId);
        Show(heroData);
        return this;
    }

    public void Refresh(HeroData? heroData)
    {
        if (heroData?.uniqueUnitId != heroUID)
            return;
        heroData.RefreshExpeditionCheckpoints();
        Show(heroData);
    }

    public void OnPortraitClicked()
    {
        if (Hero is not { } hero)
            return;
        hero.RefreshExpeditionCheckpoints();
        HeroDetailsView.RequestHeroDetailsDisplay?.Invoke(hero, true);
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        HeroData.OnHeroRefresh += Refresh;
        healthBar.Kind = PlayerOptions.ShowHealthInColour.Value ? BarKind.Health : BarKind.Experience;
        if (Hero is { } hero)
            Show(hero);
    }

    protected override void HandleDisabled()
    {
        base.HandleDisabled();
        HeroData.OnHeroRefresh -= Refresh;
    }

    private void Show(HeroData member)
    {
        var hero = member.shown;
        imagePortrait.Show(hero, isFallen: hero.currentHealth <= 0);
        imagePortrait.HasPoints = false;
        textName.Text = Markup.Literal(hero.heroName);
        var effectMark = hero.activeEffects.Count > 0 ? "*" : "";
        textClassAndLevel.Text = $"{hero.heroClassName}{effectMark} {hero.healthStatus}".Trim();
        (healthBar.Share, healthBar.Caption) =
            (hero.healthFillerIgnoreExpedition, $"{Math.Max(hero.currentHealth, 0)} / {hero.maxHealth}");
    }
}
