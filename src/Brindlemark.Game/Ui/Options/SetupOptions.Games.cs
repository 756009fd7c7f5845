namespace Brindlemark.Game.Ui.Options;

public sealed partial class SetupOptions
{
    public const string GPGLOGINCAPTION_LOGIN = "Login";
    public const string GPGLOGINCAPTION_LOGOUT = "Logged In";
    public const string NETWORK_STATUS_NONE = "No Network";
    public const string GPG_NOT_AVAILABLE = "Not Available";

    public readonly List<SaveGameMetadataView> saveGameViews = [];

    private bool lastStatusLoggedIn;

    /// <summary>
    /// Lists the slots. Their files are read only while the list can be seen; it is filled when it appears.
    /// </summary>
    public void DisplayGameList()
    {
        if (!saveGameListTransform.IsShown)
            return;
        List<LocalSavedGameMetadata> games =
            [.. Enumerable.Range(1, Persistence.MAX_SAVE_SLOTS).Select(Persistence.GetLocalMetadataForSaveSlot)];
        if (!games.Exists(game => game.isCurrentGame))
            games.Insert(0, new LocalSavedGameMetadata(PlayerData.instance, 0));

        while (saveGameViews.Count > games.Count)
        {
            saveGameViews[^1].Destroy();
            saveGameViews.RemoveAt(saveGameViews.Count - 1);
        }
        while (saveGameViews.Count < games.Count)
            saveGameViews.Add(saveGameListTransform.Add(new SaveGameMetadataView()));
        foreach (var (index, view) in saveGameViews.Index())
            ShowRow(view, index, games[index]);
    }

    /// <summary>Refreshes one slot's row without reading any file.</summary>
    public void UpdateSaveGameEntry(LocalSavedGameMetadata metadata)
    {
        if (saveGameViews.Count != Persistence.MAX_SAVE_SLOTS)
        {
            DisplayGameList();
            return;
        }
        var view = saveGameViews[metadata.localSlot - 1];
        if (view.metadata.name == metadata.name)
            (metadata.cloudMetaData, metadata.LastCloudTimestamp, metadata.isCloudSwitchTouched) =
                (view.metadata.cloudMetaData, view.metadata.LastCloudTimestamp, view.metadata.isCloudSwitchTouched);
        ShowRow(view, view.rowId, metadata);
    }

    /// <summary>Without game services their controls are left out.</summary>
    public void UpdateGPGLoginButton()
    {
        var isSignedIn = GooglePlayGamesManager.loggedIn;
        var isOnline = Network.IsReachable;
        if (isOnline && isSignedIn && !lastStatusLoggedIn)
            DisplayGameList();
        lastStatusLoggedIn = isOnline && isSignedIn;

        loginRow.IsActive = serviceButtons.IsActive = GooglePlayGamesManager.instance is not null;
        loginButton.IsActive = isOnline;
        loginButton.Caption = isSignedIn ? GPGLOGINCAPTION_LOGOUT : GPGLOGINCAPTION_LOGIN;
        loadCloudGameButton.IsActive = isOnline && isSignedIn;
        textLoginStatus.Text = !isOnline ? NETWORK_STATUS_NONE
            : GameServices.Current is null ? GPG_NOT_AVAILABLE
            : !isSignedIn && GooglePlayGamesManager.attemptedLogin ? $"{GooglePlayGamesManager.signInStatus}"
            : "";
    }

    public void ShowLeaderboards() => GooglePlayWrapper.ShowLeaderboard();

    public void ShowAchievements() => GooglePlayWrapper.ShowAchievements();

    private static void ShowRow(SaveGameMetadataView view, int index, LocalSavedGameMetadata game)
    {
        view.Name = $"Game#{index}-{game.name}";
        view.metadata = game;
        view.rowId = index;
        view.IsActive = true;
        view.Display();
    }

    private void HandleGameSaved(string json, PlayerData game, bool isQuitting, int saveSlot) =>
        UpdateSaveGameEntry(new LocalSavedGameMetadata(game, saveSlot));
}
