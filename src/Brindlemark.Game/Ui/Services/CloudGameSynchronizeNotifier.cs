namespace Brindlemark.Game.Ui.Services;

/// <summary>Covers the game with a message during a transfer, if <see cref="showOverlayWhenSyncing"/> is on.</summary>
public sealed class CloudGameSynchronizeNotifier : InitializeableComponent, IOverlay
{
    public const string messageLoadInitialGameList = "Loading cloud game list...";
    public const string messageLoadSaveGame = "Retrieving game #{0}...";
    public const string messagePushSaveGame = "Uploading game #{0}...";

    public static CloudGameSynchronizeNotifier? instance;
    public static Action<string>? RequestDisplayNotifier;
    public static Action<int>? RequestDisplayLoadGameNotifier;
    public static Action<int>? RequestDisplayPushGameNotifier;
    public static Action? RequestHideNotifier;

    public bool showOverlayWhenSyncing;

    private readonly ThemedText textMessage = new()
    {
        Name = "CloudNotice", Text = messageLoadInitialGameList, Style = TextStyle.Heading, Align = Alignment.Centre,
    };

    private bool isInitialSync = true;

    public bool IsOpen => IsShown;

    public override void Init()
    {
        (instance, IsActive) = (this, false);
        var raven = new Emblem { Icon = GUITheme.instance.saveCloudSprite, Width = 260, Height = 260 };
        Add(new OverlayWindow
        {
            Moves = false, Window = { Padding = 80 },
            Content = [new Column { Gap = 40, Align = Alignment.Centre, Children = [raven, textMessage] }],
        });
        RequestDisplayNotifier += Display;
        RequestDisplayLoadGameNotifier += number => Display(string.Format(messageLoadSaveGame, number));
        RequestDisplayPushGameNotifier += number => Display(string.Format(messagePushSaveGame, number));
        RequestHideNotifier += () => IsActive = false;
    }

    /// <summary>Does nothing: it closes by itself, when the transfer is done.</summary>
    public void Close()
    {
    }

    protected override void HandleFrame()
    {
        if (!isInitialSync)
            IsActive = GenericCloudSaveSystem.isWorking;
        else if (GenericCloudSaveSystem.IsSynchronisationOver || GameManager.bPlayerDataVersionConflict)
            IsActive = isInitialSync = false;
    }

    private void Display(string message)
    {
        if (!showOverlayWhenSyncing)
            return;
        (textMessage.Text, IsActive) = (message, true);
        MoveToFront();
    }
}
