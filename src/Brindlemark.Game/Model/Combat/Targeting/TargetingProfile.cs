namespace Brindlemark.Game.Model.Combat;

/// <summary>A rule for choosing one target: the side, the reach, the row and the member of that row.</summary>
[ContentFolder("heroes/targeting")]
public sealed partial class TargetingProfile : Asset
{
    public string uid = "";

    /// <summary>What the player picks in a plan.</summary>
    public string displayName = "";
    public string description = "";

    /// <summary>Enemies or allies, as whoever acts sees them.</summary>
    public TargetGroupSide targetGroup;

    /// <summary>Reaches as many rows as the next field says, whatever the weapon.</summary>
    public bool ignoreWeaponRangeLimits;

    /// <summary>Rows, when the weapon's reach is ignored.</summary>
    public int maxRange = 1;

    /// <summary>Has no effect.</summary>
    public bool lockOnTarget;

    /// <summary>Has no effect.</summary>
    public bool notSelfTargeting;

    /// <summary>Has no effect.</summary>
    public bool onlyImmobileTargets;

    /// <summary>Has no effect.</summary>
    public bool preferImmobileTargets;

    /// <summary>Has no effect.</summary>
    public bool onlyMobileTargets;

    /// <summary>Has no effect.</summary>
    public bool preferMobileTargets;

    /// <summary>Always chooses who acts.</summary>
    public bool selfTargeting;

    /// <summary>Which row within reach is looked at.</summary>
    public GroupTargetingOptions groupSelection;

    /// <summary>Who in that row is chosen.</summary>
    public IndividualTargetingOptions individualSelection;

    /// <summary>Has no effect.</summary>
    public bool preferFriendTarget;

    /// <summary>Only who meets all of them is chosen.</summary>
    public List<GameCondition> targetConditions = [];

    /// <returns>What is wrong with its uid, or "".</returns>
    public string Validate() => uid switch
    {
        null or "" => $"TargetingProfile {name} has a null uid!",
        { Length: < 10 } => $"TargetingProfile {name} has a too short uid!",
        _ => "",
    };
}
