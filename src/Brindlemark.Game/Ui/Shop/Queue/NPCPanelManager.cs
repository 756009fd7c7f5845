namespace Brindlemark.Game.Ui.Shop;

/// <summary>The queue under the awning: five places, and the countdown that brings customers into them.</summary>
public sealed partial class NPCPanelManager : InitializeableComponent
{
    private const int PLACES = 5;
    private const float SECONDS_BEFORE_OPENING = 3;

    public static NPCPanelManager instance = null!;
    public static bool isCheckingNPCs;
    public static int slidingOutCount;

    /// <summary>Pauses the arrivals, or starts them again with a whole interval to wait.</summary>
    public static Action<bool>? ToggleNPCs;

    /// <summary><see cref="TutorialManager"/> then looks for a lesson.</summary>
    public static Action? NPCCustomerHasArrived;

    public readonly List<NPCPanelItem> npcPanelItems = [];

    /// <summary>The occupied places and their customers, in the order of the queue.</summary>
    public readonly List<NPCPanelItem> activeEntries = [];
    public readonly List<NPC> activeNPCS = [];

    private readonly OpenSign openSign = new();

    public static List<string> activeNPCUIDs => instance?.activeNPCS.ConvertAll(npc => npc.UID) ?? [];

    public int activeEntryCount => activeEntries.Count - slidingOutCount;

    public float timeToSlideIn => activeEntryCount > 0 ? 1f / activeEntryCount : 1;

    public override void Init()
    {
        instance = this;
        Add(openSign);
        for (var i = 0; i < PLACES; i++)
        {
            var place = new NPCPanelItem(this) { Name = $"NPCItem #{i}", IsActive = false };
            npcPanelItems.Add(place);
            Add(place);
        }
        ToggleNPCs += TogglePause;
        GameManager.OnGameTick += StepQueue;
        CrafterData.OnCrafterLearnsSkill += (_, _) => CalculateModifiers();
        arrivals.CallLater(SetupNPCs, SECONDS_BEFORE_OPENING);
    }

    /// <summary>Empties the queue for another game.</summary>
    public void ResetPlayer()
    {
        timeToNextCheck = NPCTrading.arrivalCheckFrequency;
        StopCheckingForNPCS();
        deferredNPCCount = 0;
        while (activeEntries.Count > 0)
            activeEntries[^1].RemoveItem();
    }

    public void AssignNPCToPanel(NPC npc, NPCPanelItem place)
    {
        if (activeNPCS.Contains(npc))
            Log.Warning($"NPCPanelManager(AssignNPCToPanel): NPC '{npc.name}' is already assigned!");
        npc.PrepareToShow();
        activeEntries.Add(place);
        activeNPCS.Add(npc);
        place.Receive(npc);
    }

    public void AdviseRemoved(NPCPanelItem place)
    {
        var index = FindIndex(place);
        if (index < 0)
            return;
        activeNPCS[index].isActive = false;
        activeNPCS.RemoveAt(index);
        activeEntries.RemoveAt(index);
    }

    public int FindIndex(NPCPanelItem place) => activeEntries.IndexOf(place);

    /// <summary>Lets a customer into the queue, to the sound of the bell; false when every place is taken.</summary>
    public bool Admit(NPC npc)
    {
        if (npcPanelItems.Find(place => !activeEntries.Contains(place)) is not { } free)
            return false;
        AssignNPCToPanel(npc, free);
        npc.appearanceCount++;
        SoundManager.instance.PlaySoundEffect(rules.entrySound, Chance.Range(0.9f, 1.1f));
        return true;
    }

    private void StepQueue()
    {
        openSign.IsActive = activeEntries.Count == 0;
        for (var i = activeEntries.Count - 1; i >= 0; i--)
            activeEntries[i].Step();
    }
}
