namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>The sign of one danger, named after it and shown where the monsters bring it; a tap explains it.</summary>
public sealed class LocationWarningDisplay : Pressable
{
    public readonly LocationWarning warningToDisplay;

    public LocationWarningDisplay(LocationWarning warning)
    {
        warningToDisplay = warning;
        Name = warning.name;
        IsActive = false;
        TouchMargin = 6;
        OnClick = () => FloatingIconText.ShowFloatingIconText(warning.displaySprite, warning.longDescription);
        Add(new Emblem { Icon = warning.displaySprite, MinWidth = 92, MinHeight = 92 });
    }

    public void CheckWarning(WorldLocation location) => IsActive = location.locationWarnings.Contains(warningToDisplay);
}
