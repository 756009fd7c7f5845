/*
 * Marks the controls that a step speaks of and keeps the rest of the lesson's picture in line with
 * them. The step's outlines and the single map mark are all children of the outlines node, but
 * only the former are also listed in currentHighLights, so clearing a step leaves the map mark
 * standing. Refresh lets the outlines follow their targets, then hands their frames to the
 * spotlight and to the note, which moves out of their way.
 */
using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Lessons;

public sealed partial class TutorialUI
{
    private readonly List<LessonOutline> currentHighLights = [];

    /// <summary>Marks a place on the map; unlike the outlines it stays from step to step.</summary>
    private LessonOutline? highlighter;

    public bool isShowingWorldHighlighter => highlighter is not null;

    /// <summary>The controls that have an outline just now.</summary>
    public IEnumerable<Node> OutlinedControls => Outlines.Select(outline => outline.Target).OfType<Node>();

    /// <summary>
    /// Nothing but a LessonOutline may be added to the outlines node, since the cast throws on any
    /// other kind.
    /// </summary>
    private IEnumerable<LessonOutline> Outlines => outlines.Children.Cast<LessonOutline>();

    /// <summary>The control need not be there: it is outlined whenever it is.</summary>
    public void AddFlashingOutlineToObject(string name, Vector2 minOffset, Vector2 maxOffset, bool advancesStep) =>
        AddOutline(new LessonOutline(() => Stage!.Root.Find(name), advancesStep)
        {
            MinOffset = minOffset, MaxOffset = maxOffset,
        });

    public void HighlightLearnableSkillNodes(bool advancesStep)
    {
        // The nodes are chosen once, at the call: one that becomes learnable later gets no
        // outline. Scrolls is set for the first of them alone.
        var learnable = Stage!.Root.Branch().OfType<SkillTreeNode>()
            .Where(node => node.nodeState == SkillTreeNodeState.EnabledNotAcquired).ToList();
        foreach (var node in learnable)
        {
            AddOutline(new LessonOutline(() => node, advancesStep)
            {
                MinOffset = new(8), MaxOffset = new(-8), IsRound = true, Scrolls = node == learnable[0],
            });
        }
    }

    public void HighlightWorldMap(string locationName)
    {
        if (WorldMapLocationView.GetWorldMapLocationViewByName(locationName) is not { } view)
        {
            Log.Info($"TutorialUI(HighlightWorldMap):Unable to locate '{locationName}'");
            return;
        }
        // Reached only once the new place is found, so an unknown name leaves the earlier mark as
        // it was.
        HideHighlighter();
        highlighter = outlines.Add(new LessonOutline(() => view, advances: false)
        {
            MinOffset = new(-56, -10), MaxOffset = new(56, 96),   // takes in the name below the picture
        });
    }

    public void HideHighlighter()
    {
        highlighter?.Destroy();
        highlighter = null;
    }

    public void ClearHighlightedObjects()
    {
        currentHighLights.ForEach(outline => outline.Destroy());
        currentHighLights.Clear();
    }

    private void AddOutline(LessonOutline outline) => currentHighLights.Add(outlines.Add(outline));

    private void OutlineControlsOf(TutorialStep step)
    {
        foreach (var entry in step.allowedOtherObjects.Where(entry => entry.showHighlight))
            AddFlashingOutlineToObject(entry.otherObjectName, entry.minOffset, entry.maxOffset, entry.advancesStep);
    }

    /// <summary>Controls come, go and move without notice, so this is looked after in every frame.</summary>
    private void Refresh()
    {
        canvasGroup.IsActive = !IsStandingAside;
        // While the lesson stands aside nothing is followed; the frames catch up in the first
        // Refresh after it returns.
        if (!canvasGroup.IsActive)
            return;
        foreach (var outline in Outlines)
            outline.Follow();
        // An outline without a target yields null here, which is not equal to false, so it drops
        // out together with outlines on the lesson's own controls. Neither kind is lit or pushes
        // the note away.
        List<LessonOutline> lit = [.. Outlines.Where(outline => outline.Target?.Lineage().Contains(this) == false)];
        imageBackgroundFadeOut.Light([.. lit.Select(outline => (outline.Frame, outline.Radius))]);
        standardStepDisplay.KeepClearOf(lit.ConvertAll(outline => outline.Frame));
    }
}
