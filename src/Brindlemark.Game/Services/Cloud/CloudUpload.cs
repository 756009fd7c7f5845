namespace Brindlemark.Game.Services;

/// <summary>One game on its way up. Each upload holds its own, so that two of them can never mix.</summary>
public sealed record CloudUpload(string Name, string Json, TimeSpan PlayTime, string Description);
