namespace Brindlemark.Bench;

/// <summary>One step of a <see cref="Walk"/>; those that open a screen have its name.</summary>
public sealed record Stop(string? Screen, Action Go);
