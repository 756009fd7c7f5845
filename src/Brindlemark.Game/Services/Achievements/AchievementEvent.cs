namespace Brindlemark.Game.Services;

/// <summary>The moments at which achievements are checked.</summary>
public enum AchievementEvent
{
    CraftingComplete,
    ExpeditionComplete,
    SkillLearned,
    CrafterLevelUp,
    HeroLevelUp,
    ItemSold,
    AppShutdown,
}
