/*
 * Shows short notices that rise and fade, taken from the pool in ToastStack. The static
 * ShowFloatingIconText overloads all lead to ToastStack.Show, which picks a toast and calls
 * SetDetails with the place where it should start. SetDetails wraps the text, resets the toast's
 * age and activates it. While active it listens to GameManager's events, and it becomes inactive
 * once it has faded out or, if so marked, when the game state changes. An inactive toast is free
 * for the next message.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>A toast: an icon and a few words that stack under the others, rise and fade.</summary>
public sealed partial class FloatingIconText : Node
{
    /// <summary>
    /// These numbers are positions in FrameContent's toastSprites, so the order of that list and
    /// these constants have to change together.
    /// </summary>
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
    public const int maxCharactersPerLine = 25;

    /// <summary>Canvas units a second.</summary>
    public float riseSpeed = 60;
    public float secondsUntilFade = 3;
    public float secondsOfFading = 3;

    private bool hideIfGameStateChanges;
    private float secondsShown;

    public FloatingIconText()
    {
        IsActive = false;
        BuildTree();
    }

    public static List<Sprite> FloatingIconSprites => FrameContent.instance.toastSprites;

    /// <summary>The lowest toast now showing.</summary>
    public static FloatingIconText? currentLastPosition => ToastStack.instance?.Lowest;

    /// <summary>Its lower edge, in units below the place where toasts appear.</summary>
    public float Bottom => Shift.Y + Measure(Painter.WIDTH).Y;

    /// <summary>Null for an index outside the list.</summary>
    public static Sprite? GetSprite(int index) => FloatingIconSprites.ElementAtOrDefault(index);

    public static void ShowFloatingIconText(
        string message, bool forceSingleLine = false, bool hideIfStateChanged = false) =>
        ShowFloatingIconText(null, message, forceSingleLine, hideIfStateChanged);

    public static void ShowFloatingIconText(
        int spriteIndex, string message, bool forceSingleLine = false, bool hideIfStateChanged = false) =>
        ShowFloatingIconText(GetSprite(spriteIndex), message, forceSingleLine, hideIfStateChanged);

    /// <summary>
    /// The other overloads end here. Without a ToastStack the message is dropped.
    /// </summary>
    public static void ShowFloatingIconText(
        Sprite? sprite, string message, bool forceSingleLine = false, bool hideIfStateChanged = false) =>
        ToastStack.instance?.Show(sprite, message, forceSingleLine, hideIfStateChanged);

    /// <summary>Breaks at the last blank within each run of 25 characters; tags take no room and stay whole.</summary>
    public static string Wrap(string message)
    {
        var text = message.ToCharArray();
        // length counts the visible characters of the current line, and lengthAtBlank is that
        // count up to and including the last blank. A lastBlank of -1 means that the line has no
        // place to break yet.
        var (length, lastBlank, lengthAtBlank) = (0, -1, 0);
        for (var i = 0; i < text.Length; i++)
        {
            // Jumps to the closing bracket without counting. A '<' that no '>' follows is counted
            // as an ordinary character.
            if (text[i] == '<' && message.IndexOf('>', i) is var end and > 0)
            {
                i = end;
                continue;
            }
            if (text[i] == '\n')
            {
                (length, lastBlank) = (0, -1);
                continue;
            }
            // With a blank as the 21st character, the 26th triggers the break and the new line
            // starts with a length of 26 - 21 = 5. A word of more than 25 characters is not cut;
            // the break comes at the blank after it.
            if (++length > maxCharactersPerLine && lastBlank >= 0)
            {
                // One character replaces another, so positions in text and message stay the same.
                text[lastBlank] = '\n';
                (length, lastBlank) = (length - lengthAtBlank, -1);
            }
            if (text[i] == ' ')
                (lastBlank, lengthAtBlank) = (i, length);
        }
        return new(text);
    }

    public void SetDetails(Sprite? sprite, string message, bool forceSingleLine, bool hideIfStateChanged, float top)
    {
        // Codes become line breaks before wrapping, so that Wrap starts its count anew at each.
        // forceSingleLine turns off only the wrapping; these breaks remain.
        var text = message.Replace(CRLF_CODE, CRLF);
        Show(sprite, forceSingleLine ? text : Wrap(text));
        Name = $"FloatingText_{Clock.FrameCount}:{text}";
        hideIfGameStateChanges = hideIfStateChanged;
        // Toasts are used again, so age, opacity and shift left from the last message have to be
        // reset.
        secondsShown = 0;
        Opacity = 1;
        Shift = new(0, top);
        IsActive = true;
        this.Pop(.6f);
    }

    protected override void HandleEnabled()
    {
        // Subscribed only while active, so free toasts in the pool neither age nor react to the
        // game state.
        GameManager.OnGameTick += AnimateText;
        GameManager.OnGameStateChange += HandleStateChange;
    }

    protected override void HandleDisabled()
    {
        GameManager.OnGameTick -= AnimateText;
        GameManager.OnGameStateChange -= HandleStateChange;
    }

    /// <summary>
    /// The &amp;= can only hide: a toast that is already inactive stays so.
    /// </summary>
    private void HandleStateChange(GameState previous, GameState next) => IsActive &= !hideIfGameStateChanges;

    private void AnimateText()
    {
        secondsShown += Clock.FrameTime;
        Shift -= new Vector2(0, riseSpeed * Clock.FrameTime);
        // With the default times a toast is half faded after 4.5 seconds and gone after 6, since
        // (4.5 - 3) / 3 = 0.5.
        Opacity = 1 - Maths.InverseLerp(0, secondsOfFading, secondsShown - secondsUntilFade);
        // Turning inactive also returns the toast to the pool, where ToastStack looks for inactive
        // ones.
        IsActive = Opacity > 0;
    }
}
