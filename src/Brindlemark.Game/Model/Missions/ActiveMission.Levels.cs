using static Brindlemark.Game.Model.Missions.MissionType;

namespace Brindlemark.Game.Model.Missions;

// The staff goes on learning while an offer hangs on the board, but no further than to the last level.
public sealed partial class ActiveMission
{
    /// <summary>Whether it asks for more levels although the last one was reached before it began.</summary>
    public bool isPointless => !isComplete && mostLevels <= 0;

    /// <summary>How many levels can be gained from where it begins.</summary>
    private long mostLevels => missionType switch
    {
        IncreaseAverageCrafterLevel or IncreaseMinCrafterLevel or IncreaseMaxCrafterLevel =>
            CrafterTemplate.CRAFTER_MAX_LEVEL - firstCount,
        IncreaseAverageHeroLevel or IncreaseMinHeroLevel or IncreaseMaxHeroLevel =>
            HeroClassDefinition.HERO_MAX_LEVEL - firstCount,
        _ => int.MaxValue,
    };

    private long firstCount => isOffered ? counter.Now : counter.Baseline;

    /// <summary>Asks for no more levels than there are, and says so in the same words.</summary>
    private void KeepWithinLastLevel()
    {
        if (isPointless || quantity <= mostLevels)
            return;
        var words = missionDefinition?.missionDescriptions.Find(text => text.GetDescription(this) == description);
        quantity = (int)mostLevels;
        if (words is not null)
            (missionName, description) = (words.GetTitle(this), words.GetDescription(this));
    }
}
