namespace Brindlemark.Game.Model.Conditions;

/// <summary>To which heroes of a party a rule applies.</summary>
public enum HeroRuleType
{
    LeadHero,
    AnyHero,
    NoHero,
    AllHeroes,
}
