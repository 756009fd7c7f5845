using System.Runtime.InteropServices;

namespace Brindlemark.Desktop;

/// <summary>Draws with OpenGL into a picture that is kept between frames, and shows it when it has changed.</summary>
internal sealed unsafe class GpuRenderer : IRenderer
{
    public const int STENCIL_BITS = 8;

    private const uint GL_RENDERER = 0x1F01;
    private const uint GL_RGBA8 = 0x8058;

    private static readonly string[] Imitations =
        ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* gl;
    private readonly GRContext context;
    private SKSurface? screen;
    private SKSurface? picture;
    private (int Width, int Height, int Samples) shape;
    private bool? isSynchronised;

    public GpuRenderer(SDL_Window* window, bool acceptsImitation)
    {
        this.window = window;
        gl = SDL_GL_CreateContext(window);
        if (gl is null)
            throw DisplayException.FromSdl("No OpenGL context");
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        Name = getString is null ? "" : Marshal.PtrToStringUTF8(getString(GL_RENDERER)) ?? "";
        var isWanted = acceptsImitation || !Imitations.Any(Name.Contains);
        using var functions = isWanted
            ? GRGlInterface.Create(name =>
                name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name))
            : null;
        if (functions is null || GRContext.CreateGl(functions) is not { } made)
        {
            SDL_GL_DestroyContext(gl);
            throw new DisplayException($"OpenGL on '{Name}' is of no use");
        }
        context = made;
    }

    public string Name { get; }

    public bool Present(Stage stage)
    {
        if (context.IsAbandoned)
            throw new DisplayException("The graphics device was lost");
        FollowWindow(stage);
        if (stage.Paint(picture!.Canvas).Count == 0)
            return false;
        screen!.Canvas.DrawSurface(picture, 0, 0);
        context.Flush();
        return SDL_GL_SwapWindow(window) ? true : throw DisplayException.FromSdl("The graphics device was lost");
    }

    public void Dispose()
    {
        picture?.Dispose();
        screen?.Dispose();
        context.Dispose();
        SDL_GL_DestroyContext(gl);
    }

    private void FollowWindow(Stage stage)
    {
        if (isSynchronised != Device.Current.IsVSyncOn)
            SDL_GL_SetSwapInterval((isSynchronised = Device.Current.IsVSyncOn) == true ? 1 : 0);
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (shape == (width, height, Device.Current.AntiAliasing))
            return;
        shape = (width, height, Device.Current.AntiAliasing);
        picture?.Dispose();
        screen?.Dispose();
        var framebuffer = new GRGlFramebufferInfo(0, GL_RGBA8);
        using var target = new GRBackendRenderTarget(width, height, 0, STENCIL_BITS, framebuffer);
        screen = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        var samples = Math.Min(shape.Samples, context.GetMaxSurfaceSampleCount(SKColorType.Rgba8888));
        var format = new SKImageInfo(width, height, SKColorType.Rgba8888);
        picture = SKSurface.Create(context, budgeted: false, format, samples);
        if (screen is null || picture is null)
            throw new DisplayException("The graphics device gave no surface");
        stage.Resize(width, height);
    }
}
