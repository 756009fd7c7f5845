namespace Brindlemark.Desktop;

/// <summary>The machine, with the system's clipboard.</summary>
internal sealed class DesktopDevice : Device
{
    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }
}
