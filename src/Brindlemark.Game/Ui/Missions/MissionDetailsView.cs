using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Missions;

/// <summary>One mission, over the board: here it is accepted or declined, abandoned or claimed.</summary>
public sealed partial class MissionDetailsView : InitializeableComponent, IBarScreen
{
    public const string BUTTON_ACTION_ACCEPT = "Accept";
    public const string BUTTON_ACTION_DECLINE = "Decline";
    public const string BUTTON_ACTION_ABANDON = "Abandon";
    public const string BUTTON_ACTION_CLAIM = "Claim!";
    private const float SECONDS_AFTER_REMOVAL = .3f;

    public static MissionDetailsView instance = null!;

    private ActiveMission activeMission = null!;
    private bool isClosing;

    // A mission that was taken down can still be closed until the window begins to fade.
    BarOffer IBarScreen.Offer => new(window.Window.IsInteractive ? CloseWindow : null);

    public override void Init()
    {
        instance = this;
        IsActive = false;
        BuildTree();
    }

    public void DisplayQuestDetails(ActiveMission mission)
    {
        CloseAtOnce();
        (activeMission, isClosing) = (mission, false);
        mission.AssessProgress();
        Refresh();
        scroll.ScrollToTop();
        MoveToFront();
        IsActive = true;
    }

    public void AcceptButtonClick()
    {
        if (isClosing)
            return;
        if (MissionBoard.Accept(activeMission))
        {
            MissionsWindow.instance.DisplayMissionList();
            CloseWindow();
        }
        else if (MissionBoard.Claim(activeMission))
        {
            if (activeMission.reward is { rewardItems.Count: > 0 })
                SoundManager.instance.DoItemPickUp();
            CloseAfterRemoval();
        }
        else
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, 1.5f);
        }
    }

    public void RejectAbandonButtonClick()
    {
        if (isClosing)
            return;
        if (MissionBoard.Reject(activeMission))
            CloseAfterRemoval();
        else
            Refresh(); // it was completed while it was being read
    }

    /// <summary>Opens the card of whatever the mission is about.</summary>
    public void HeaderImageClicked()
    {
        SoundManager.instance.DoButtonClick();
        var inspector = QuickView.instance;
        switch (activeMission.goal.Subject(activeMission))
        {
            case WorldLocation place: inspector.Show(place); break;
            case ItemTemplate kind: inspector.Show(kind.BaseItem); break;
            case ItemInstance { itemTemplate: not null } item: inspector.Show(item); break;
            case MOBTemplate monster: inspector.Show(monster); break;
            case NPC customer: inspector.Show(customer); break;
            default: SoundManager.instance.DoInvalidActionBeep(); break;
        }
    }

    public void DoQuickView() => QuickView.instance.Show(activeMission);

    public void CloseWindow()
    {
        Leave();
        window.Close(() => IsActive = false);
    }

    public void CloseAtOnce()
    {
        if (!IsActive)
            return;
        Leave();
        IsActive = false;
    }

    /// <summary>An offer that has been read no longer calls from the menu.</summary>
    private void Leave()
    {
        isClosing = true;
        CancelCall(nameof(CloseWindow));
        activeMission.acceptanceDeferred |= activeMission.isOffered;
    }

    private void CloseAfterRemoval()
    {
        isClosing = true;
        MissionsWindow.instance.DisplayMissionList();
        CallLater(CloseWindow, SECONDS_AFTER_REMOVAL);
    }
}
