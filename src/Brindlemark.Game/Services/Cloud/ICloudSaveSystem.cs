namespace Brindlemark.Game.Services;

/// <summary>The transfers of <see cref="GenericCloudSaveSystem"/>, on one platform.</summary>
public interface ICloudSaveSystem
{
    void Init(GenericCloudSaveSystem owner);

    /// <summary>A download that the player did not ask for only replaces a live game that was played less.</summary>
    void LoadFromCloud(string name, CloudLoadOperation operation, bool isUnasked);

    /// <summary>Uploads what was last given to <see cref="GenericCloudSaveSystem.SetCloudSaveDetails"/>.</summary>
    void SaveToCloud();

    void GetCloudSaveGameList();

    void DeleteCloudGame(ISavedGameMetadata game);
}
