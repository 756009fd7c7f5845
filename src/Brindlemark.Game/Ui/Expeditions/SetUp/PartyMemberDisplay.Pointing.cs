using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Expeditions;

// A press picks a hero up and the release puts them down; a second press soon after opens their page.
public sealed partial class PartyMemberDisplay
{
    private const float DOUBLE_TAP_SECONDS = .7f;

    /// <summary>The place on which the present press began.</summary>
    public static PartyMemberDisplay? selectedDisplay;

    /// <summary>The place under the pointer.</summary>
    public static PartyMemberDisplay? targetDisplay;

    public static bool isOverDelete;

    private readonly DraggedPartyMember draggedPartyMember;
    private double? timeLastClick;
    private bool wasDragged;

    protected override void HandleEnabled() => timeLastClick = null;

    protected override void HandleDisabled()
    {
        (selectedDisplay, targetDisplay) = (null, null);
        PutDown();
    }

    private void ListenToPointer()
    {
        Pointer.OnPress = HandlePress;
        Pointer.OnRelease = HandleRelease;
        Pointer.OnEnter = _ => targetDisplay = this;
        Pointer.OnLeave = _ => targetDisplay = null;
        Pointer.OnDragStart = HandleDragStart;
        Pointer.OnDrag = HandleDrag;
    }

    private void HandlePress(PointerEvent press)
    {
        SoundManager.instance.DoButtonClick();
        (isOverDelete, selectedDisplay, wasDragged) = (false, this, false);
        if (hero is not null && Clock.RealTime - timeLastClick < DOUBLE_TAP_SECONDS)
            HeroDetailsView.RequestHeroDetailsDisplay?.Invoke(hero, true);
        else
            BeginExpeditionPanel.OnPartyPositionClick?.Invoke(index);
    }

    private void HandleDragStart(PointerEvent drag)
    {
        if (hero is null)
            return;
        (wasDragged, imagePortrait.Opacity, imageLeader.Opacity) = (true, 0, 0);
        draggedPartyMember.Setup(hero, this);
    }

    private void HandleDrag(PointerEvent drag)
    {
        draggedPartyMember.Shift = drag.Position - drag.PressPosition;
        draggedPartyMember.Border = isOverDelete ? Tone.Brick
            : targetDisplay is null || targetDisplay == this ? Tone.Lamplight
            : Tone.Gain;
    }

    private void HandleRelease(PointerEvent release)
    {
        timeLastClick = wasDragged ? null : Clock.RealTime;
        PutDown();
        var target = release.IsCancelled ? this : targetDisplay ?? this;
        selectedDisplay = null;
        if (hero is null)
            return;
        if (isOverDelete && !isContinueMode && !release.IsCancelled)
            BeginExpeditionPanel.DeletePartyPosition?.Invoke(index);
        else
            BeginExpeditionPanel.OnPartyPositionClick?.Invoke(target.index);
    }

    private void PutDown()
    {
        imagePortrait.Opacity = imageLeader.Opacity = 1;
        draggedPartyMember.Hide();
    }
}
