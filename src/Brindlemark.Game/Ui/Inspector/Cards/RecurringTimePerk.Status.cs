using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Model.Skills;

// The status on the card of a held perk; a touch has the perk look at the clock again.
public partial class RecurringTimePerk
{
    public override void ShowQuickViewDetails(Node transformQuickView, PerkAcquiredDetails record)
    {
        var card = QuickView.instance;
        record = record.current;
        card.textDescription.Text += "\r\n\r\n<color=yellow><b>Status:</b></color>";
        var row = card.GetLineItem();
        row.Setup(0, DescribeStatus(record), displaySprite.sprite, displaySprite.spriteColor, _ =>
        {
            card.ClearLineItems();
            SoundManager.instance.DoButtonClick();
            if (record.owner is { } owner && EvaluateRecuringTimePerk(owner, record))
                owner.Refresh();
            QuickView.instance.Show(record);
        });
        row.IsActive = true;
    }
}
