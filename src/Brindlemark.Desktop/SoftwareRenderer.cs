namespace Brindlemark.Desktop;

/// <summary>Draws straight into the window's own pixels and hands over just the changed rectangles.</summary>
internal sealed unsafe class SoftwareRenderer(SDL_Window* window) : IRenderer
{
    private SKSurface? surface;
    private (nint Pixels, int Width, int Height) target;

    public bool Present(Stage stage)
    {
        var screen = SDL_GetWindowSurface(window);
        if (screen is null)
            throw DisplayException.FromSdl("The window has no surface");
        var info = new SKImageInfo(screen->w, screen->h, SKColorType.Bgra8888, SKAlphaType.Premul);
        var isDirect = screen->format
            is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888;
        if (surface is null || target != (screen->pixels, screen->w, screen->h))
        {
            surface?.Dispose();
            surface = isDirect ? SKSurface.Create(info, screen->pixels, screen->pitch) : SKSurface.Create(info);
            target = (screen->pixels, screen->w, screen->h);
            stage.Resize(screen->w, screen->h);
        }

        var areas = stage.Paint(surface.Canvas);
        if (areas.Count == 0)
            return false;
        if (!isDirect)
        {
            using var drawn = surface.PeekPixels();
            SDL_ConvertPixels(
                info.Width, info.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, drawn.GetPixels(), drawn.RowBytes,
                screen->format, screen->pixels, screen->pitch);
        }
        var rectangles = stackalloc SDL_Rect[areas.Count];
        for (var i = 0; i < areas.Count; i++)
            rectangles[i] = new() { x = areas[i].Left, y = areas[i].Top, w = areas[i].Width, h = areas[i].Height };
        SDL_UpdateWindowSurfaceRects(window, rectangles, areas.Count);
        return true;
    }

    public void Dispose() => surface?.Dispose();
}
