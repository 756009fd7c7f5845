using System.Runtime.InteropServices;

namespace Brindlemark.Runtime;

/// <summary>
/// What the application knows and wishes of the machine it runs on; the host reads the wishes each frame.
/// </summary>
public class Device
{
    public static Device Current { get; set; } = new();

    public string Name { get; init; } = Environment.MachineName;

    public string Model { get; init; } = RuntimeInformation.OSDescription;

    public string Kind => "desktop";

    /// <summary>A random id made once per data folder.</summary>
    public string UniqueId
    {
        get
        {
            const string KEY = "DeviceId";
            if (!Preferences.HasKey(KEY))
                Preferences.SetString(KEY, Guid.NewGuid().ToString("N"));
            return Preferences.GetString(KEY);
        }
    }

    /// <summary>The window's size in pixels.</summary>
    public (int Width, int Height) ScreenSize { get; set; } = (720, 1280);

    /// <summary>Frames a second, or -1 for the display's rate, which is never exceeded.</summary>
    public int TargetFrameRate { get; set; } = -1;

    public bool IsVSyncOn { get; set; } = true;

    /// <summary>Samples per pixel on the GPU: 0 or 2. Edges are smoothed either way.</summary>
    public int AntiAliasing { get; set; }

    public bool KeepsScreenAwake { get; set; }

    public bool IsQuitRequested { get; private set; }

    public virtual string Clipboard { get; set; } = "";

    /// <summary>The host ends the loop after this frame and gives the quit notice.</summary>
    public void RequestQuit() => IsQuitRequested = true;

    /// <summary>The application has something to say first, so the host runs it on.</summary>
    public void WithdrawQuit() => IsQuitRequested = false;
}
