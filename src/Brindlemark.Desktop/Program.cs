using System.Diagnostics;
using System.Runtime.InteropServices;
using Brindlemark.Game.App;
using Brindlemark.Game.Sounds;
using Brindlemark.Game.Ui.Look;

namespace Brindlemark.Desktop;

internal static class Program
{
    private const string TITLE = "Brindlemark";
    private const int SECONDS_TO_QUIT = 5;

    private const string USAGE = """
        Brindlemark: keep a shop in Ruzizu.
          --data DIR                    where saved games and preferences lie (default: your own data folder)
          --cloud DIR                   an existing folder for cloud copies, such as one that is synchronised
                                        between your machines (default: "cloud" beside the saved games)
          --window WxH                  the window's size (default: upright, as high as the desktop allows)
          --renderer auto|gpu|software  how to draw (default: auto)
          --mute                        play without sound
          --help                        show this
        Escape goes back; F11 switches to full screen.
        """;

    private static readonly Stopwatch SinceFirstSignal = new();

    private static int Main(string[] args)
    {
        try
        {
            var line = new CommandLine(args, ["--data", "--cloud", "--window", "--renderer"], ["--mute", "--help"]);
            if (line.Has("--help"))
            {
                Console.WriteLine(USAGE);
                return 0;
            }
            var (size, renderer) = (line.Size("--window"), RendererFrom(line["--renderer"]));
            var folder = line["--data"] ?? UsersFolder();
            if (!FolderClaim.TryTake(folder, out var claim))
            {
                Console.Error.WriteLine(
                    $"Brindlemark is already running with the saved games in '{folder}'. "
                    + "Quit it first, or give another folder with --data.");
                return 1;
            }
            var cloud = line["--cloud"] is { } given
                ? new DiskFolder(given) { MustExist = true }
                : new DiskFolder(Path.Combine(folder, "cloud"));
            using (claim)
                return Play(folder, cloud, size, renderer, line.Has("--mute"));
        }
        catch (Exception failure) when (failure is UsageException or DisplayException)
        {
            Console.Error.WriteLine(failure.Message);
            return failure is UsageException ? 2 : 1;
        }
    }

    private static string UsersFolder() => Path.Combine(
        Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        TITLE);

    private static RendererChoice RendererFrom(string? word) => word switch
    {
        null or "auto" => RendererChoice.Auto,
        "gpu" => RendererChoice.Gpu,
        "software" => RendererChoice.Software,
        _ => throw new UsageException($"--renderer takes auto, gpu or software, not '{word}'."),
    };

    private static int Play(string dataFolder, DataFolder cloud, SKSizeI? size, RendererChoice renderer, bool isMuted)
    {
        DataFolder.Current = new DiskFolder(dataFolder);
        Device.Current = new DesktopDevice();
        LogWriter.Start();
        Preferences.Load();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, QuitInOrder);
        using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, QuitInOrder);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, QuitInOrder);
        using var window = new Window(TITLE, size, renderer);
        using var speakers = isMuted ? null : Speakers.Open();

        var stage = new Stage(window.PixelSize.Width, window.PixelSize.Height);
        var firstPicture = new TaskCompletionSource();
        var game = new BrindlemarkGame { Cloud = cloud, FirstPicture = firstPicture.Task };
        game.Start(stage);
        var host = new Host(window, stage);
        host.OnPause += game.Pause;
        host.OnPause += Preferences.Flush;
        host.OnResume += game.Resume;
        host.OnMinimisedWake += new DesktopNotifications(game.Notifications).ShowDue;
        host.OnOverslept += game.CatchUp;
        host.OnPresented += NoteFirstPicture;
        if (speakers is not null)
            Connect(speakers, host, firstPicture.Task);
        string? failure;
        while (true)
        {
            host.Run();
            // A signal may come when nobody is there to answer.
            failure = game.Quit(asksPlayer: !SinceFirstSignal.IsRunning);
            if (Device.Current.IsQuitRequested)
                break;
            host.ComeForward();
            if (SinceFirstSignal.IsRunning)
                Device.Current.RequestQuit(); // it came during the save
        }
        Preferences.Flush();
        if (failure is not null)
            Console.Error.WriteLine(failure);
        return failure is null ? 0 : 1;

        void NoteFirstPicture()
        {
            host.OnPresented -= NoteFirstPicture;
            Log.Info("Program: the first picture is shown.");
            firstPicture.TrySetResult();
            window.SetIcon(new IconSprite("round-potion", Dye.RedBrew));
        }
    }

    private static void Connect(Speakers speakers, Host host, Task firstPicture)
    {
        host.OnPresented += speakers.Update;
        host.OnPause += speakers.Pause;
        host.OnResume += speakers.Resume;
        firstPicture.ContinueWith(_ =>
        {
            foreach (var clip in SoundLibrary.Effects.Where(clip => clip.IsWorthKeeping))
                clip.GetSamples();
        });
    }

    private static void QuitInOrder(PosixSignalContext signal)
    {
        // Terminals and launchers signal more than once. One that comes much later is obeyed, in case the loop hangs.
        SinceFirstSignal.Start();
        signal.Cancel = SinceFirstSignal.Elapsed.TotalSeconds < SECONDS_TO_QUIT;
        Device.Current.RequestQuit();
    }
}
