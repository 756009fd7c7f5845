namespace Brindlemark.Game.Model;

/// <summary>
/// Why something cannot be done, and for how long the error line says so. No refusal means that it can. A member that
/// only asks is named after the wish (LevelRefusal), one that also does it after the deed (Equip).
/// </summary>
public sealed record Refusal(string Text, float Seconds = 1.5f)
{
    public const float LONG = 2;

    public void Show() => DisplayErrorMessage.Request(Text, Seconds);

    public static Refusal? When(bool applies, string text, float seconds = 1.5f) => applies ? new(text, seconds) : null;
}
