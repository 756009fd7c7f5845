/*
 * Decides when the next customer comes. SetupNPCs hooks CheckNPCTick to the game tick, which
 * counts timeToNextCheck down and starts CheckAddNewNPC when it runs out. That routine lets the
 * roster grow if enough time has passed, then calls CheckNPCArrivalInStore, which either admits a
 * customer or raises deferredNPCCount. The countdown stands still while checks are switched off or
 * the player is reading.
 */
namespace Brindlemark.Game.Ui.Shop;

public sealed partial class NPCPanelManager
{
    /// <summary>Checks since the last arrival; each one makes the next come sooner and likelier.</summary>
    public int deferredNPCCount;
    public float timeToNextCheck;

    // Not the node's own: the checks go on behind other screens.
    private readonly Scheduler arrivals = new();
    private double lastArrivalTime;
    private double lastNPCAddingCheckCompleted;
    private bool npcAddingInProgress;

    public float baseArrivalChancePercentage => rules.baseArrivalChancePercentage;

    public float derivedArrivalChance => ArrivalRules.ChanceAfter(deferredNPCCount);

    private static ArrivalRules rules => ArrivalRules.instance;

    private static bool IsCounting => isCheckingNPCs && !IsPlayerReading;

    private static bool IsPlayerReading =>
        GameManager.instance.isShowingAnnouncements || TutorialManager.tutorialIsInProgress;

    public static void NoteTimePassed(float seconds)
    {
        if (IsCounting)
            instance.timeToNextCheck -= seconds;
    }

    public void StartCheckingForNPCs()
    {
        CalculateModifiers();
        timeToNextCheck = NPCTrading.arrivalCheckFrequency;
        isCheckingNPCs = true;
    }

    public void StopCheckingForNPCS() => isCheckingNPCs = false;

    /// <summary>
    /// With a frequency of 60 and two deferrals the wait is 60 / 3 = 20, but never less than
    /// minFrequency.
    /// </summary>
    public void SetNextNPCCheck() =>
        timeToNextCheck = Math.Max(NPCTrading.arrivalCheckFrequency / (deferredNPCCount + 1), rules.minFrequency);

    public void CheckNPCArrivalInStore()
    {
        // Leaves the countdown as it is, so the check is due again as soon as counting resumes.
        if (IsPlayerReading || PlayerData.instance is not { } game)
            return;
        if (!rules.IsShopReady(game))
        {
            deferredNPCCount++;
            SetNextNPCCheck();
            return;
        }

        var roll = Chance.Range(0, 101);
        // Set before the outcome is known, so the wait follows from the deferrals up to now, even
        // if this check admits somebody.
        SetNextNPCCheck();
        CalculateModifiers();
        // A full queue ends the check without counting as a deferral.
        if (activeNPCS.Count >= PLACES)
            return;
        // From 0 for bare to 1 for full: 20 slots with 5 free give .75.
        var fullness = (float)(game.inventoryOwnedSlots - game.inventoryFreeSlotCount) / game.inventoryOwnedSlots;
        // Admit stands last because it changes the queue; a failure at any of the three conditions
        // counts as a deferral.
        if (rules.IsArrival(roll, fullness, deferredNPCCount, Clock.RealTime - lastArrivalTime)
            && NPCTrading.GetRandomNPCCustomer(isTrading: true, out _, activeNPCS) is { hasPortrait: true } npc
            && Admit(npc))
            (deferredNPCCount, lastArrivalTime) = (0, Clock.RealTime);
        else
            deferredNPCCount++;
    }

    private static void CalculateModifiers() =>
        NPCTrading.CalculateNPCArrivalValues(rules.baseFrequency, rules.minFrequency);

    private void SetupNPCs()
    {
        GameManager.OnGameTick += CheckNPCTick;
        StartCheckingForNPCs();
    }

    private void TogglePause(bool isOn)
    {
        if (isOn)
            StartCheckingForNPCs();
        else
            StopCheckingForNPCS();
    }

    private void CheckNPCTick()
    {
        NoteTimePassed(Clock.FrameTime);
        // The countdown stays at or below zero while the routine waits, so without the flag every
        // tick would start another.
        if (IsCounting && timeToNextCheck <= 0 && !npcAddingInProgress && PlayerData.instance is not null
            && rules.npcCheckingStates.Contains(GameManager.instance.gameState))
            arrivals.StartRoutine(CheckAddNewNPC());
    }

    private IEnumerable<Wait> CheckAddNewNPC()
    {
        npcAddingInProgress = true;
        try
        {
            if (Clock.RealTime - lastNPCAddingCheckCompleted > rules.NPCAddingCheckMinSeconds)
            {
                foreach (var wait in RosterGrowth.Grow(PlayerData.instance))
                    yield return wait;
                lastNPCAddingCheckCompleted = Clock.RealTime;
            }
            CheckNPCArrivalInStore();
        }
        finally
        {
            // Cleared even when the check throws; a flag left standing would block all later
            // checks.
            npcAddingInProgress = false;
        }
    }
}
