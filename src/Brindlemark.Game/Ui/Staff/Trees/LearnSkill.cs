/*
 * Holds the content and behaviour of the note that a screen opens beside a skill. The constructor
 * builds the elements, Setup fills them and chooses between the acquired, learnable and locked
 * looks, and the screen then adds the note to its tree. Presses go back through two callbacks that
 * receive the skill's name.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>
/// The note beside a pressed skill: what it does, what it costs or lacks, and the button that learns it.
/// </summary>
public sealed partial class LearnSkill : Node
{
    public float fadeInTime = .15f;   // seconds

    private Action<string>? learnClickCallback;
    private Action<string>? headerClickCallback;

    public LearnSkill() => BuildTree();

    /// <summary>
    /// Empty until Setup. The screen compares it with a pressed node's skill to tell a second press
    /// from a first.
    /// </summary>
    public string skillName { get; private set; } = "";
    public bool isDestroyed { get; private set; }

    /// <param name="skillNodePosition">Units from the middle of the tree's area.</param>
    /// <param name="area">The size of that area.</param>
    public void Setup(string name, string description, string cost, bool isLearnable, bool isAcquired,
        int levelAlreadyLearned, Action<string>? clickLearnButtonCallback, Vector2 skillNodePosition, Vector2 area,
        Action<string>? clickHeaderCallback)
    {
        textTitle.Text = skillName = name;
        textDescription.Text = description;
        textCost.Text = cost;
        textCost.Align = isLearnable ? Alignment.End : Alignment.Start;
        textSkillAcquired.Text = $"<color=#00DD00>Skill Acquired at Lvl {levelAlreadyLearned}</color>";
        textSkillAcquired.IsActive = isAcquired;
        textCost.IsActive = imageLearnButton.IsActive = !isAcquired;
        imageLearnButton.Mood = isLearnable ? ButtonMood.Confirm : ButtonMood.Off;
        // Dropping the callback for a locked skill is what makes LearnButtonClick beep and learn
        // nothing.
        learnClickCallback = isLearnable ? clickLearnButtonCallback : null;
        headerClickCallback = clickHeaderCallback;
        PlaceBeside(skillNodePosition, area);
    }

    protected override void HandleEnabled()
    {
        Opacity = 0;
        this.FadeTo(1, fadeInTime);
    }

    protected override void HandleDestroyed() => isDestroyed = true;

    public void LearnButtonClick()
    {
        if (learnClickCallback is null)
            SoundManager.instance.DoInvalidActionBeep();
        else
            SoundManager.instance.DoButtonClick();
        learnClickCallback?.Invoke(skillName);
    }

    public void HeaderClick() => headerClickCallback?.Invoke(skillName);

    public void FadeOut()
    {
        // Turned off first, so that a note on its way out takes no further presses.
        IsInteractive = false;
        if (IsShown && Opacity < 1)
            this.FadeTo(0, fadeInTime * Opacity, Ease.In, Destroy);
        else
            Destroy();
    }
}
