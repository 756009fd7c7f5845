namespace Brindlemark.Game.Ui.Look;

/// <summary>Dresses a window's pictures and texts in the theme when it is first shown.</summary>
public class ThemedWindow : Behaviour
{
    public ThemedWindowElements themeElements = new();
    public string lastThemeName = "";

    public void ApplyTheme()
    {
        if (GUITheme.instance is not { } theme || theme.name == lastThemeName)
            return;
        lastThemeName = theme.name;
        theme.ApplyTheme(themeElements);
    }

    protected override void HandleEnabled() => ApplyTheme();
}
