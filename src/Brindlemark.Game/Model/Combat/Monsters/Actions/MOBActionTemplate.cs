namespace Brindlemark.Game.Model.Combat;

/// <summary>Something a monster can do on its turn. Saved games find it by its record's name.</summary>
[ContentFolder("fights/monster-actions")]
public class MOBActionTemplate : Asset
{
    /// <summary>A monster's card puts the chance of the action in its place.</summary>
    public const string CHANCE_PLACEHOLDER = "%percentageChance%";

    public string uid = "";
    public DisplaySprite displaySprite = new();
    public string displayName = "";
    public string description = "";
    public MOBActionType actionType;
    public string actionVerb = "swings";
    public string missesVerb = "lunges at";
    public int actionPointCount = 1;
    public int cooldownRounds;   // 1: again in the next round
    public int warmupRounds;
    public bool blocksFurtherActionsThisRound;
    public bool canBeUsedAfterOtherActions = true;
    public int maxTimesAllowedPerCombatSession = 999;
    public TargetingProfile? targetingProfile;
    public TargetingExtentProfile extentProfile;
    public float strategicMultiplier = 1;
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
