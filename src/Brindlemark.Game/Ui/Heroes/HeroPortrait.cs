namespace Brindlemark.Game.Ui.Heroes;

/// <summary>A hero in a niche: level, a level to claim, rays for points to spend, or the skull of the fallen.</summary>
public sealed class HeroPortrait : Person
{
    private readonly Picture skull;

    public HeroPortrait()
    {
        Ground = Daylight;
        skull = Add(new Picture
        {
            Name = "Skull", IsActive = false, IgnoresLayout = true, Place = Place.Fractions(.66f, -.04f, 1.08f, .33f),
        });
    }

    public static SKColor Daylight => RoomLook.Heroes.Wall.Lighter(.42f);

    public void Show(HeroData hero, bool isFallen)
    {
        (Portrait, Level, IsGrey) = (hero.sprite, $"{hero.level}", isFallen);
        (HasLevelUp, HasPoints) = (hero.hasLevelledUp && !isFallen, hero.learningPointsAvailable > 0);
        (skull.Sprite, skull.IsActive) = (GUITheme.instance.displaySpriteHeroDead, isFallen);
    }
}
