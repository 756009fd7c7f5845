namespace Brindlemark.Game.Ui.Frame;

/// <summary>Fills its label from the language file each time it appears.</summary>
public sealed class LocalizedText(string key) : Behaviour
{
    protected override void HandleEnabled() => Node.Find<Label>()?.Text = LocalizationManager.GetLocalizedString(key);
}
