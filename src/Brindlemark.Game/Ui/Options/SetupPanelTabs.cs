namespace Brindlemark.Game.Ui.Options;

/// <summary>One tab of the options and the panel that it brings forward.</summary>
public sealed record SetupPanelTabs(TabEntry tabOutline, Node panelObject);
