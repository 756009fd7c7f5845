namespace Brindlemark.Game.Services;

/// <summary>A word to the player while the game is away.</summary>
/// <param name="FireTime">In local time.</param>
public sealed record Notification(string Title, string Text, string SmallIcon, DateTime FireTime, string LargeIcon);
