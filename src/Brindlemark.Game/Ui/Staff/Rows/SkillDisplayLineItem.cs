/*
 * Shows something held as a row and, when the row or its picture is pressed, hands the stored uid
 * to the callback given to Setup.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>One skill or effect that somebody holds.</summary>
public class SkillDisplayLineItem : DescribedRow
{
    private readonly Emblem imageSkill;
    private Action<string>? onClickCallback;

    /// <summary>
    /// The picture is silenced because DisplaySkill plays the click itself.
    /// </summary>
    public SkillDisplayLineItem()
    {
        imageSkill = Lead.Add(new Emblem());
        (OnClick, Lead.OnClick, Lead.IsSilent) = (DisplaySkill, DisplaySkill, true);
    }

    public string uid { get; private set; } = "";

    /// <summary>
    /// Descriptions carry line breaks as the literal text %CRLF%, turned into real ones here.
    /// </summary>
    public void Setup(int index, string entryUID, string displayName, string acquiredDetails, string description,
        DisplaySprite? displaySprite, Action<string>? callback)
    {
        Name = $"Held:{displayName}";
        uid = entryUID;
        onClickCallback = callback;
        IsOdd = index % 2 == 1;
        (Title.Text, Remark.Text, Description.Text) =
            (displayName, acquiredDetails, description.Replace("%CRLF%", "\n"));
        imageSkill.Icon = displaySprite;
    }

    /// <summary>
    /// Without a callback the press still clicks but opens nothing.
    /// </summary>
    public void DisplaySkill()
    {
        SoundManager.instance.DoButtonClick();
        onClickCallback?.Invoke(uid);
    }
}
