namespace Brindlemark.Game.Ui.Missions;

/// <summary>One line of a mission's reward; a tap on it opens a card.</summary>
public sealed class MissionRewardLineItem : Pressable
{
    private readonly Tile tile = new() { Width = 104, Height = 104 };
    private readonly ThemedText text = new() { Style = TextStyle.Strong, Wraps = true, Grow = 1 };
    private readonly ThemedText remark = new() { Style = TextStyle.Small, Colour = Tone.TextSoft };

    public MissionRewardLineItem() => Add(new Wash
    {
        Colour = Tone.Stripe, Radius = 22,
        Children = [new Row { Padding = (16, 12, 28, 12), Gap = 30, Children = [tile, text, remark] }],
    });

    /// <param name="rewardIndex">Names the line.</param>
    /// <param name="sprite">What is paid.</param>
    /// <param name="description">How much of it.</param>
    /// <param name="aside">A word more, at the line's end.</param>
    /// <param name="iconAction">Opens its card.</param>
    /// <param name="qualityBand">For goods.</param>
    public void SetupReward(
        int rewardIndex, Sprite? sprite, string description, string aside, Action iconAction, int qualityBand = -1)
    {
        (Name, OnClick) = ($"Reward_{rewardIndex}", iconAction);
        tile.Icon = sprite;
        tile.Quality = qualityBand;
        text.Text = description.Trim();
        remark.Text = aside;
    }
}
