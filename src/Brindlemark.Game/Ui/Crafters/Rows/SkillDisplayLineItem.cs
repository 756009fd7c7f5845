namespace Brindlemark.Game.Ui.Crafters;

/// <summary>One skill, perk or effect that somebody holds.</summary>
public sealed class SkillDisplayLineItem : DescribedRow
{
    private readonly Emblem imageSkill;
    private Action<string>? onClickCallback;

    public SkillDisplayLineItem()
        : this(new Emblem())
    {
    }

    private SkillDisplayLineItem(Emblem emblem)
        : base(emblem) => (imageSkill, OnClick) = (emblem, DisplaySkill);

    public string uid { get; private set; } = "";

    public void Setup(int index, string entryUID, string displayName, string acquiredDetails, string description,
        DisplaySprite? displaySprite, Action<string>? callback)
    {
        (Name, uid, onClickCallback, IsOdd) = ($"Held:{displayName}", entryUID, callback, index % 2 == 1);
        (Title.Text, Remark.Text, Description.Text) =
            (displayName, acquiredDetails, description.Replace("%CRLF%", "\n"));
        imageSkill.Icon = displaySprite;
    }

    public void DisplaySkill()
    {
        SoundManager.instance.DoButtonClick();
        onClickCallback?.Invoke(uid);
    }
}
