namespace Brindlemark.Game.Services;

/// <summary>How far the synchronisation after the first sign-in of a run has come.</summary>
public enum CloudSyncStatus { NotDone, SynchronizingPushToCloud, SynchronizingPullFromCloud, Complete, Errored }
