namespace Brindlemark.Game.Services;

/// <summary>Something to be proud of. The game services hold the truth; this only knows what was reported.</summary>
[ContentFolder("honours/achievements")]
public class Achievement : Asset
{
    public const float COMPLETE = 100;

    public string guid = "";
    public string achievementName = "";
    public Sprite? spriteAchievement;
    public string description = "";
    public AchievementEvent triggeringEvent;

    /// <summary>The uid that the event must concern; empty for an event that concerns none.</summary>
    public string triggerEventUID = "";
    public List<PlatformSocialAchievementID> platformSocialAchievementIDs = [];
    public bool isDebugging;

    /// <summary>The percent last known to be with the game services.</summary>
    public double currentAchievementValue { get; set; }

    public string currentGameUID { get; private set; } = "";

    /// <summary>A report awaits its answer.</summary>
    public bool isInFlight { get; private set; }

    /// <summary>Null when it has no id on this kind of device, and so is never reported.</summary>
    public string? PlatformID =>
        platformSocialAchievementIDs.Find(record => record.platform == Device.Current.Kind)?.achievementID;

    public bool HasAlreadyAchieved() => currentAchievementValue == COMPLETE;

    /// <summary>Forgets what was reported, and reports it again if the live game meets it.</summary>
    public virtual void Init()
    {
        if (PlayerData.instance is not { } game)
            return;
        (currentAchievementValue, isInFlight, currentGameUID) = (0, false, game.uid);
        CheckRecordSpecificAchievementDetails();
    }

    /// <summary>Reports the achievement if the live game meets it.</summary>
    public virtual void CheckRecordSpecificAchievementDetails() { }

    /// <summary>Follows a report that was accepted.</summary>
    public virtual void AnnounceAchieved() { }

    public virtual double AssessPercentCompleted() => COMPLETE;

    /// <summary>False, without a check, for an event that it does not listen to.</summary>
    public bool CheckAchievementOnTrigger(AchievementEvent trigger, string focusUID)
    {
        if (trigger != triggeringEvent || focusUID != triggerEventUID)
            return false;
        CheckRecordSpecificAchievementDetails();
        return true;
    }

    public void RecordOnPlatform()
    {
        if (PlatformID is not { } id || GameServices.Current is not { } services)
            return;
        var percent = AssessPercentCompleted();
        if (percent <= currentAchievementValue)
        {
            Diagnose("was reported already");
            return;
        }
        isInFlight = true;
        services.ReportProgress(id, percent, isAccepted =>
        {
            if (isAccepted && PlayerData.instance is not null)
            {
                AnnounceAchieved();
                currentAchievementValue = percent;
            }
            Diagnose(isAccepted ? "was accepted" : "was not accepted");
            isInFlight = false;
        });
    }

    private void Diagnose(string news)
    {
        if (isDebugging)
            Log.Info($"Achievement(RecordOnPlatform): '{achievementName}' {news}");
    }
}
