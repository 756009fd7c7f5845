using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Staff;

/// <summary>
/// A skill as a row with a button that learns it. Nothing in the game shows it: skills are learned in their trees, as a
/// <see cref="SkillTreeNode"/>.
/// </summary>
public sealed class CrafterSkillListItem : DescribedRow
{
    private readonly Emblem imageCrafterSkillIcon;
    private readonly ThemedButton imageLearnButton = new() { Name = "LearnButton", Caption = "Learn", Width = 260 };

    public CrafterSkillListItem()
    {
        imageCrafterSkillIcon = Lead.Add(new Emblem());
        Line.Add(imageLearnButton);
    }

    public void Setup(LearnableSkill skill, CrafterData crafterData, Action onLearned)
    {
        var isLearnable = skill.CanLearnSkill(crafterData);
        (Title.Text, Description.Text) = (skill.skillName, skill.displayableShortDescription.Replace("%CRLF%", "\n"));
        (Remark.Text, Remark.Colour) = crafterData.HasSkill(skill, false)
            ? ("Acquired", Tone.Gain)
            : ($"{skill.skillGoldCost}gp + {skill.skillCost}LP", isLearnable ? Tone.Text : Tone.Loss);
        (imageCrafterSkillIcon.Icon, imageCrafterSkillIcon.Picture.IsGrey) = (skill.displaySprite, !isLearnable);
        Lead.OnClick = () => QuickView.instance.Show(skill);
        imageLearnButton.Mood = isLearnable ? ButtonMood.Confirm : ButtonMood.Off;
        imageLearnButton.OnClick = () =>
        {
            if (isLearnable && crafterData.LearnSkill(skill.skillName))
                onLearned();
        };
    }
}
