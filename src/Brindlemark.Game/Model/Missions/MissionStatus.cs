namespace Brindlemark.Game.Model.Missions;

/// <summary>How far a mission has come; saved as its number.</summary>
public enum MissionStatus
{
    Not_Accepted,
    In_Progress,
    Updated,
    Complete,
}
