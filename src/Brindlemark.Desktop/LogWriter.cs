namespace Brindlemark.Desktop;

/// <summary>Keeps this run's log in the data folder, and shows warnings and errors on the console too.</summary>
internal static class LogWriter
{
    private const string FILE_NAME = "brindlemark.log";
    private const int MOST_LINES = 20_000;

    private static readonly Lock Gate = new();
    private static int lines;

    public static void Start()
    {
        Try(() =>
        {
            if (DataFolder.Current.Exists(FILE_NAME))
                DataFolder.Current.Move(FILE_NAME, FILE_NAME + ".previous");
        });
        Log.OnLine += Write;
    }

    private static void Write(LogLevel level, string message)
    {
        lock (Gate)
        {
            // A fault that recurs every frame must not fill the disk.
            if (++lines > MOST_LINES)
                return;
            var plain = Markup.Strip(message);
            var line = FormattableString.Invariant($"{Clock.RealTime,9:0.000} {level}: {plain}\n");
            Try(() => DataFolder.Current.Append(FILE_NAME, line));
            if (level != LogLevel.Info)
                Console.Error.WriteLine($"{level}: {(Console.IsErrorRedirected ? plain : Coloured(message))}");
        }
    }

    private static string Coloured(string message) => string.Concat(Markup.Parse(message).Select(span =>
    {
        var text = message.Substring(span.Start, span.Length);
        return Markup.ParseColour(span.Colour ?? "") is { } colour
            ? $"\e[38;2;{colour.Red};{colour.Green};{colour.Blue}m{text}\e[0m"
            : text;
    }));

    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (IOException)
        {
            // There is nowhere left to report that the log cannot be written.
        }
    }
}
