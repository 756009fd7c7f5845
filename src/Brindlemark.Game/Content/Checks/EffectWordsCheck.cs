/*
 * Checks the texts of effects: identifiers that saves and other effects rely on, and the six
 * combat log messages. Check makes the comparisons that need the whole list of effects, such as
 * shared uids, stacking classes and renames, while FaultsOf looks at one effect by itself. The
 * placeholder pattern at the end must list the same names that the code filling the messages
 * knows.
 */
using System.Text.RegularExpressions;

namespace Brindlemark.Game.Content;

/// <summary>Finds effects whose names would not survive a save, and messages that would read wrongly.</summary>
public sealed partial class EffectWordsCheck : IContentCheck
{
    /// <summary>
    /// Messages that begin with this text, in exactly this case, count as not yet written.
    /// </summary>
    private const string UNWRITTEN = "THIS IS THE DEFAULT";

    public void Check(ContentLibrary content, ContentReport report)
    {
        var effects = content.All<GameEffect>();
        foreach (var effect in effects)
        {
            foreach (var fault in FaultsOf(effect))
                report.Error(effect, fault);
            // The count includes the effect itself, so 1 is normal. With 2 or more, each of the
            // sharers is reported.
            if (effects.Count(other => other.uid == effect.uid) > 1)
                report.Error(effect, "shares its uid with another effect");

            // Crafters and items stack effects of one class and duration unit, heroes those of one class. With one unit
            // for each class, an effect stacks alike on all of them.
            if (effect.stackingClass.Length > 0 && effects.Any(
                other => other.stackingClass == effect.stackingClass
                    && other.effectDurationUnit != effect.effectDurationUnit))
                report.Error(
                    effect, $"the stacking class '{effect.stackingClass}' is used with several duration units");
        }
        foreach (var catalogue in content.All<GameEffectDatabase>())
        {
            // A rename is reported when no effect carries its new name; the old name is not looked
            // up.
            foreach (var rename in catalogue.updatedEffects.Where(r => effects.All(effect => effect.name != r.newName)))
                report.Error(catalogue, $"'{rename.oldName}' is renamed to '{rename.newName}', which does not exist");
        }
    }

    private static IEnumerable<string> FaultsOf(GameEffect effect)
    {
        // Compared exactly, so a difference in case alone is reported too.
        if (effect.name != effect.effectName)
            yield return "name and effectName must be the same, because saved games use both";
        if (effect.uid.Length < GameEffectDatabase.SHORTEST_UID)
            yield return $"needs a uid of at least {GameEffectDatabase.SHORTEST_UID} characters";
        if (effect.spriteIcon.sprite is null)
            yield return "has no spriteIcon";

        string[] messages =
        [
            effect.combatLogEffectAppliedMessage, effect.combatLogEffectWearsOffMessage,
            effect.combatLogEffectWearsOffUnitMessage, effect.combatLogDurationEffectBestowedMessage,
            effect.combatLogCannotStackMessage, effect.combatLogResistedMessage,
        ];
        // One unwritten message is enough, and the effect gets a single report for all six. An
        // empty message passes.
        if (messages.Any(message => message.StartsWith(UNWRITTEN, StringComparison.Ordinal)))
            yield return "write all six messages, or set the unused ones to \"\"";
        if (messages.Any(message => message.AsSpan().ContainsAny('{', '}')))
            yield return "messages take placeholders such as %target%, not braces";
        // Match finds the first unknown placeholder of each message, so a second one in the same
        // message appears only after the first is mended.
        foreach (var unknown in messages.Select(message => UnknownPlaceholder().Match(message)).Where(m => m.Success))
        {
            // A cure counts what it took away; all others write %AMOUNT%.
            if (unknown.Value != "%amount%" || effect is not RemoveOtherGameEffect)
                yield return $"nothing fills {unknown.Value}";
        }
    }

    /// <summary>
    /// Finds a word between percent signs that is not on the list, with case counting: %Target% is
    /// unknown. The lookahead wants the closing sign right after a listed name, so %targets% is
    /// caught as well. The lookbehind refuses a sign that follows a letter, so that the end of one
    /// placeholder is not read as the start of another. In "%target% takes %dmg%" the first sign
    /// fails the lookahead, the second the lookbehind, and the match is %dmg%.
    /// </summary>
    [GeneratedRegex("%(?!(CRLF|target|source|targetHP|targettemplatename|AMOUNT|damage|itemname|healAmount"
        + "|healPercent|DURATION|ITEM_NAME|PERCENT_AMOUNT)%)(?<![A-Za-z]%)[A-Za-z_]+%")]
    private static partial Regex UnknownPlaceholder();
}
