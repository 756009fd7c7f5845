namespace Brindlemark.Game.Model.Missions;

/// <summary>One statistic of the journal: up to two counts of what is achieved, each out of a total.</summary>
public sealed record CompletionStat(
    string statKey, int stat1Achieved, int stat1Total, int stat2Achieved = 0, int stat2Total = 0)
{
    public float stat1Percentage => stat1Total == 0 ? 0 : (float)stat1Achieved / stat1Total;
    public float stat2Percentage => stat2Total == 0 ? 0 : (float)stat2Achieved / stat2Total;
}
