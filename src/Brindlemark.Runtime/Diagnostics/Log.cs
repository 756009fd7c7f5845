namespace Brindlemark.Runtime;

/// <summary>
/// Diagnostic lines. They may carry the colour marks of rich text; whoever listens shows or drops those.
/// </summary>
public static class Log
{
    /// <summary>Raised on the thread that wrote the line.</summary>
    public static event Action<LogLevel, string>? OnLine;

    public static void Info(string message) => OnLine?.Invoke(LogLevel.Info, message);

    public static void Warning(string message) => OnLine?.Invoke(LogLevel.Warning, message);

    public static void Error(string message) => OnLine?.Invoke(LogLevel.Error, message);

    /// <summary>
    /// Raised for a fault in the program that the loop caught and survived; tests turn it into a failure.
    /// </summary>
    public static event Action<Exception>? OnFault;

    public static void Fault(string where, Exception exception)
    {
        Error($"{where}: {exception}");
        OnFault?.Invoke(exception);
    }
}
