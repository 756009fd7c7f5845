namespace Brindlemark.Bot;

/// <summary>A habit answers whether it found something to do; these say so for it.</summary>
public static class Habit
{
    public static bool Do(Action deed)
    {
        deed();
        return true;
    }

    public static bool Do<T>(T? found, Action<T> deed) where T : class => found is not null && Do(() => deed(found));
}
