namespace Brindlemark.Game.Ui.Frame;

/// <summary>A toast: an icon and a few words that stack under the others, rise and fade.</summary>
public sealed partial class FloatingIconText : Node
{
    public const int XP_SPRITE = 0;
    public const int SAVE_SPRITE = 1;
    public const int EXCLAIM_SPRITE = 2;
    public const int GOLDBAG_SPRITE = 3;
    public const int STORAGE_SPRITE = 4;
    public const int LEVELUP_SPRITE = 5;
    public const int BLEEDING_SPRITE = 6;
    public const int POISONED_SPRITE = 7;
    public const int DISARMTRAPS_SPRITE = 8;
    public const int REPUTATION_SPRITE = 9;
    public const int ABANDONED_SPRITE = 10;
    public const int PRESTIGE_SPRITE = 11;
    public const int MOOD_SPRITE = 12;
    public const int GOODWILL_SPRITE = 13;
    public const string CRLF_CODE = "%CRLF%";
    public const string CRLF = "\n";

    public static List<Sprite> FloatingIconSprites = [];

    /// <summary>Null for an index outside the list.</summary>
    public static Sprite? GetSprite(int index) => FloatingIconSprites.ElementAtOrDefault(index);

    public static void ShowFloatingIconText(string message, bool forceSingleLine = false, bool hideIfStateChanged = false) =>
        ShowFloatingIconText(null, message, forceSingleLine, hideIfStateChanged);

    public static void ShowFloatingIconText(
        int spriteIndex, string message, bool forceSingleLine = false, bool hideIfStateChanged = false) =>
        ShowFloatingIconText(GetSprite(spriteIndex), message, forceSingleLine, hideIfStateChanged);

    public static void ShowFloatingIconText(
        Sprite? sprite, string message, bool forceSingleLine = false, bool hideIfStateChanged = false) =>
        ToastStack.instance?.Show(sprite, message, forceSingleLine, hideIfStateChanged);
}
