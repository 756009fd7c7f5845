namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>Where a dragged hero is dropped to leave the party.</summary>
public sealed class PartyMemberDestination : Plank
{
    public PartyMemberDestination()
    {
        (Colour, IsActive, TouchMargin) = (Tone.Brick, false, 20);
        Pointer.OnEnter = _ => PartyMemberDisplay.isOverDelete = true;
        Pointer.OnLeave = _ => PartyMemberDisplay.isOverDelete = false;
        Add(new Row
        {
            Justify = Alignment.Centre, Gap = 24,
            Children =
            [
                new Picture { Sprite = GUITheme.instance.iconDeletePartyMember, Width = 90, Height = 90 },
                new ThemedText { Text = "Leave at home", Style = TextStyle.Caption, Outline = 4 },
            ],
        });
    }
}
