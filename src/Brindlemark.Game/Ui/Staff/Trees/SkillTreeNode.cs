/*
 * Shows one skill as a disc with a level shield and reports presses to the screen. The whole
 * standing lives in nodeState; isEnabled and isAcquired are two views of it, and setting either
 * rebuilds the state through StateOf. Each assignment to nodeState updates the disc and calls the
 * sprite resolver, even when the value is unchanged. Setup must run first, since it supplies the
 * skill that the resolver receives.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>
/// One skill of a tree. It only shows what it is told; the screen decides what the skill means to the learner.
/// </summary>
public sealed class SkillTreeNode : Pressable
{
    private readonly SkillDisc disc;
    private readonly LevelShield textSkillPower;
    private SkillTreeDefinition.DisplaySpriteResolver? spriteResolver;

    public SkillTreeNode()
    {
        // The screen plays the sound itself when it handles the press.
        IsSilent = true;
        disc = Add(new SkillDisc());
        textSkillPower = Add(new LevelShield { Colour = Tone.Off, IsActive = false, Scale = .86f });
        textSkillPower.Place = Place.Anchored(Anchor.BottomRight, 34, 34);
    }

    public LearnableSkill skill { get; private set; } = null!;

    /// <summary>Units from the middle of the tree's area.</summary>
    public Vector2 position { get; private set; }

    public Picture imageIcon => disc.Picture;
    public bool IsSelected { get => disc.IsSelected; set => disc.IsSelected = value; }

    public SkillTreeNodeState nodeState
    {
        get;
        set
        {
            // Stored before anything else, because isAcquired and isEnabled below, and the
            // resolver, read the new state from here.
            field = value;
            var glows = PlayerOptions.ShowSkillOutlinesIfLearnable.Value;
            // Held wins over closed, so a DisabledAcquired skill still looks held. The option is
            // read only here, so a change to it shows at the next assignment.
            disc.Standing = isAcquired ? SkillDiscState.Held
                : !isEnabled ? SkillDiscState.Closed
                : glows ? SkillDiscState.Learnable
                : SkillDiscState.Open;
            spriteResolver?.Invoke(this, skill);
        }
    }

    public bool isAcquired
    {
        get => nodeState is SkillTreeNodeState.DisabledAcquired or SkillTreeNodeState.EnabledAcquired;
        // Changes one half and keeps the other: from EnabledNotAcquired, true gives
        // EnabledAcquired and false changes nothing.
        set => nodeState = StateOf(isEnabled, value);
    }

    /// <summary>The skill is held or can be learned now.</summary>
    public bool isEnabled
    {
        get => nodeState is SkillTreeNodeState.EnabledNotAcquired or SkillTreeNodeState.EnabledAcquired;
        set => nodeState = StateOf(value, isAcquired);
    }

    public static SkillTreeNodeState StateOf(bool isEnabled, bool isAcquired) => (isEnabled, isAcquired) switch
    {
        (true, true) => SkillTreeNodeState.EnabledAcquired,
        (true, false) => SkillTreeNodeState.EnabledNotAcquired,
        (false, true) => SkillTreeNodeState.DisabledAcquired,
        _ => SkillTreeNodeState.DisabledNotAcquired,
    };

    public void Setup(LearnableSkill skillToLearn, SkillTreeDefinition.DisplaySpriteResolver? displaySpriteResolver,
        SkillTreeDefinition.NodeStateResolver nodeStateResolver, Vector2 place, Vector2 size,
        Action<SkillTreeNode>? clickCallback)
    {
        (skill, spriteResolver, position) = (skillToLearn, displaySpriteResolver, place);
        Place = Place.Anchored(Anchor.Centre, place.X, place.Y, size.X, size.Y);
        OnClick = () => clickCallback?.Invoke(this);
        // Comes last, because the setter calls the resolver with the skill and the node set above.
        nodeState = nodeStateResolver(skill);
    }

    public void SetSkillPower(int value, bool hide) =>
        (textSkillPower.Text, textSkillPower.IsActive) = ($"{value}", !hide);
}
