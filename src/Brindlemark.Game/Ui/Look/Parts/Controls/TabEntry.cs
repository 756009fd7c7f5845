namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// One tab: the name it is pointed at by, its caption, and its picture as <see cref="Sprites.Parse"/> reads it.
/// </summary>
public sealed record TabEntry(string Name, string Caption, string Icon);
