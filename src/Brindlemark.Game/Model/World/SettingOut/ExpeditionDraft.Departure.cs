namespace Brindlemark.Game.Model.World;

// Whether the party may set out, and its departure.
public sealed partial class ExpeditionDraft
{
    public List<RequirementCheck> requirements =>
        [.. location.requireEquipment.Select(rule => RequirementCheck.Of(rule, [.. heroes], leader))];

    /// <summary>The first reason why the party cannot go and how long to show it, or none.</summary>
    public (string Message, float Seconds)? FindRefusal()
    {
        if (size > maxSize)
            return (DisplayErrorMessage.PARTYSIZEERROR_TOO_MANY_PARTY_MEMBERS, 1.5f);
        if (size < minSize)
            return (DisplayErrorMessage.PARTYSIZEERROR_NOT_ENOUGH_PARTY_MEMBERS, 1.5f);
        if (isAboveCommand)
            return (DisplayErrorMessage.PARTYSIZEERROR_WEAK_LEADER, 1.5f);
        if (requirements.Find(check => !check.IsMet) is { } unmet)
            return (unmet.FailureMessage, 1.5f);
        if (heroes.FirstOrDefault(HasNoAttack) is { } meek)
            return ($"{meek.name} MUST have an attack action in {meek.pronouns.possessiveAdjective} battle plan!", 3);
        return PlayerData.instance.gold < cost ? (DisplayErrorMessage.NOT_ENOUGH_GOLD, 1) : null;
    }

    /// <summary>Pays and sends the party off; a refusal changes nothing.</summary>
    public bool SetOut()
    {
        if (FindRefusal() is not null || !isAtRest)
            return false;
        PlayerData.instance.gold -= cost;
        continuing?.heroPartyList = party;
        PlayerData.instance.BeginExpedition(party, location, mobs, continuing);
        return true;
    }

    private bool isAtRest => continuing?.isWaitingForDirections ?? heroes.All(hero => !hero.isOnExpedition);

    private static bool HasNoAttack(HeroData hero) =>
        hero.currentBattlePlan.CountHeroActionsByType<HeroAttackAction>() == 0;
}
