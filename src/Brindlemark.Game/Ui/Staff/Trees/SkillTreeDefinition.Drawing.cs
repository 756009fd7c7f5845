/*
 * Draws a skill tree into the request's target, either in one go or one element a frame. Both ways
 * run the same iterator, so they share one order. The head and the skills record their places in
 * the request's nodeCache, and DrawLine looks up both ends there, so a line drawn before its nodes
 * would fail. The request also carries the resolvers that judge each skill and the callbacks that
 * answer presses.
 */
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Model.Skills;

// Turns the layout into nodes under a screen's container: the head, then the skills, then the lines behind them.
public sealed partial class SkillTreeDefinition
{
    /// <summary>Paints a node's picture.</summary>
    public delegate void DisplaySpriteResolver(SkillTreeNode node, LearnableSkill skill);

    public delegate SkillTreeNodeState NodeStateResolver(LearnableSkill skill);

    public delegate bool NodeAcquiredCallback(SkillTreeNode node);

    public static void DrawTree(SkillTreeDrawRequest request)
    {
        // The iterator does its work only while it is enumerated. This empty loop drives it to the
        // end and ignores the waits.
        foreach (var _ in DrawSkillTreeOverFrames(request))
        {
        }
    }

    /// <summary>Draws one element in each frame; a line that finds no end is noted in the request.</summary>
    public static IEnumerable<Wait> DrawSkillTreeOverFrames(SkillTreeDrawRequest request)
    {
        var tree = request.skillTreeDefinition;
        if (tree.hasHeadNode)
        {
            DrawHeadNode(request);
            yield return Wait.Frame;
        }

        for (var i = 0; i < tree.nodePositions.Count; i++)
        {
            DrawChildNode(request, i);
            yield return Wait.Frame;
        }

        for (var i = 0; i < tree.skillLines.Count; i++)
        {
            // A failed line does not stop the rest. Each failure overwrites the description, so
            // the last one remains.
            if (!DrawLine(request, i))
                (request.hasErrored, request.errorDescription) = (true, $"Error drawing skill line #{i}");
            yield return Wait.Frame;
        }
    }

    public static void DrawHeadNode(SkillTreeDrawRequest request)
    {
        var tree = request.skillTreeDefinition;
        var head = new SkillTreeHeadNode();
        head.Setup(HEAD_NODE_NAME, request.headNodeOverride ?? tree.headNodeDisplaySprite, tree.headNodePosition,
            tree.headNodeSize, request.headNodeCallback);
        request.target.Add(head);
        // Lines that leave the head find it under this name, so without a head node their lookup
        // has no such entry.
        request.nodeCache[HEAD_NODE_NAME] = tree.headNodePosition;
    }

    public static void DrawChildNode(SkillTreeDrawRequest request, int index)
    {
        var tree = request.skillTreeDefinition;
        var entry = tree.nodePositions[index];
        // An entry without a skill draws nothing and caches no place, but the rest of the tree
        // goes on.
        if (entry.skill is not { } skill)
        {
            Log.Error("SkillTreeDefinition(DrawChildNode): Child node request as part of " +
                $"skilltree '{tree.name}' has a NULL skill!");
            return;
        }

        var position = tree.PositionOf(entry);
        var node = new SkillTreeNode { Name = skill.skillName };
        node.Setup(skill, request.displaySpriteResolver, request.nodeEnabledResolver, position,
            entry.overrideNodeSize ? entry.nodeSize : tree.skillNodeSize, request.nodeClickCallback);
        // Setup has already set a state from the resolver. These two lines correct it in order:
        // first whether the skill is held, then that a held skill counts as enabled, so
        // DisabledAcquired becomes EnabledAcquired. The hidden check below relies on the result.
        node.isAcquired = request.nodeAcquiredCallback(node);
        node.isEnabled |= node.isAcquired;
        node.IsActive = !entry.isHiddenNode || node.isEnabled;
        request.target.Add(node);
        // If a skill stands in the tree twice, the first place is kept and lines go there.
        request.nodeCache.TryAdd(skill.name, position);
    }

    /// <summary>A line is lit when it leaves the head or a skill that is held.</summary>
    public static bool DrawLine(SkillTreeDrawRequest request, int index)
    {
        var line = request.skillTreeDefinition.skillLines[index];
        var hasStart = request.nodeCache.TryGetValue(line.startSkillName, out var start);
        // The end is not looked up when the start is missing, so the warning names the source if
        // both are absent.
        if (!hasStart || !request.nodeCache.TryGetValue(line.endSkillName, out var end))
        {
            Log.Warning($"Error drawing line from '{line.startSkillName}' to '{line.endSkillName}'. " +
                $"{(hasStart ? "Target" : "Source")} node not found!");
            return false;
        }

        // A zero startPosition counts as unset and leaves the line at the head's cached place.
        if (line.startHeadNode && line.startPosition != Vector2.Zero)
            start = line.startPosition;
        if (line.endSkill is null)
            end = line.endPosition;

        var isLit = line.startHeadNode || IsHeld(line.startSkill);
        // Moved behind all that is already in the target, so that limbs do not cover the nodes.
        request.target.Add(new SkillTreeLine(start, end, line.lineWidth, isLit, isLit && IsHeld(line.endSkill)))
            .MoveToBack();
        return true;

        bool IsHeld(LearnableSkill? skill) => skill is not null && request.nodeEnabledResolver(skill)
            is SkillTreeNodeState.EnabledAcquired or SkillTreeNodeState.DisabledAcquired;
    }
}
