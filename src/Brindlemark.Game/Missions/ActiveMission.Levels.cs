using static Brindlemark.Game.Missions.MissionType;

namespace Brindlemark.Game.Missions;

// The staff goes on learning while an offer hangs on the board.
public sealed partial class ActiveMission
{
    /// <summary>Whether it asks for more levels although the last one is reached.</summary>
    public bool isPointless => !isComplete && levelsLeft <= 0;

    private long levelsLeft => missionType switch
    {
        IncreaseAverageCrafterLevel or IncreaseMinCrafterLevel or IncreaseMaxCrafterLevel =>
            CrafterTemplate.CRAFTER_MAX_LEVEL - counter.Now,
        IncreaseAverageHeroLevel or IncreaseMinHeroLevel or IncreaseMaxHeroLevel =>
            HeroClassDefinition.HERO_MAX_LEVEL - counter.Now,
        _ => int.MaxValue,
    };

    /// <summary>Asks for no more levels than are left, and says so in the same words.</summary>
    private void CutToLevelsLeft()
    {
        if (quantity <= levelsLeft)
            return;
        var words = missionDefinition?.missionDescriptions.Find(text => text.GetDescription(this) == description);
        quantity = (int)levelsLeft;
        if (words is not null)
            (missionName, description) = (words.GetTitle(this), words.GetDescription(this));
    }
}
