namespace Brindlemark.Game.Save;

/// <summary>Something that the player chooses for this device.</summary>
/// <param name="key">Its name in <see cref="Preferences"/>.</param>
/// <param name="initial">What holds until the player has chosen.</param>
public sealed class Preference<T>(string key, T initial, Func<string, T, T> read, Action<string, T> write)
{
    public string Key => key;

    public T Initial => initial;

    public T Value { get => read(key, initial); set => write(key, value); }
}
