using System.Diagnostics;

namespace Brindlemark.Bench;

/// <summary>
/// Gives a Linux without a display one for the processes to come. SDL's own dummy window would not do: it cannot wait
/// for events, and looks for them a thousand times a second.
/// </summary>
public sealed class VirtualDisplay : IDisposable
{
    private readonly Process? server;

    public VirtualDisplay()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is not null)
            return;
        string[] arguments = ["-displayfd", "1", "-screen", "0", "800x1400x24", "-noreset", "-nolock"];
        server = Process.Start(
            new ProcessStartInfo("Xvfb", arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        server.BeginErrorReadLine(); // it complains of each display that is taken
        Environment.SetEnvironmentVariable("DISPLAY", $":{server.StandardOutput.ReadLine()}");
    }

    public void Dispose() => server?.Kill();
}
