namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// One shape of a face, with a role to be coloured ("skin", "ink", "headContrast", "clothing") or a fixed colour.
/// </summary>
public sealed record FaceLayer(SKPath Path, string Role, SKColor Fixed);
