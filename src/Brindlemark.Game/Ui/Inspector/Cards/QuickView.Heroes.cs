/*
 * Fills the cards for a hero class and for a hero action. The class card sets starting attributes
 * beside the gain per level and then lists the actions with the level that opens each; the action
 * card tells cost, cooldown, weapons, usable items and fallback. AddAction ties the two together,
 * since class rows and the fallback row both lead to an action's own card.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string REQUIRED_WEAPONS_HEADER = "<b>Requires:</b><color=yellow><b>†</b></color>";
    public const string USEABLE_ITEMS_HEADER = "<b>Usable Items:</b>";
    public const string FALLBACK_ACTION_HEADER = "<b>Fallback Action:</b>";

    public void Show(HeroClassDefinition heroClass) => Open(QuickViewFocusType.HeroClass, heroClass, () =>
    {
        SetHeader(heroClass.displaySprite, heroClass.className, "Hero Class", heroClass.shortDescription);
        SetBody(heroClass.description);
        AddClassAttributes(heroClass.startingGameAttributes, heroClass.perLevelGameAttributes);
        AddHeading("Starting Limits");
        // The third column stays empty because belt slots are read as one starting figure, with
        // nothing per level.
        GetQuickViewTriplet("<color=white>Max Belt Slots</color>:", $"{heroClass.beltSlotsAvailable}", "");
        AddSection("Actions:", heroClass.heroActions,
            entry => AddAction(entry.heroAction, $"Level {entry.availableAtLevel}: {entry.heroAction.name}"));
    });

    public void Show(HeroAction action) => Open(QuickViewFocusType.HeroAction, action, () =>
    {
        SetHeader(action.displaySprite, action.heroActionName, "Hero Action", action.heroActionType,
            $"<color=white>Cost: {action.actionPointCost}AP</color>");
        // The cooldown is added only from one round up; at zero the body is the long description
        // alone.
        SetBody(action.actionLongDescription + (action.actionCoolDownRounds > 0
            ? $"\n\n<color=white>Cooldown: {action.actionCoolDownRounds} rounds</color>"
            : ""));
        AddSection(REQUIRED_WEAPONS_HEADER, action.requiredWeapon, AddKind);
        // The heading is written before the templates are gone through, so an item-using action
        // with an empty list still shows it.
        if (action is IItemUsingHeroAction user)
        {
            AddHeading(USEABLE_ITEMS_HEADER);
            user.usableItemTemplates.ForEach(AddKind);
        }

        // An empty name means that there is no fallback. A name for which the database returns
        // null is passed over as well, heading included, and nothing is logged.
        if (action.fallbackActionToTry != ""
            && HeroClassDatabase.GetHeroActionByName(action.fallbackActionToTry) is { } fallback)
        {
            AddHeading(FALLBACK_ACTION_HEADER);
            AddAction(fallback, fallback.heroActionName);
        }

        void AddKind(ItemTemplate kind) =>
            AddLink(kind.displaySprite, kind.displayNameWithSymbols, kind.shortDescription, () => Show(kind.BaseItem));
    });

    private void AddAction(HeroAction action, string title) =>
        AddLink(action.displaySprite, title, action.actionDescription, () => Show(action));

    /// <summary>
    /// Both columns of an AddLine row go through the same reader, so a row cannot set one attribute
    /// beside another.
    /// </summary>
    private void AddClassAttributes(GameAttributes start, GameAttributes perLevel)
    {
        AddHeading("Attributes:");
        GetQuickViewTriplet("", "<i>Base</i>", "<i>Per Level</i>");
        AddLine("Health", block => block.bonusHP);
        AddLine("Accuracy", block => block.bonusAccuracy);
        AddLine("Damage", block => block.bonusDamage);
        AddLine("Defense", block => block.bonusDefense);
        AddLine("Evade", block => block.bonusEvade);
        AddLine("Crit.Chance", block => block.bonusCriticalChance, "{0}%");
        // Written without AddLine because the columns differ: the base is raised to at least
        // LEAST_CRITICAL_MULTIPLE, while the gain per level is shown as it stands. A starting
        // bonus of 0 therefore shows that least multiple and not x0.
        GetQuickViewTriplet("<color=white>Crit.Damage</color>:",
            $"x{Math.Max(start.bonusCriticalDamage, BlowResolution.LEAST_CRITICAL_MULTIPLE)}",
            $"x{perLevel.bonusCriticalDamage}");
        AddLine("# Attacks", block => block.bonusAttacks);
        AddLine("# Defends", block => block.bonusDefends);
        AddLine("# Evades", block => block.bonusEvades);
        AddLine("Initiative", block => block.bonusInitiative);
        AddLine("Stealth", block => block.bonusStealth);
        AddLine("Luck", block => block.bonusLuck);
        AddLine("Action Points", block => block.bonusActionPoints);
        AddLine("Command", block => block.bonusCommand);

        // The format applies to both columns: with "{0}%", a start of 5 and a gain of 1 read "5%"
        // and "1%".
        void AddLine(string label, Func<GameAttributes, float> read, string format = "{0}") => GetQuickViewTriplet(
            $"<color=white>{label}</color>:",
            string.Format(format, read(start)), string.Format(format, read(perLevel)));
    }
}
