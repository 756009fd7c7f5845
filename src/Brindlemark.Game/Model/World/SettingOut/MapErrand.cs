namespace Brindlemark.Game.Model.World;

/// <summary>What choosing a place on the map means for a hero.</summary>
public enum MapErrand
{
    Refused,
    SetOut,
    GoOnInDungeon,
    StillUnderWay,
    SeeResult,
    SeeParty,
}
