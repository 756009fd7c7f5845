namespace Brindlemark.Game.Tutorial;

/// <summary>A call that a step of a lesson makes on a named control.</summary>
public sealed class TutorialBroadCastMethod
{
    public string targetObject = "";
    public string broadcastMethod = "";
    public bool sendPointerData;
    public string methodArgument = "";
}
