using System.Text;

namespace Brindlemark.Game.Model.Effects;

/// <summary>
/// An authored message and the values of its placeholders. It is filled in one pass, so a name that the player typed
/// is never searched for placeholders or read as markup.
/// </summary>
public sealed class EffectMessage(string template)
{
    private readonly List<(string Placeholder, object Value)> values = new(8) { ("CRLF", "\n") };

    /// <param name="placeholder">Its name without the percent signs.</param>
    /// <param name="value">Goes in as it is, markup included, and in place of an earlier one.</param>
    public EffectMessage With(string placeholder, object value)
    {
        values.Add((placeholder, value));
        return this;
    }

    public EffectMessage Target(IGameEffectTarget holder) => With("target", Markup.Literal(holder.effectTargetName));

    public EffectMessage Source(IGameUnit? unit, string whenAbsent = "") =>
        With("source", unit is null ? whenAbsent : Markup.Literal(unit.name));

    public EffectMessage Health(int current, int maximum) => With("targetHP", $"({current}/{maximum}Hp)");

    public EffectMessage Health(ICombatUnit unit) => Health(unit.currentHealth, unit.maxHealth);

    public EffectMessage Amount(long amount) => With("AMOUNT", amount);

    public EffectMessage Damage(int damage) => With("damage", damage);

    /// <summary>Writes to the combat log. Outside combat, and for an empty message, nothing happens.</summary>
    public void LogTo(CombatSession? session)
    {
        if (template.Length > 0)
            session?.combatLog.Add(ToString());
    }

    /// <summary>Writes to the combat log, or shows a toast outside combat; an empty message posts nothing.</summary>
    public void Post(CombatSession? session, Sprite? icon, bool isSingleLine = false)
    {
        if (template.Length > 0)
            PostEvenIfEmpty(session, icon, isSingleLine);
    }

    public void PostEvenIfEmpty(CombatSession? session, Sprite? icon, bool isSingleLine = false)
    {
        if (session is null)
            Toast(icon, isSingleLine);
        else
            session.combatLog.Add(ToString());
    }

    public void Toast(Sprite? icon, bool isSingleLine = false) =>
        FloatingIconText.ShowFloatingIconText(icon, ToString(), isSingleLine, false);

    /// <summary>Shows a line that rises for three seconds.</summary>
    public static void Float(string text, bool keepOnTop) =>
        FloatingTextManager.RequestShowText?.Invoke(text, null, keepOnTop, false, 3);

    public override string ToString()
    {
        var text = new StringBuilder(2 * template.Length);
        var rest = template.Replace("{{", "{").Replace("}}", "}").AsSpan();
        while (rest.IndexOf('%') is >= 0 and var start)
        {
            text.Append(rest[..start]);
            rest = rest[(start + 1)..];
            if (rest.IndexOf('%') is > 0 and var end && ValueOf(rest[..end]) is { } value)
            {
                text.Append(value);
                rest = rest[(end + 1)..];
            }
            else
            {
                text.Append('%');
            }
        }
        return text.Append(rest).ToString();
    }

    private object? ValueOf(ReadOnlySpan<char> placeholder)
    {
        for (var i = values.Count - 1; i >= 0; i--)
        {
            if (placeholder.SequenceEqual(values[i].Placeholder))
                return values[i].Value;
        }
        return null;
    }
}
