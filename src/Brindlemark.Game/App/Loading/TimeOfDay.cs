namespace Brindlemark.Game.App;

/// <summary>
/// The light around the shop; each gradient lists its colours from the top down, separated by blanks.
/// </summary>
public sealed record TimeOfDay(string Sky, string Hill, string Street, string Walls, bool HasStars);
