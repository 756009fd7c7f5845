namespace Brindlemark.Game.Save;

/// <summary>Tells that a game is safely in its slot, with the clear JSON that was written.</summary>
public delegate void GameSavedEvent(string json, PlayerData game, bool isQuitting, int saveSlot);
