namespace Brindlemark.Game.Tutorial;

/// <summary>The flags and requests of the lesson scheduler; no lesson runs yet, so nobody listens.</summary>
public static partial class TutorialManager
{
    public static bool hasWarmedUp;
    public static bool disableTutorialChecking;
    public static bool tutorialIsInProgress;
    public static Action? PlayWelcomeTutorial;
    public static Action? RequestCheckNextTutorial;
    public static Action<bool>? LoadTutorialIndex;

    /// <summary>Remembers across games that this device has seen a lesson.</summary>
    public static void MarkTutorialCompleteOnDevice(string lessonUID) =>
        SecurePreferences.SetInt(DeviceKey(lessonUID), 1);

    public static bool IsTutorialCompleteOnDevice(string lessonUID) =>
        SecurePreferences.GetInt(DeviceKey(lessonUID), 0) == 1;

    private static string DeviceKey(string lessonUID) => $"Tutorial_{lessonUID}";
}
