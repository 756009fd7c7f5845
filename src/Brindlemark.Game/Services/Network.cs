namespace Brindlemark.Game.Services;

/// <summary>Whether outside services count as reachable. The stand-ins are local, so this is only a setting.</summary>
public static class Network
{
    public const string PREFERENCE_REACHABLE = "NetworkReachable";

    public static bool IsReachable => Preferences.GetBool(PREFERENCE_REACHABLE, true);
}
