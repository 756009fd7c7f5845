namespace Brindlemark.Game.Ui.Missions;

/// <summary>The board of missions, and the clock that pins new ones to it whether it is shown or not.</summary>
public sealed partial class MissionsWindow : InitializeableComponent
{
    private const int LEVELS_OF_A_BUSY_SHOP = 300;

    public static MissionsWindow instance = null!;

    public int InitialMaximumConcurrentMissions = 4;
    public int MissionLimitRequiredReputation = 100;
    public float ReputationIncreaseFactor = 2;
    public int missionsToGeneratePerCheck = 1;
    public float minimumMissionCheckTime = 60;           // seconds, like the two below
    public float missionRecheckOnFailedToGenerate = 30;
    public float missionCheckingTime = 300;
    public bool isDebugging;
    public List<MissionStatus> showAlertStatuses = [MissionStatus.Complete];

    public int maxMissionCount => Cap.Missions;

    private static List<ActiveMission> Missions => PlayerData.instance.activeMissions;

    private MissionCap Cap => MissionCap.For(
        PlayerData.instance?.generalReputation ?? 0, InitialMaximumConcurrentMissions, MissionLimitRequiredReputation,
        ReputationIncreaseFactor);

    public static void ShowMessages() => GameManager.instance.SetGameState(GameState.Missions);

    public static bool isActiveMissionItemTemplate(string templateUID) =>
        PlayerData.instance.activeMissionItemTemplateUIDs.Contains(templateUID);

    public override void Init()
    {
        instance = this;
        BuildTree();
        MissionEvents.Listen();
        MissionBoard.RemoveUndefined();
        CalculateMissionCheckingSpeed();
        ScheduleCheck(missionCheckingTime);
    }

    public void CalculateMissionCheckingSpeed()
    {
        var levels = PlayerData.instance is { } game ? game.crafterLevels + game.heroLevels : 0;
        missionCheckingTime =
            isDebugging ? 5 : Math.Max(levels >= LEVELS_OF_A_BUSY_SHOP ? 30 : 60, minimumMissionCheckTime);
    }

    public void CheckForNewMissions()
    {
        CalculateMissionCheckingSpeed();
        ScheduleCheck(missionCheckingTime);
        if (!MissionBoard.IsOpen || Missions.Count >= maxMissionCount)
            return;

        var countBefore = Missions.Count;
        for (var i = 0; i < missionsToGeneratePerCheck; i++)
            MissionDatabase.instance.GenerateMission();
        if (Missions.Count == countBefore)
        {
            ScheduleCheck(missionRecheckOnFailedToGenerate);
            return;
        }
        GameManager.instance.CheckMissionOverlay();
        if (IsShown)
            DisplayMissionList();
    }

    public void DisplayMissionList()
    {
        MissionBoard.Tidy();
        var (accepted, offered) = (Missions.FindAll(one => !one.isOffered), Missions.FindAll(one => one.isOffered));
        acceptedHeading.Text = $"Accepted, {accepted.Count} of {maxMissionCount}";
        acceptedHeading.IsActive = accepted.Count > 0;
        availableHeading.IsActive = offered.Count > 0;
        acceptedRows.Show(accepted, FillRow);
        offeredRows.Show(offered, FillRow);

        noMissions.IsActive = Missions.Count == 0;
        noMissionsNote.Show(RoomLook.Missions.Picture, "Nothing but the nail", WhyEmpty(PlayerData.instance));
        textMissionLimit.Text = $"The board has room for <b>{maxMissionCount}</b> errands. Your reputation is "
            + $"<b>{PlayerData.instance.generalReputation:N0}</b>; at <b>{Cap.NextAt:N0}</b> the board takes one more.";
    }

    public static void CloseWindow() => GameManager.instance.PopGameStateFromStack();

    protected override void HandleEnabled() => DisplayMissionList();

    protected override void HandleDisabled()
    {
        MissionDetailsView.instance.CloseAtOnce();
        scrollView.ScrollToTop();
    }

    private static string WhyEmpty(PlayerData game) =>
        game.heroCount == 0 ? "Nobody leaves errands for a shop without a hero. Hire one, and the paper will follow."
        : game.crafterCount == 0 ? "Nobody leaves errands for a shop without a crafter."
        : !game.hasHeroStanding ? "Word has got round that none of your heroes can stand. Get one back on their feet."
        : "Somebody comes by with an errand every minute or so. They are probably looking for a pin.";

    private void ScheduleCheck(float seconds)
    {
        CancelCall(nameof(CheckForNewMissions));
        CallLater(CheckForNewMissions, seconds);
    }

    private void FillRow(MissionListItem row, ActiveMission mission) =>
        row.Setup(mission, Missions.IndexOf(mission), showAlertStatuses.Contains(mission.missionStatus));
}
