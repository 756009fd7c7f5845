namespace Brindlemark.Game.Model.Skills;

/// <summary>A hero or a crafter, as one who holds perks.</summary>
public interface IPerkLearner
{
    /// <summary>False when the owner already holds as many of this perk as one may.</summary>
    bool AcquirePerk(Perk perk, string equipmentItemBestowingUID, bool suppressAnnouncement);

    bool HasPerk(string perkUID);

    string uniqueId { get; }

    void OnAppStarted();

    void OnAppPaused();

    string perkOwnerName { get; }

    int level { get; }

    bool isMobile { get; }

    bool isIdle { get; }

    /// <summary>Has the open pages show what holds now.</summary>
    void Refresh();

    /// <summary>Banks the idle seconds so far, then restarts or stops the idle clock.</summary>
    void CheckIdleStatus();

    /// <summary>Game-clock second at which the idle spell began; -1 while the idle clock is stopped.</summary>
    int lastIdleTimeCommenced { get; set; }

    int accumulatedIdleTime { get; set; }

    int InstancesOfPerk(string perkUID);

    Pronouns pronouns { get; }
}
