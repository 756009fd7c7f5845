/*
 * Opens one SDL window, lets a GPU or a software renderer draw in it, and keeps its cursor, text
 * input, icon and smallest size in step with the game. The constructor starts SDL's video part,
 * picks a size and tries OpenGL where that makes sense, falling back to software. Both ways go
 * through Open, which sets the handle that the other methods use. When the GPU renderer fails in
 * Present, window and renderer are both replaced, so the handle can change during the object's
 * life. Dispose closes the window before it lets go of SDL.
 */
namespace Brindlemark.Desktop;

/// <summary>The native window and whichever renderer works in it.</summary>
public sealed unsafe class Window : IDisposable
{
    private const float SHARE_OF_DESKTOP = .94f;
    private const int SMALLEST_WIDTH = 270;
    private const int SMALLEST_HEIGHT = 480;
    private const int ICON_SIDE = 128;

    private readonly string title;
    private SDL_Window* handle;
    private IRenderer renderer;
    private SDL_Cursor* hand;
    /// <summary>
    /// The shape last set by FollowWishes; false matches the system's default cursor at the start.
    /// </summary>
    private bool showsHand;

    /// <param name="size">Without one the window is 9 : 16 and as high as the desktop allows.</param>
    public Window(string title, SKSizeI? size, RendererChoice choice)
    {
        this.title = title;
        // Without this hint, what is drawn in software is shown by way of a renderer, at ten times the cost.
        var isX11 = OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null;
        if (OperatingSystem.IsWindows() || isX11)
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        // The click that brings the window to the front also counts as a press in the game,
        // instead of being swallowed.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw DisplayException.FromSdl("No display");
        // SDL can settle on a driver that shows nothing when no real one works. That is an error
        // unless the hint asked for a driver by name.
        if (SDL_GetCurrentVideoDriver() is "offscreen" or "dummy" && SDL_GetHint(SDL_HINT_VIDEO_DRIVER) is null)
            throw new DisplayException("No display to open a window on.");
        var wanted = size ?? PortraitSize();
        // An explicit Gpu skips the look for a device, while Auto heeds it. Either way a null from
        // OpenForGpu leads to software, so even Gpu is a wish and not a demand.
        var triesGpu = choice == RendererChoice.Gpu || (choice == RendererChoice.Auto && MayHaveGpu());
        renderer = (triesGpu ? OpenForGpu(wanted, choice) : null) ?? OpenForSoftware(wanted);
    }

