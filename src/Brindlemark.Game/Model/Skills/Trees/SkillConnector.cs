namespace Brindlemark.Game.Model.Skills;

/// <summary>A line between two nodes of a skill tree.</summary>
public sealed class SkillConnector
{
    public string name = "";

    /// <summary>For a line from the head: where it forks off the trunk, if not at the head itself.</summary>
    public Vector2 startPosition;

    public LearnableSkill? startSkill;

    /// <summary>Begins at the tree's head, in place of a skill.</summary>
    public bool startHeadNode;

    /// <summary>Where a line without an end skill ends.</summary>
    public Vector2 endPosition;

    public LearnableSkill? endSkill;

    /// <summary>Has no use: let lines begin at the head.</summary>
    public bool endHeadNode;
    public float lineWidth = 10;

    public string startSkillName => NodeName(startHeadNode, startSkill, nameof(startSkill));

    public string endSkillName => NodeName(endHeadNode, endSkill, nameof(endSkill));

    /// <summary>Names each end that is neither a skill nor the head.</summary>
    public IEnumerable<string> Validate(string treeName, int number)
    {
        if (!startHeadNode && startSkill is null)
            yield return $"Invalid start connector #{number} for tree '{treeName}'";
        if (!endHeadNode && endSkill is null)
            yield return $"Invalid end connector #{number} for tree '{treeName}'";
    }

    private string NodeName(bool isHead, LearnableSkill? skill, string end)
    {
        if (isHead)
            return SkillTreeDefinition.HEAD_NODE_NAME;
        if (skill is null)
            Log.Error($"Error with the {end} config for SkillConnector '{name}'");
        return skill?.name ?? "";
    }
}
