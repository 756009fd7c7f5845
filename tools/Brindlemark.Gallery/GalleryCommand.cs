/*
 * Runs the gallery from its command line. Help and sounds are dealt with first and end the run;
 * otherwise the scenes are chosen by the beginning of their names and go to TakePictures or to
 * Show. Wrong usage ends in a message and exit code 2, and a scene that fails while pictures are
 * taken in exit code 1.
 */
using Brindlemark.Desktop;

namespace Brindlemark.Gallery;

/// <summary>Shows scenes in a window, to be tried by hand, or writes them as pictures; or writes the sounds.</summary>
internal static class GalleryCommand
{
    private const string USAGE = """
        Without --pictures the scenes open in a window: Page Down and Page Up turn to the next and the one before.
          --pictures DIR   writes each scene as a PNG file; needs no display
          --scene NAME     only the scenes whose names begin so
          --window WxH     the size in pixels, in place of each scene's own
          --sounds DIR     writes each sound and tune as a WAV file instead
        """;

    public static int Run(string[] args)
    {
        try
        {
            var line = new CommandLine(args, ["--pictures", "--scene", "--window", "--sounds"], ["--help"]);
            if (line.Has("--help"))
            {
                Console.WriteLine($"{USAGE}\nScenes: {string.Join(' ', Scene.All.Select(scene => scene.Name))}");
                return 0;
            }
            if (line["--sounds"] is { } sounds)
                return SoundFiles.WriteAll(sounds);
            // Without --scene the prefix is empty, which every name begins with, so all scenes are
            // taken. A prefix of "plan" takes "plan-small" too.
            var wanted = line["--scene"] ?? "";
            var scenes = Scene.All.FindAll(scene => scene.Name.StartsWith(wanted, StringComparison.Ordinal));
            if (scenes.Count == 0)
                throw new UsageException(
                    $"There is no scene '{wanted}'{Spelling.Hint(wanted, Scene.All.Select(scene => scene.Name))}");
            var window = line.Size("--window");
            return line["--pictures"] is { } folder ? TakePictures(scenes, window, folder) : Show(scenes, window);
        }
        catch (UsageException wrong)
        {
            Console.Error.WriteLine(wrong.Message);
            return 2;
        }
    }

    private static int TakePictures(List<Scene> scenes, SKSizeI? window, string folder)
    {
        var failures = 0;
        foreach (var scene in scenes)
        {
            // Each scene has its own try, so that a broken one is counted and reported while the
            // rest still get their pictures.
            try
            {
                using var game = scene.Start(window);
                var path = Path.Combine(folder, scene.Name + ".png");
                game.SavePicture(path);
                Console.WriteLine(path);
            }
            catch (Exception failure)
            {
                failures++;
                Console.Error.WriteLine($"{scene.Name} failed: {failure}");
            }
        }
        return failures == 0 ? 0 : 1;
    }

    private static int Show(List<Scene> scenes, SKSizeI? size)
    {
        using var window = new Window("Brindlemark gallery", size, RendererChoice.Auto);
        // The window outlives the games. Each round starts a fresh game at the window's present
        // size and disposes of it before the next, so a scene that is returned to begins anew.
        for (var index = 0; ;)
        {
            using var game = scenes[index].Start(window.PixelSize);
            Console.WriteLine(scenes[index].Name);
            // Stays 0 unless a page key ends the run, which is how turning a page is told from
            // leaving the gallery.
            var turn = 0;
            var host = new Host(window, game.Stage) { RunFrame = game.RunFrame };
            host.OnPageKey += step =>
            {
                turn = step;
                Device.Current.RequestQuit();
            };
            host.Run();
            if (turn == 0)
                return 0;
            // Adding the count keeps the index from going negative: with 5 scenes, a step of -1
            // from 0 gives 4.
            index = (index + turn + scenes.Count) % scenes.Count;
        }
    }
}
