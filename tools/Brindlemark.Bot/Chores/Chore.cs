namespace Brindlemark.Bot;

/// <summary>A chore returns whether there was something to do. These do it and return the answer.</summary>
public static class Chore
{
    public static bool Do(Action deed)
    {
        deed();
        return true;
    }

    public static bool Do<T>(T? found, Action<T> deed) where T : class => found is not null && Do(() => deed(found));
}
