namespace Brindlemark.Game.Ui.Heroes;

/// <summary>What the list of heroes is shown for.</summary>
public enum ListMode
{
    HeroList = 0,
    AddHeroToParty = 1,
}
