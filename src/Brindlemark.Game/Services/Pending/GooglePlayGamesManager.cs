namespace Brindlemark.Game.Services;

/// <summary>There is no sign-in yet: without an instance, the screens leave its controls out.</summary>
public sealed class GooglePlayGamesManager
{
    public static GooglePlayGamesManager? instance;
    public static Action? OnLoginStatusChanged;
    public static Action? RequestSignIn;
    public static Action? RequestShowLeaderboards;
    public static Action? RequestShowAchievements;
    public static bool loggedIn;
    public static bool attemptedLogin;
    public static string signInStatus = "";
}
