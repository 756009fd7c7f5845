namespace Brindlemark.Runtime;

/// <summary>What a routine waits for before it goes on: <c>yield return Wait.Seconds(2);</c></summary>
public readonly record struct Wait(float Duration, bool IsEndOfFrame)
{
    /// <summary>Goes on in the next frame.</summary>
    public static Wait Frame => default;

    /// <summary>
    /// Goes on after the frame's other work; asked for at a frame's end, it waits for the next one's.
    /// </summary>
    public static Wait EndOfFrame => new(0, true);

    public static Wait Seconds(float seconds) => new(seconds, false);
}
