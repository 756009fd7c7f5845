namespace Brindlemark.Game.Model.Missions;

// Missions that ask for levels. Crafters and heroes go on learning while the offer hangs on the board, so there may be
// fewer levels left to gain than it asks for.
public sealed partial class ActiveMission
{
    /// <summary>Whether it asks for more levels although the last one was reached before it began.</summary>
    public bool isPointless => !isComplete && mostLevels <= 0;

    /// <summary>How many levels can be gained from where it begins. No other type is counted while on offer.</summary>
    private long mostLevels => goal.LastLevel is { } lastLevel
        ? lastLevel - (isOffered ? goal.Count(this) : baseline)
        : int.MaxValue;

    /// <summary>Asks for no more levels than can still be gained, and writes that number into the text.</summary>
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
