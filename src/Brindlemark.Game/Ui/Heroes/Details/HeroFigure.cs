namespace Brindlemark.Game.Ui.Heroes;

/// <summary>A hero's portrait with the bars of health and experience; the page gives them their places.</summary>
public sealed class HeroFigure
{
    private readonly HeroPortrait portrait = new();

    public HeroFigure(Action onPortrait) =>
        Face = new Pressable { Name = "HeroPortrait", IsSilent = true, OnClick = onPortrait, Children = [portrait] };

    public Pressable Face { get; }

    public Bar Health { get; } = new() { Name = "HealthBar", Kind = BarKind.Health };

    public Bar Experience { get; } = new() { Name = "XPBar", Kind = BarKind.Experience };

    public void Show(HeroData hero, bool isInDungeon)
    {
        // The experience first: reading it credits what was gained on the road, which may bring a level to claim.
        (Experience.Share, Experience.Caption) = (hero.xpFiller, hero.xpProgress + (hero.isMaxLevel ? "" : " XP"));
        portrait.Show(hero, hero.currentHealth <= 0);
        portrait.Ground = isInDungeon ? Tone.Hex("4D4D55") : HeroPortrait.Daylight;
        (Health.Share, Health.Caption) = (hero.healthFiller, $"{hero.healthDetails} HP");
    }
}
