using static Brindlemark.Game.Model.Missions.MissionType;

namespace Brindlemark.Game.Model.Missions;

/// <summary>
/// Hire somebody, or raise the levels of the crafters or the heroes. There is only ever one such mission, and it
/// needs authored texts.
/// </summary>
public sealed class HireCrafterOrHeroMissionDefinition : MissionDefinition
{
    private const string CRAFTERS = ActiveMission.MISSIONFOCUSTYPE_CRAFTERCOUNT;
    private const string HEROES = ActiveMission.MISSIONFOCUSTYPE_HEROCOUNT;

    /// <summary>Above this level, the best are asked for one more level at a time.</summary>
    private const int VETERAN_LEVEL = 40;

    /// <summary>In gold; nobody is asked to hire at more than this.</summary>
    public int highestPrice = 25_000;

    public override void CreateMission()
    {
        if (PlayerData.instance is not { heroCount: > 0, crafterCount: > 0 }
            || game.activeMissions.Exists(mission => mission.missionFocusType is CRAFTERS or HEROES))
            return;
        switch (missionType)
        {
            case HireCrafter when GameManager.instance.priceForNextCrafter <= highestPrice:
                Offer(CRAFTERS, 1, 1);
                break;
            case HireHero when GameManager.instance.priceForNextHero <= highestPrice: Offer(HEROES, 1, 1); break;
            case IncreaseAverageCrafterLevel: TrainCrafters(game.averageCrafterLevel, 2); break;
            case IncreaseMinCrafterLevel: TrainCrafters(game.minCrafterLevel, 2); break;
            case IncreaseMaxCrafterLevel: TrainCrafters(game.maxCrafterLevel, MostFor(game.maxCrafterLevel)); break;
            case IncreaseAverageHeroLevel: TrainHeroes(game.heroAverageLevel, 2); break;
            case IncreaseMinHeroLevel: TrainHeroes(game.heroMinLevel, 2); break;
            case IncreaseMaxHeroLevel: TrainHeroes(game.heroMaxLevel, MostFor(game.heroMaxLevel)); break;
        }
    }

    private static int MostFor(int bestLevel) => bestLevel <= VETERAN_LEVEL ? 3 : 1;

    /// <summary>Never beyond the last level there is; 0 for those who have it.</summary>
    private static int DrawLevels(int most, int levelsLeft) => Math.Min(Chance.Range(1, most + 1), levelsLeft);

    private void TrainCrafters(int level, int most)
    {
        var levels = DrawLevels(most, game.crafters.Min(crafter => crafter.crafterTemplate.maxLevel) - level);
        Offer(CRAFTERS, levels, level + levels);
    }

    private void TrainHeroes(int level, int most) =>
        Offer(HEROES, DrawLevels(most, game.heroes.Min(hero => hero.heroClass?.heroMaxLevel ?? 0) - level), level);

    private void Offer(string focus, int quantity, int level)
    {
        if (quantity <= 0)
            return;
        Offer(new ActiveMission
        {
            missionType = missionType, missionFocusType = focus, quantity = quantity, missionLevel = level,
            missionName = "Overwrite mission name", description = "Overwrite description",
        });
    }
}
