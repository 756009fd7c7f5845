namespace Brindlemark.Desktop;

/// <summary>There is no display, or no way to draw into a window on it.</summary>
public sealed class DisplayException(string message) : Exception(message)
{
    internal static DisplayException FromSdl(string what) => new($"{what}: {SDL_GetError()}");
}
