namespace Brindlemark.Game.Ui.Frame;

/// <summary>A label and the key of the text that it shows.</summary>
public sealed record StaticLocalizedTextField(Label textField, string localizationKey);
