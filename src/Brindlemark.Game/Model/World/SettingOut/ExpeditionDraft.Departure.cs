/*
 * Judges the drafted party, then charges it and starts the expedition. The checks are worked out
 * again on each read, so SetOut goes by the heroes and gold of that moment. A party that continues
 * in a dungeon costs 0 and passes the gold check unless gold is negative.
 */
namespace Brindlemark.Game.Model.World;

// Whether the party may set out, and its departure.
public sealed partial class ExpeditionDraft
{
    public List<RequirementCheck> requirements =>
        [.. location.requireEquipment.Select(rule => RequirementCheck.Of(rule, [.. heroes], leader))];

    /// <summary>The first reason why the party cannot go.</summary>
    public Refusal? DepartureRefusal =>
        size > maxSize ? new(DisplayErrorMessage.PARTYSIZEERROR_TOO_MANY_PARTY_MEMBERS)
        : size < minSize ? new(DisplayErrorMessage.PARTYSIZEERROR_NOT_ENOUGH_PARTY_MEMBERS)
        : isAboveCommand ? new(DisplayErrorMessage.PARTYSIZEERROR_WEAK_LEADER)
        : location.unlockConditions.Find(rule => !rule.AdmitsParty(location, party)) is { } rule
            ? MapRules.RefusalBy(rule)
        : requirements.Find(check => !check.IsMet) is { } unmet ? new(unmet.FailureMessage)
        : heroes.FirstOrDefault(HasNoAttack) is { } meek
            ? new($"{Markup.Literal(meek.name)} MUST have an attack action in "
                + $"{Markup.Literal(meek.pronouns.possessiveAdjective)} battle plan!", 3)
        : Refusal.When(PlayerData.instance.gold < cost, DisplayErrorMessage.NOT_ENOUGH_GOLD, 1);

    /// <summary>Pays and sends the party off; a refusal changes nothing.</summary>
    public bool SetOut()
    {
        // A party that is not at rest has no message of its own, so this can fail while
        // DepartureRefusal is null.
        if (DepartureRefusal is not null || !isAtRest)
            return false;
        PlayerData.instance.gold -= cost;
        // Passes on places that were swapped in the draft; skipped for a new expedition.
        continuing?.heroPartyList = party;
        PlayerData.instance.BeginExpedition(party, location, mobs, continuing);
        return true;
    }

    /// <summary>
    /// A continuing party must be waiting for directions; a new one may hold no hero who is already
    /// away.
    /// </summary>
    private bool isAtRest => continuing?.isWaitingForDirections ?? heroes.All(hero => !hero.isOnExpedition);

    private static bool HasNoAttack(HeroData hero) =>
        hero.currentBattlePlan.CountHeroActionsByType<HeroAttackAction>() == 0;
}
