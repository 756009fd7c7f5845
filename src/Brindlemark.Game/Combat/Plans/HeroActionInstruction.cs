namespace Brindlemark.Game.Combat;

/// <summary>One saved entry of a battle plan: an action, whom it aims at and what triggers it.</summary>
public sealed class HeroActionInstruction
{
    public string heroActionUID = "";
    public string targetHeroUID = "";
    public string targetingProfileUID = "";
    public string heroActionTriggerUID = "";
    public float _triggerValue;
    public CombatantOrderedParticipant? _currentHeroCOP;   // part of the saved form; nothing sets it
    [Saved] private int _lastUsedRound;

    public HeroActionInstruction()
    {
    }

    public HeroActionInstruction(string actionUID) => heroActionUID = actionUID;

    public HeroAction? heroAction => HeroClassDatabase.GetHeroActionByUID(heroActionUID);

    /// <summary>-1 while the action has not been used in this fight.</summary>
    public int lastUsedRound => _lastUsedRound;

    public void ResetCoolDown() => _lastUsedRound = -1;

    /// <summary>An action that has left the catalogue becomes the standard attack.</summary>
    public void Validate()
    {
        if (heroAction is null)
            (heroActionUID, targetingProfileUID, heroActionTriggerUID) = (HeroData.HEROACTION_STANDARD_ATTACK, "", "");
    }
}
