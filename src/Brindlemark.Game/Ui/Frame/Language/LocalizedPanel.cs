namespace Brindlemark.Game.Ui.Frame;

/// <summary>Fills the labels of a panel when it appears in a language in which it has not appeared before.</summary>
public sealed class LocalizedPanel : Behaviour
{
    public List<StaticLocalizedTextField> localizedTextFields = [];

    private string lastLocalizedLanguage = "";

    public void Localize()
    {
        foreach (var (label, key) in localizedTextFields)
            label.Text = LocalizationManager.GetLocalizedString(key);
        lastLocalizedLanguage = LocalizationManager.selectedLanguage;
    }

    protected override void HandleEnabled()
    {
        if (lastLocalizedLanguage != LocalizationManager.selectedLanguage)
            Localize();
    }
}
