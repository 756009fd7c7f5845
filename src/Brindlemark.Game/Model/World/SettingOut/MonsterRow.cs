namespace Brindlemark.Game.Model.World;

/// <summary>One row of the formation that waits at a place.</summary>
public sealed record MonsterRow(MOBTemplate Kind, int Count);
