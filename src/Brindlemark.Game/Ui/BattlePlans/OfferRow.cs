using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>A move on offer, or the reason why it cannot be had.</summary>
public sealed class OfferRow : BattleActionEntry
{
    private readonly RoundButton actionButton = new() { Diameter = 116, IsSilent = true };

    private readonly RoundButton cardButton = new()
    {
        Mark = "magnifying-glass", Mood = ButtonMood.Chosen, Diameter = 100,
    };

    private readonly ThemedText textActionDescription = new()
    {
        Name = "Description", Style = TextStyle.Small, Colour = Tone.TextSoft, Wraps = true,
    };

    private HeroAction move = null!;

    public OfferRow(Action<HeroAction> choose)
    {
        (IsSilent, OnClick) = (true, () => choose(move));
        (actionButton.OnClick, cardButton.OnClick) = (OnClick, () => QuickView.instance.Show(move));
        Texts.Add(textActionDescription);
        Line.Add(cardButton);
        Line.Add(actionButton);
    }

    public void SetupAddAction(HeroData hero, HeroAction offered, string mark)
    {
        (move, actionButton.Mark) = (offered, mark);
        (Name, cardButton.Name) = ($"Offer_{move.heroActionName}", $"Card_{move.heroActionName}");
        ShowMove(hero, move);
        SetDisallowedDetails("");
    }

    /// <summary>Shows why the move cannot be added; an empty reason gives the row its usual look.</summary>
    public void SetDisallowedDetails(string reason)
    {
        var isRefused = reason != "";
        (Icon.IsGrey, Wood) = (isRefused, isRefused ? Tone.Board : null);
        actionButton.Mood = isRefused ? ButtonMood.Off : ButtonMood.Confirm;
        actionButton.Mark = isRefused ? "close" : actionButton.Mark;
        textActionDescription.Text =
            isRefused ? $"<color=red>{reason}</color>" : move.actionDescription.Replace("%CRLF%", "\n");
    }
}