    public SKSizeI PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(handle, &width, &height);
            return new(width, height);
        }
    }

    /// <summary>Pixels for each unit in which the system counts the pointer's place.</summary>
    internal float Density => SDL_GetWindowPixelDensity(handle) is > 0 and var density ? density : 1;

    /// <summary>
    /// An unknown mode, or a rate below 24 such as the 0 SDL gives for an unspecified one, counts
    /// as 60; a reported 144 is kept.
    /// </summary>
    internal float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(handle));
            return mode is not null && mode->refresh_rate >= 24 ? mode->refresh_rate : 60;
        }
    }

    public void Dispose()
    {
        Close();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Shows what changed and returns whether anything did. A lost GPU is replaced by software.</summary>
    internal bool Present(Stage stage)
    {
        try
        {
            return renderer.Present(stage);
        }
        catch (DisplayException loss) when (renderer is GpuRenderer)
        {
            // Only a GPU renderer gets here; a DisplayException from the software renderer goes on
            // to the caller, as does one from the second attempt below.
            Log.Warning($"Window(Present): {loss.Message}; going on in software.");
            int width, height;
            // The size is read before Close destroys the window, and in window units rather than
            // pixels, because SDL_CreateWindow takes those.
            SDL_GetWindowSize(handle, &width, &height);
            Close();
            renderer = OpenForSoftware(new(width, height));
            return renderer.Present(stage);
        }
    }

    internal void SetIcon(Sprite icon)
    {
        // SDL names the channels from the highest bits of a 32-bit number and Skia by their order
        // in memory, so on a little-endian machine ARGB8888 and Bgra8888 are the same layout. That
        // lets Skia draw straight into SDL's pixels.
        var picture = SDL_CreateSurface(ICON_SIDE, ICON_SIDE, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        var info = new SKImageInfo(ICON_SIDE, ICON_SIDE, SKColorType.Bgra8888, SKAlphaType.Premul);
        // Room for what the sprite paints outside its box: an overhang of 0.125 leaves 16 pixels
        // on each side and a box of 96.
        var margin = ICON_SIDE * icon.Overhang;
        using (var surface = SKSurface.Create(info, picture->pixels, picture->pitch))
            icon.Draw(surface.Canvas, SKRect.Inflate(info.Rect, -margin, -margin));
        // The Skia surface is disposed by now, so nothing still draws into these pixels when they
        // are freed. SDL keeps its own copy of the icon.
        SDL_SetWindowIcon(handle, picture);
        SDL_DestroySurface(picture);
    }

    /// <summary>Keeps the window large enough to read the texts; a denser display needs more pixels for that.</summary>
    internal void LimitSize()
    {
        // The display scale includes the pixel density, so dividing leaves the enlargement in
        // window units. Scale 2 at density 1 gives 540 x 960; at density 2 it stays 270 x 480. The
        // portrait size caps both, so that the minimum still fits the desktop.
        var (scale, most) = (Math.Max(1, SDL_GetWindowDisplayScale(handle) / Density), PortraitSize());
        SDL_SetWindowMinimumSize(
            handle, Math.Min((int)(SMALLEST_WIDTH * scale), most.Width),
            Math.Min((int)(SMALLEST_HEIGHT * scale), most.Height));
    }

    internal void ComeForward()
    {
        SDL_ShowWindow(handle);
        // Restoring would also shrink a maximized window, hence the check.
        if (SDL_GetWindowFlags(handle).HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            SDL_RestoreWindow(handle);
        SDL_RaiseWindow(handle);
    }

    internal void ToggleFullScreen() =>
        SDL_SetWindowFullscreen(handle, !SDL_GetWindowFlags(handle).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));

    /// <summary>Sets the cursor's shape, typing and the screen saver as the stage and the application want.</summary>
    internal void FollowWishes(Stage stage)
    {
        if (showsHand != stage.Pointer.IsOverControl)
        {
            showsHand = !showsHand;
            hand = hand is null ? SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER) : hand;
            SDL_SetCursor(showsHand ? hand : SDL_GetDefaultCursor());
        }
        // The state is asked of SDL for the present handle, so a window that replaced another gets
        // its text input on the next call.
        if (SDL_TextInputActive(handle) != stage.Focus is not null)
            _ = stage.Focus is null ? SDL_StopTextInput(handle) : SDL_StartTextInput(handle);
        // Equal values mean a mismatch here: the saver is on though the screen must stay awake, or
        // off though it need not.
        if (SDL_ScreenSaverEnabled() == Device.Current.KeepsScreenAwake)
            _ = Device.Current.KeepsScreenAwake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    private static SKSizeI PortraitSize()
    {
        SDL_Rect desktop;
        var knowsDesktop = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &desktop);
        var height = knowsDesktop ? (int)(desktop.h * SHARE_OF_DESKTOP) : 960;
        // Dividing first rounds down to whole steps of 9 x 16, which keeps the ratio exact: a
        // usable height of 1080 gives 1015, then 63 steps, so 567 x 1008.
        return new(height / 16 * 9, height / 16 * 16);
    }

    // Merely asking for OpenGL on a Linux without a graphics device loads a hundred megabytes of emulation.
    private static bool MayHaveGpu() =>
        !OperatingSystem.IsLinux()
        || Path.Exists("/dev/dri") || Path.Exists("/dev/nvidiactl") || Path.Exists("/dev/dxg");

    private IRenderer? OpenForGpu(SKSizeI size, RendererChoice choice)
    {
        try
        {
            // SDL reads this when it creates the window, so it has to come before Open.
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, GpuRenderer.STENCIL_BITS);
            Open(size, SDL_WindowFlags.SDL_WINDOW_OPENGL);
            var gpu = new GpuRenderer(handle, acceptsImitation: choice == RendererChoice.Gpu);
            Log.Info($"Window: drawing with OpenGL on '{gpu.Name}'.");
            return gpu;
        }
        catch (DisplayException refusal)
        {
            Log.Warning($"Window: {refusal.Message}.");
            // The window was made for OpenGL; it goes before OpenForSoftware opens a plain one in
            // its place.
            SDL_DestroyWindow(handle);
            return null;
        }
    }

    private SoftwareRenderer OpenForSoftware(SKSizeI size)
    {
        Open(size, 0);
        Log.Info("Window: drawing in software.");
        return new(handle);
    }

    private void Open(SKSizeI size, SDL_WindowFlags flags)
    {
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        handle = SDL_CreateWindow(title, size.Width, size.Height, flags);
        if (handle is null)
            throw DisplayException.FromSdl("No window");
        // Needs the new handle, and runs for every window opened, so a replacement has its minimum
        // size too.
        LimitSize();
    }

    private void Close()
    {
        // The renderer works in the window, so it has to go first.
        renderer.Dispose();
        SDL_DestroyWindow(handle);
    }
}
