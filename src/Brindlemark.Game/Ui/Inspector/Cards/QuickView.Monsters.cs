/*
 * Fills the cards for a monster and for one of its actions. The monster's card gives its stats and
 * then its actions with the share of each, and every action row opens that action's card. From
 * there the possible effects lead on to the effect cards.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string STATS_HEADER = "<b>Stats:</b>";
    public const string POSSIBLE_EFFECTS = "<b>Possible Effects:</b>";

    public void Show(MOBTemplate monster) => Open(QuickViewFocusType.MOBTemplate, monster, () =>
    {
        // Size and class are joined into one line, and underscores in their names become blanks.
        SetHeader(
            monster.displaySprite, monster.name,
            $"{monster.mobTemplateSize} {monster.mobTemplateClass}".Replace('_', ' '), $"Level {monster.level}");
        SetBody(monster.longDescription);
        AddStats(monster);
        AddActions(monster);
    });

    public void Show(MOBActionTemplate action) => Open(QuickViewFocusType.MOBActionTemplate, action, () =>
    {
        var type = $"{action.actionType}".Replace('_', ' ');
        SetHeader(action.displaySprite, action.displayName, type, action.quickViewQuality);
        SetBody(action.description);
        // Only a MOBAttackActionTemplate carries effects for its targets; for any other action the
        // cast gives null and the list is empty.
        AddSection(POSSIBLE_EFFECTS, (action as MOBAttackActionTemplate)?.effectsToApplyToTargets ?? [], entry =>
            AddLink(
                entry.gameEffect.spriteIcon, entry.gameEffect.vanillaDisplayEffectName,
                $"[{entry.percentChanceOfEffect}% Chance]", () => ShowGameEffect(entry.gameEffect)));
    });

    private void AddStats(MOBTemplate monster)
    {
        // Equal bounds are shown as one number: 4 and 4 read "Damage: 4", while 3 and 7 read
        // "Damage: 3-7".
        var (least, most) = (monster.minDamagePerAttack, monster.maxDamagePerAttack);
        AddHeading(STATS_HEADER);
        GetAttributeValuesDisplay().Show(
        [
            $"Health: {monster.maxHealth}", $"Defense: {monster.defense}", $"Accuracy: {monster.accuracy}",
            $"Luck: {monster.luck}", $"Critical Chance: {monster.criticalChance}%",
            least == most ? $"Damage: {least}" : $"Damage: {least}-{most}",
        ]);
    }

    /// <summary>The chances are written as a running sum; each row tells its own share.</summary>
    private void AddActions(MOBTemplate monster)
    {
        AddHeading($"<b>Actions:</b> {monster.attacksPerRound} per Round");
        var entries = monster.mobActionTemplates;
        foreach (var (index, entry) in entries.Index())
        {
            // Chances of 50, 80 and 100 give shares of 50, 30 and 20, each less the one before it.
            // This needs the entries in their stored, rising order; sorting them by name, say,
            // would give wrong or even negative shares.
            var (action, share) = (entry.actionTemplate, entry.chance - (index == 0 ? 0 : entries[index - 1].chance));
            // The share appears only where the action's line holds the placeholder; a line without
            // it is shown unchanged.
            var line = action.quickViewLineItemDescription
                .Replace(MOBActionTemplate.CHANCE_PLACEHOLDER, $" <i>({share}%)</i>");
            AddLink(action.displaySprite, line, "", () => Show(action));
        }
    }
}
