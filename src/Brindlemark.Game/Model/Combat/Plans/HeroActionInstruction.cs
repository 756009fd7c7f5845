namespace Brindlemark.Game.Model.Combat;

/// <summary>One saved entry of a battle plan: an action, whom it aims at and what triggers it.</summary>
public sealed class HeroActionInstruction
{
    public string heroActionUID = "";
    public string targetHeroUID = "";
    public string targetingProfileUID = "";
    public string heroActionTriggerUID = "";
    public float _triggerValue;   // in the trigger's own unit
    public CombatantOrderedParticipant? _currentHeroCOP;   // part of the saved form; nothing sets it
    [Saved] private int _lastUsedRound;

    /// <summary>
    /// The game has put it in for as long as no attack of the plan fits. Once the player has changed it, it stays.
    /// </summary>
    public bool isStandIn;

    public HeroActionInstruction()
    {
    }

    public HeroActionInstruction(string actionUID, float defaultValue) : this(actionUID, "", defaultValue)
    {
    }

    /// <summary>With the action's first trigger; the value is kept only if it has one.</summary>
    public HeroActionInstruction(string actionUID, string actionTargetHeroUID, float defaultValue)
        : this(actionUID, actionTargetHeroUID, "", 0)
    {
        if (heroAction?.actionTriggers is [var first, ..])
            (heroActionTriggerUID, _triggerValue) = (first.uid, defaultValue);
    }

    public HeroActionInstruction(
        string actionUID, string actionTargetHeroUID, string actionTriggerGUID, float actionTriggerValue)
    {
        (heroActionUID, targetHeroUID) = (actionUID, actionTargetHeroUID);
        (heroActionTriggerUID, _triggerValue) = (actionTriggerGUID, actionTriggerValue);
        targetingProfileUID = firstProfileUID;
    }

    public HeroAction? heroAction => HeroClassDatabase.GetHeroActionByUID(heroActionUID);
    public HeroActionTrigger? actionTrigger => heroAction?.GetTriggerByID(heroActionTriggerUID);
    public bool hasTrigger => !string.IsNullOrEmpty(heroActionTriggerUID);
    public float rawTriggerValue { get => _triggerValue; set => _triggerValue = value; }
    public TargetingProfile? targetingProfile => heroAction?.GetTargetingProfile(targetingProfileUID);

    /// <summary>-1 while the action has not been used in this fight.</summary>
    public int lastUsedRound => _lastUsedRound;

    private string firstProfileUID => heroAction?.allowedTargetingProfiles.FirstOrDefault()?.uid ?? "";

    public float getTriggerValue(HeroData hero) => actionTrigger?.GetValueForInstruction(hero, this) ?? _triggerValue;

    public float DefaultActionValue(HeroData? hero) =>
        hero is not null && heroAction?.actionTriggers is [var first, ..] ? first.GetDefaultValue(hero) : 0;

    public void RecordLastUsed(int round) => _lastUsedRound = round;

    public void ResetCoolDown() => _lastUsedRound = -1;

    public bool AreActionConditionsMet(
        HeroData hero, CombatSession combatSession, CombatantOrderedParticipant? target)
    {
        if (target is null || heroAction is not { } action)
            return false;

        var isTriggered = actionTrigger?.TriggerConditionMet(hero, target, this) ?? true;
        if (action.debugHeroAction && actionTrigger is { } trigger)
        {
            Log.Info($"HeroActionInstruction '{heroActionUID}' trigger condition '{trigger.triggerName}' " +
                (isTriggered ? "has been met!" : "has NOT been met!"));
        }

        return isTriggered && action.AreActionConditionsMet(hero, combatSession, target, this);
    }

    public CombatantOrderedParticipant? ObtainTarget(HeroData hero, CombatSession combatSession)
    {
        if (heroAction is not { } action || combatSession.GetCombatantById(hero.uniqueUnitId) is not { } seat)
            return null;

        var target = targetingProfile?.ObtainTarget(combatSession, seat, this, -1);
        if (target is not null && action.storeTargetId)
            seat.lastTargetId = target.uniqueId;
        if (action.debugHeroAction)
        {
            Log.Info($"HeroActionInstruction(ObtainTarget): Hero '{hero.heroName}' " +
                $"target is '{target?.combatLogUnitName ?? "NONE!"}'");
        }

        return target;
    }

    /// <summary>Brings an entry that was saved against other content in line with the catalogue.</summary>
    public void Validate(HeroData hero)
    {
        if (heroAction is null)
            (heroActionUID, targetingProfileUID) = (HeroData.HEROACTION_STANDARD_ATTACK, "");
        if (heroAction is not { } action)
            return;

        if (actionTrigger is null)
        {
            heroActionTriggerUID = action.actionTriggers.FirstOrDefault()?.uid ?? "";
            _triggerValue = getTriggerValue(hero);
        }

        if (string.IsNullOrEmpty(targetingProfileUID))
            targetingProfileUID = firstProfileUID;
        else if (!action.allowedTargetingProfiles.Exists(profile => profile.uid == targetingProfileUID))
            targetingProfileUID = action.targetingProfile?.uid ?? firstProfileUID;
    }
}
