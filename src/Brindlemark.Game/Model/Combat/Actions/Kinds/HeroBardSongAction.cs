/*
 * Lays a song's effects on its listeners under an id made of the singer's unit id and the song's
 * name, and later finds them by that id. AreActionConditionsMet uses it to refuse a song that
 * another hero keeps up, or any song while this hero still sings, as the two flags decide. Begin
 * removes the earlier copy and has to come before Deliver, which lays the new one under the same
 * id.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>A song: effects that carry the singer's and the song's name, so that they never pile up.</summary>
public sealed class HeroBardSongAction : HeroEffectsAction
{
    public const string BARDSONG_UNIQUEID_ACTION_PREFIX = "_BARDSONG_";

    /// <summary>Not while another hero sings the same.</summary>
    public bool allowSingleInstanceAtATime;

    /// <summary>Also while another song of this hero lasts.</summary>
    public bool allowBardToSwitchSongs;

    public string GetBardSongId => BARDSONG_UNIQUEID_ACTION_PREFIX + heroActionName;

    /// <summary>
    /// Must stay the opening part of what GetHeroBardSongId builds, double underscore included,
    /// because IsBardSinging searches by it.
    /// </summary>
    public static string GetBardSingingId(HeroData hero) => $"{hero.uniqueUnitId}_{BARDSONG_UNIQUEID_ACTION_PREFIX}";

    /// <summary>
    /// One living combatant under any song of this hero is enough, so without
    /// allowBardToSwitchSongs even the same song cannot be renewed while it lasts.
    /// </summary>
    public static bool IsBardSinging(HeroData hero, CombatSession combatSession) =>
        combatSession.combatants.Exists(listener => listener.isAlive
            && listener.GetActiveEffectByUniWithIDStartingWith(hero.uniqueUnitId, GetBardSingingId(hero)) is not null);

    /// <summary>
    /// For unit "h1" and song "Hymn" this gives "h1__BARDSONG_Hymn", which starts with the singing
    /// id "h1__BARDSONG_".
    /// </summary>
    public string GetHeroBardSongId(HeroData hero) => $"{hero.uniqueUnitId}_{GetBardSongId}";

    /// <summary>
    /// Compares the end of the id, since its start differs with the singer. The prefix is part of
    /// the comparison, so "Hymn" does not match a song called "Battle Hymn". The effect's name must
    /// also occur in this action's payloads.
    /// </summary>
    public bool IsSameSongSungByAnother(HeroData hero, CombatSession combatSession) =>
        combatSession.combatants.liveMembers().SelectMany(listener => listener.activeEfects ?? []).Any(held =>
            held.sourceUnitId != hero.uniqueUnitId
            && held.uniqueEffectId.EndsWith($"_{GetBardSongId}", StringComparison.Ordinal)
            && bestowEffectChancePayloads.Exists(payload =>
                payload.gameEffects.Exists(effect => effect.effectName == held.gameEffectName)));

    public override bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction) =>
        base.AreActionConditionsMet(hero, combatSession, target, heroInstruction)
        && !(allowSingleInstanceAtATime && IsSameSongSungByAnother(hero, combatSession))
        && (allowBardToSwitchSongs || !IsBardSinging(hero, combatSession));

    public override IEnumerable<string> FindFaults() =>
    [
        .. base.FindFaults(),
        .. Faults(
            (allowedTargetingProfiles.Count != 1, $"Bard Song Action '{heroActionName}' has allowed profiles >1"),
            (offersAnotherDefault,
                $"Bard Song Action '{heroActionName}' has default profile not equal to the allowed profile entry"),
            (offersAnotherTarget,
                $"HeroBardSongAction '{heroActionName}' allowed targeting profile entry #1 is not SELF TARGETING")),
    ];

    protected override void Begin(HeroData hero, CombatSession session, CombatantOrderedParticipant target,
        List<CombatantOrderedParticipant> receivers)
    {
        // Goes through all the living and not just the receivers, as an earlier singing may have
        // reached others. This hero's other songs have other ids and stay.
        foreach (var listener in session.combatants.liveMembers())
            listener.RemoveActiveEffectById(session, GetHeroBardSongId(hero));
        VerbOf(hero).LogTo(session);
    }

    protected override void Deliver(
        GameEffectChancePayload payload, HeroData hero, CombatSession session, List<IGameEffectTarget> receivers) =>
        Bestow(payload, hero, session, receivers, GetHeroBardSongId(hero));
}
