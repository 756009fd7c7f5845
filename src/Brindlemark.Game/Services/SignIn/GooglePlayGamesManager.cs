/*
 * Holds the sign-in state that the rest of the game reads from static fields, and acts when it
 * changes. Start subscribes the handlers and activates the services before any Login; the answer
 * comes to HandleSignIn, which stores the state and then raises OnLoginStatusChanged. That event
 * recolours the registered buttons and, when signed in, loads the achievements. A successful
 * sign-in also fetches the list of cloud games and schedules a synchronisation.
 */
namespace Brindlemark.Game.Services;

/// <summary>Signs the player in, again at every start once it worked, and keeps the cloud's copies fresh.</summary>
public sealed partial class GooglePlayGamesManager : Scheduler
{
    public const string PREFERENCE_LOGGED_IN = "GooglePlayLoggedIn";

    private const float SYNCHRONISATION_DELAY = 10;

    public static GooglePlayGamesManager? instance;

    /// <summary>After every answer to a sign-in, and every sign-out.</summary>
    public static Action? OnLoginStatusChanged;
    public static bool loggedIn;
    public static bool attemptedLogin;
    public static SignInStatus signInStatus = SignInStatus.InternalError;

    public bool isDebugging = GameTunables.instance.showDebugs;
    public SKColor colorLoggedIn = Tone.Teal;
    public SKColor colorLoggedOut = Tone.Amber;
    public SKColor colorPlatformNotAvailable = SKColors.Gray;

    private readonly List<GooglePlayColorTarget> monitoredItems = [];

    public static void ShowSaves()
    {
        if (GenericCloudSaveSystem.Authenticated)
            GenericCloudSaveSystem.instance?.showUI();
        else
            FloatingTextManager.RequestShowText?.Invoke("GooglePlay Not authenticated!", keepOnTop: true);
    }

    public void Start()
    {
        instance ??= this;
        Persistence.OnGameSaved += HandleSaveEvent;
        // Subscribed before Login, because without game services Login raises the event before it
        // returns.
        OnLoginStatusChanged += LoginStatusChangedHandler;
        GameServices.Current?.Activate(isDebugging);
        // Set by a successful sign-in and cleared by Logout. A failed attempt leaves it as it was,
        // so the next start tries again.
        if (Preferences.GetBool(PREFERENCE_LOGGED_IN))
            Login();
        LoginStatusChangedHandler();
    }

    public void Login()
    {
        attemptedLogin = true;
        if (GameServices.Current is { } services)
            services.SignIn(HandleSignIn);
        else
            HandleSignIn(SignInStatus.InternalError);
    }

    /// <summary>Only the game signs out; the service is not told.</summary>
    public void Logout()
    {
        // Changed before the event, since the handlers read it to choose colours. signInStatus
        // keeps the last answer.
        loggedIn = false;
        Preferences.SetBool(PREFERENCE_LOGGED_IN, false);
        OnLoginStatusChanged?.Invoke();
    }

    public void ToggleLoginStatus()
    {
        if (loggedIn)
            Logout();
        else
            Login();
    }

    public void LoginStatusChangedHandler()
    {
        monitoredItems.ForEach(target => target.Display());
        if (loggedIn)
            AchievementManager.instance?.LoadSocialAchievements();
    }

    public void CheckCloudGamesSynchronization() => GenericCloudSaveSystem.instance?.CheckCloudGamesSynchronization();

    public void RegisterLoadSaveButtonImage(RaisedButton image)
    {
        // The target takes the colours as they are now; changing the fields later does not reach
        // buttons already registered. It is displayed at once because the next status change may
        // be long in coming.
        monitoredItems.Add(new(image, colorLoggedIn, colorLoggedOut, colorPlatformNotAvailable));
        monitoredItems[^1].Display();
    }

    private void HandleSignIn(SignInStatus status)
    {
        (signInStatus, loggedIn) = (status, status == SignInStatus.Success);
        if (loggedIn)
            Preferences.SetBool(PREFERENCE_LOGGED_IN, true);
        // Raised before the failure branch returns, so that buttons and other listeners hear of
        // failures too.
        OnLoginStatusChanged?.Invoke();
        if (!loggedIn)
        {
            FloatingTextManager.RequestShowText?.Invoke("Cannot connect to GooglePlayGames", keepOnTop: true);
            return;
        }
        GenericCloudSaveSystem.instance?.GetCloudSaveGameList();
        CallLater(CheckCloudGamesSynchronization, SYNCHRONISATION_DELAY);
    }
}
