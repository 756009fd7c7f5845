namespace Brindlemark.Game.Model.Combat;

/// <summary>A rule for choosing one target: the side, the reach, the row and the member of that row.</summary>
[ContentFolder("heroes/targeting")]
public sealed partial class TargetingProfile : Asset
{
    public string uid = "";
    public string displayName = "";
    public string description = "";
    public TargetGroupSide targetGroup;
    public bool ignoreWeaponRangeLimits;
    public int maxRange = 1;   // rows, when the weapon's reach is ignored
    public bool lockOnTarget;
    public bool notSelfTargeting;
    public bool onlyImmobileTargets;
    public bool preferImmobileTargets;
    public bool onlyMobileTargets;
    public bool preferMobileTargets;
    public bool selfTargeting;
    public GroupTargetingOptions groupSelection;
    public IndividualTargetingOptions individualSelection;
    public bool preferFriendTarget;
    public List<GameCondition> targetConditions = [];

    /// <returns>What is wrong with its uid, or "".</returns>
    public string Validate() => uid switch
    {
        null or "" => $"TargetingProfile {name} has a null uid!",
        { Length: < 10 } => $"TargetingProfile {name} has a too short uid!",
        _ => "",
    };
}
