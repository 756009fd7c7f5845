namespace Brindlemark.Game.Ui.Look;

/// <summary>The files that the build fetched and embedded: icons, faces and fonts.</summary>
public static class Art
{
    public static Stream Open(string file) =>
        typeof(Art).Assembly.GetManifestResourceStream("art/" + file) ?? throw new FileNotFoundException(file);
}
