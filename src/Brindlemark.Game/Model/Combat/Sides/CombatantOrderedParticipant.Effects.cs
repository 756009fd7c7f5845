/*
 * Finds the effects on this unit and ends them. The list belongs to the hero or monster behind the
 * participant and is reached through activeEfects, so a participant without a combatant simply has
 * no matches. Effects are not taken out of the list here; ending one is left to its own
 * ExpireEffectOn.
 */
namespace Brindlemark.Game.Model.Combat;

// The effects that the unit holds.
public sealed partial class CombatantOrderedParticipant
{
    public ActiveEffect? GetActiveEffectById(string effectId) =>
        activeEfects?.Find(effect => effect.uniqueEffectId == effectId);

    public ActiveEffect? GetActiveEffectByIdStartingWith(string effectId) =>
        activeEfects?.Find(effect => effect.uniqueEffectId.StartsWith(effectId, StringComparison.Ordinal));

    public ActiveEffect? GetActiveEffectByUniWithIDStartingWith(string sourceUnitId, string effectId) =>
        activeEfects?.Find(effect => effect.sourceUnitId == sourceUnitId
            && effect.uniqueEffectId.StartsWith(effectId, StringComparison.Ordinal));

    public bool HasActiveGameEffectByUID(string gameEffectUID) =>
        activeEfects?.Exists(effect => effect.gameEffectUID == gameEffectUID) ?? false;

    /// <summary>
    /// An effect can only be found through the combatant's own list, so combatant is not null once
    /// the call is made.
    /// </summary>
    public void RemoveActiveEffectById(CombatSession session, string effectId) =>
        GetActiveEffectById(effectId)?.ExpireEffectOn(combatant!, session);

    /// <summary>
    /// Ends the effects that a fallen unit has put on this one: those that end with whoever caused them or, with
    /// <paramref name="onlyIfSourceUnitDead"/>, all.
    /// </summary>
    public void ExpireEffectsCreatedBySourceUnitID(
        CombatSession session, string sourceUnitId, bool sourceUnitIsDead, bool onlyIfSourceUnitDead)
    {
        // While the source still lives nothing ends, whatever onlyIfSourceUnitDead says.
        if (!sourceUnitIsDead || activeEfects is not { Count: > 0 } held)
            return;

        // Going from last to first keeps the walk in step if an effect leaves the list as it
        // expires.
        foreach (var effect in held.LastToFirst())
        {
            if (effect.sourceUnitId == sourceUnitId
                && (onlyIfSourceUnitDead || effect.gameEffect is { expireIfCausingUnitDies: true }))
            {
                effect.ExpireEffectOn(combatant!, session);
            }
        }
    }
}
