using System.Numerics;

namespace Brindlemark.Runtime;

/// <summary>What the player did since the last frame, for those who look rather than listen.</summary>
public static class Input
{
    private static readonly HashSet<Key> KeysDown = [];

    /// <summary>In canvas units from the window's upper left corner.</summary>
    public static Vector2 PointerPosition { get; set; }

    public static bool IsPointerHeld { get; private set; }

    public static bool PointerWentDown { get; private set; }

    public static bool PointerWentUp { get; private set; }

    public static bool AnythingWentDown => PointerWentDown || KeysDown.Count > 0;

    public static bool WentDown(Key key) => KeysDown.Contains(key);

    public static void NoteKey(Key key) => KeysDown.Add(key);

    public static void NotePointer(bool isDown)
    {
        IsPointerHeld = isDown;
        PointerWentDown |= isDown;
        PointerWentUp |= !isDown;
    }

    public static void EndFrame()
    {
        KeysDown.Clear();
        PointerWentDown = PointerWentUp = false;
    }
}
