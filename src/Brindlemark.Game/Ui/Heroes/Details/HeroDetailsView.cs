namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The page of one hero.</summary>
public sealed partial class HeroDetailsView : InitializeableComponent
{
    public delegate void OnViewHero(HeroData hero, bool dungeonMode);

    public static HeroDetailsView? instance;
    public static OnViewHero? RequestHeroDetailsDisplay;

    public HeroData? currentHero { get; set; }

    public override void Init() => instance = this;

    public void CheckLevelUp()
    {
        if (currentHero is { hasLevelledUp: true } && HeroTraining.LevelRefusal(currentHero) is null)
            HeroLevelupDetails.DisplayLevelupDetails?.Invoke(currentHero);
    }
}
