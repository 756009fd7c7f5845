namespace Brindlemark.Game.Services;

/// <summary>A kind of notification, as a system may offer it to be switched off.</summary>
public sealed record NotificationChannel(string Id, string Name, string Description, int Importance);
