namespace Brindlemark.Game.Combat;

/// <summary>Something a hero can be told to do in a fight: its identity, its phase and who may know it.</summary>
[ContentFolder("heroes/actions")]
public class HeroAction : Asset
{
    public string uid = "";
    public string heroActionName = "";
    public string heroActionType = "";
    public int displaySortOrder;
    public bool isFinalizeOnlyAction;
    public bool isPreCombatAction;
    public string actionDescription = "";
    public string actionLongDescription = "";
    public DisplaySprite displaySprite = new();
    public int actionPointCost;
    public int actionCoolDownRounds;
    public bool onlyUseInFirstRound;
    public List<LearnableSkill> requiredHeroSkills = [];
    public List<GameEffectChancePayload> bestowEffectChancePayloads = [];
}
