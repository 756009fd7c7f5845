namespace Brindlemark.Game.Model.Combat;

/// <summary>Something a monster can do on its turn. Saved games find it by its record's name.</summary>
[ContentFolder("fights/monster-actions")]
public class MOBActionTemplate : Asset
{
    /// <summary>A monster's card puts the chance of the action in its place.</summary>
    public const string CHANCE_PLACEHOLDER = "%percentageChance%";

    public string uid = "";
    public DisplaySprite displaySprite = new();

    /// <summary>What players read.</summary>
    public string displayName = "";

    /// <summary>The text of its card.</summary>
    public string description = "";

    /// <summary>Stands under the name on its card.</summary>
    public MOBActionType actionType;

    /// <summary>
    /// Its words in the combat log. An attack gives the verb alone, also true of a miss ("snaps at"); all others write
    /// a sentence with %SOURCE% and %TARGET%.
    /// </summary>
    public string actionVerb = "swings";

    /// <summary>Has no effect.</summary>
    public string missesVerb = "lunges at";

    /// <summary>Has no effect.</summary>
    public int actionPointCount = 1;

    /// <summary>From one use to the next; 1 is again in the next round.</summary>
    public int cooldownRounds;

    /// <summary>Has no effect.</summary>
    public int warmupRounds;

    /// <summary>Has no effect.</summary>
    public bool blocksFurtherActionsThisRound;

    /// <summary>Has no effect.</summary>
    public bool canBeUsedAfterOtherActions = true;

    /// <summary>How often it can be used in one fight.</summary>
    public int maxTimesAllowedPerCombatSession = 999;

    /// <summary>How an attack chooses its target.</summary>
    public TargetingProfile? targetingProfile;

    /// <summary>Whom an attack strikes besides its target; none has neighbours.</summary>
    public TargetingExtentProfile extentProfile;

    /// <summary>
    /// On a monster's first action: how much heavier the word for danger weighs the monster than its level.
    /// </summary>
    public float strategicMultiplier = 1;

    /// <summary>Told at the end of the combat log, and nothing more.</summary>
    public int battleStrategyPoints = 1;

    public virtual string quickViewQuality => "Quickview Summary here!";

    public virtual string quickViewLineItemDescription =>
        "Quick view description here! CHANCE% will be passed in as first argument";

    public virtual List<LocationWarning> locationWarnings => [];

    public virtual bool isActionPossible(CombatSession combatSession, CombatantOrderedParticipant actor) => true;

    public virtual void ExecuteAction(
        CombatSession combatSession, CombatantOrderedParticipant attacker, MOBActionInstance mobActionInstance)
    {
    }

    public virtual void Validate()
    {
    }

    protected static string Span(int least, int most) => most > least ? $"{least} - {most}" : $"{least}";

    protected static string Tidy(string text) => text.Replace("  ", " ").Trim();

    /// <summary>By the share of health left when one is given, else by the health lost.</summary>
    protected static bool IsHurtEnough(CombatantOrderedParticipant target, float healthShare, int leastDamage) =>
        healthShare > 0 ? target.currentHealthPercent <= healthShare : target.damageSuffered >= leastDamage;

    protected string LineWithDetail(string detail) =>
        $"{displayName}{CHANCE_PLACEHOLDER}\n   <color=grey><i>{detail}</i></color>";

    protected EffectMessage Narrate(CombatantOrderedParticipant actor, CombatantOrderedParticipant target) =>
        new EffectMessage(Tidy(actionVerb))
            .With("SOURCE", actor.combatLogUnitName).With("TARGET", target.combatLogUnitName);
}
