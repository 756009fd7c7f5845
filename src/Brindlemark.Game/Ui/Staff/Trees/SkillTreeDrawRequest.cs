namespace Brindlemark.Game.Ui.Staff;

/// <summary>One drawing of one tree: where it goes, and how the screen judges and answers its nodes.</summary>
public sealed class SkillTreeDrawRequest
{
    public required SkillTreeDefinition skillTreeDefinition;
    public required SkillTreeDefinition.DisplaySpriteResolver displaySpriteResolver;
    public required SkillTreeDefinition.NodeStateResolver nodeEnabledResolver;
    public required Node target;
    public Action<SkillTreeNode>? nodeClickCallback;
    public required SkillTreeDefinition.NodeAcquiredCallback nodeAcquiredCallback;
    public Action<SkillTreeHeadNode>? headNodeCallback;
    public DisplaySprite? headNodeOverride;
    public Dictionary<string, SkillPosition>? skillNodePositionDictionary;
    public bool hasErrored;
    public string errorDescription = "";

    /// <summary>The places of the nodes drawn so far, by name, for the lines to find their ends.</summary>
    internal readonly Dictionary<string, Vector2> nodeCache = [];
}
