namespace Brindlemark.Game.Ui.Options;

public sealed partial class SaveGameMetadataView
{
    public const string CAPTION_ACTIVE = "Active";
    public const string CAPTION_REMOVE = "Remove";
    public const string CAPTION_SYNC_UPTOCLOUD = "Sync ⮉";

    private bool IsLive => metadata is { isEmpty: false, isCurrentGame: true };

    /// <summary>Changes no file: the next save carries the choice.</summary>
    public void CloudSaveToggled()
    {
        if (!IsLive)
        {
            SoundManager.instance.DoCantDoThatSound();
            toggleIsCloud.IsOn = metadata.isCloudSave;
            return;
        }
        PlayerData.instance.isCloudSave = metadata.isCloudSave = toggleIsCloud.IsOn;
        metadata.isCloudSwitchTouched = true;
        DisplayButton();
    }

    public void LoadCloudGame()
    {
        Persistence.PreferredLoadSlot = metadata.localSlot;
        GooglePlayGamesManager.ShowSaves();
    }

    /// <param name="force">Uploads however short a time ago the last upload was.</param>
    public void SaveCurrentAndPushToCloud(bool force)
    {
        var (live, isKept) = (PlayerData.instance, toggleIsCloud.IsOn);
        live.isCloudSave |= isKept;
        Persistence.SavePlayerData(live, false, LiveSlot);
        if (isKept && GooglePlayGamesManager.loggedIn)
            GooglePlayGamesManager.instance?.SaveToCloud(live, force);
    }

    public void OnSavedGameUpdated(ISavedGameMetadata written)
    {
        if (metadata.isEmpty || metadata.name != written.Filename)
            return;
        metadata.TakeFromCloud(written);
        metadata.uid = metadata.name;
        metadata.isCloudSwitchTouched &= !toggleIsCloud.IsOn; // an upload is all that switching on asks for
        Display();
    }

    protected override void HandleCreated() => GenericCloudSaveSystem.OnSaveGameUpdated += OnSavedGameUpdated;

    protected override void HandleDestroyed() => GenericCloudSaveSystem.OnSaveGameUpdated -= OnSavedGameUpdated;

    private void RemoveFromCloud()
    {
        GenericCloudSaveSystem.instance?.DeleteCloudGame(metadata.cloudMetaData!);
        (metadata.cloudMetaData, IsActive) = (null, false);
    }

    private void DisplayButton() => (button.Caption, button.Mood) =
        metadata.isEmpty ? (CAPTION_NEW_GAME, ButtonMood.Confirm)
        : !metadata.isCloudSwitchTouched ? (CAPTION_VIEWDETAILS, ButtonMood.Plain)
        : toggleIsCloud.IsOn ? (CAPTION_SYNC_UPTOCLOUD, ButtonMood.Confirm)
        : metadata.cloudMetaData is not null ? (CAPTION_REMOVE, ButtonMood.Refuse)
        : (CAPTION_ACTIVE, ButtonMood.Chosen);

    private void DisplayCloud()
    {
        var isSignedIn = GooglePlayGamesManager.loggedIn;
        buttonLoadCloud.IsActive = metadata.isEmpty && isSignedIn;
        cloudRow.IsActive = !metadata.isEmpty && GameServices.Current is not null;
        // The live game's file learns of the switch only with the next save.
        toggleIsCloud.IsOn = IsLive ? PlayerData.instance.isCloudSave : metadata.isCloudSave;
        toggleIsCloud.IsEnabled = isSignedIn && IsLive && metadata.localSlot > 0;
        toggleIsCloudCaption.Text = metadata.localSlot != 0 ? "Cloud Sync" : "Cloud Save";
        toggleIsCloudCaption.Colour = toggleIsCloud.IsEnabled ? Tone.Text : Tone.TextSoft;
        (cloudRemark.Text, cloudRemark.Colour) = metadata.cloudMetaData is not null
            ? ($"In the cloud as of {metadata.LastCloudTimestamp:g}", Tone.Gain)
            : (IsLive && !isSignedIn ? "Log in to keep a copy" : "", Tone.TextSoft);
    }
}
