/*
 * Carries one customer through a stay in the queue. The manager enters the place in activeEntries
 * and calls Receive, which starts the slide in; from then on StepQueue calls Step on each game
 * tick, and Step slides, announces, fidgets and finally departs. A press, or the end of the slide
 * out, leads to RemoveItem, which frees the place and tells the others to close up. Places are
 * used again, so Receive and RemoveItem between them reset what the last customer left.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>A place in the queue: its customer slides in, waits, grows restless and slides out again.</summary>
public sealed class NPCPanelItem : Pressable
{
    public const float SECONDS_TO_DEPART = 30;
    public const float SECONDS_BEFORE_SHAKING = 15;

    /// <summary>From one place to the next, in canvas units.</summary>
    private const float STEP = 280;
    /// <summary>
    /// 1680 units, well past the fifth place at 4 * 280 = 1120.
    /// </summary>
    private const float ENTRANCE = 6 * STEP;
    private const float SECONDS_TO_SLIDE_OUT = 0.4f;
    private const float LEAST_WAIT_TO_BE_ANNOUNCED = 5;
    private const int SHAKE_STEPS_A_SECOND = 8;

    /// <summary>Two steps to the side, since a smooth shake would have the waiting shop painted all the time.</summary>
    private static readonly float[] Shake = [6, -6];

    private static readonly SKColor[] Backgrounds =
        [.. new[] { "D9A15A", "7FA99B", "C9785A", "8C9CC0", "B7A85C" }.Select(Tone.Hex)];
    public static Action<NPCPanelItem>? OnPanelItemRemoved;

    /// <summary>
    /// Shared by all places, so that customers arriving one after the other get different colours.
    /// </summary>
    private static int lastColorIndex = -1;

    public float secondsBeforeDeparting;

    private readonly NPCPanelManager manager;
    private readonly Person person = new();
    private float startX;
    private float targetX;
    private float slidingTime;
    private float secondsActive;
    private bool hasArrived;

    public NPCPanelItem(NPCPanelManager manager)
    {
        this.manager = manager;
        (Place, OnClick) = (Place.At(30, 70, STEP - 20, 326), OnNPCPanelItemMouseDown);
        Add(person);
        OnPanelItemRemoved += PanelItemRemovedHandled;
    }

    public NPC? assignedNPC { get; private set; }

    public bool isDeparting { get; private set; }

    public bool isShaking => person.IsTweening(Tweens.MOVE);

    /// <summary>The position in the queue; -1 for a free place.</summary>
    public int index => manager.FindIndex(this);

    /// <summary>
    /// The place must be in the manager's activeEntries already; otherwise index is -1 and the
    /// target falls left of the queue.
    /// </summary>
    public void Receive(NPC npc)
    {
        assignedNPC = npc;
        lastColorIndex = (lastColorIndex + 1) % Backgrounds.Length;
        (person.Portrait, person.Ground) = (npc.npcPortrait, Backgrounds[lastColorIndex]);
        person.Expression = npc.moodRange.expression;
        (secondsBeforeDeparting, secondsActive, hasArrived) = (SECONDS_TO_DEPART, 0, false);
        (Shift, IsActive) = (new(ENTRANCE, 0), true);
        CalculateTargetPosition();
    }

    /// <summary>Heads for the position that is its own now.</summary>
    public void CalculateTargetPosition() => SlideTo(index * STEP);

    public void OnNPCPanelItemMouseDown()
    {
        if (isDeparting || assignedNPC is not { } npc)
            return;
        // The customer is held in npc by now, because this call clears assignedNPC.
        RemoveItem();
        TradingWindow.DisplayTradingForNPC?.Invoke(npc);
    }

    public void RemoveItem()
    {
        // Must come before isDeparting is cleared, or the count raised by Depart would never be
        // taken back.
        if (isDeparting)
            NPCPanelManager.slidingOutCount--;
        (IsActive, isDeparting, assignedNPC) = (false, false, null);
        CancelCalls();
        // Comes before the event, so the others read their new index. When place 1 leaves, place 2
        // becomes 1 and slides from 560 to 280.
        manager.AdviseRemoved(this);
        OnPanelItemRemoved?.Invoke(this);
    }

    /// <summary>One frame of waiting; it passes behind other screens too.</summary>
    public void Step()
    {
        // A lesson on screen halts the customer's patience, while secondsActive runs on.
        if (!TutorialUI.isShowingUI)
            secondsBeforeDeparting -= Clock.FrameTime;
        secondsActive += Clock.FrameTime;
        // Exact comparison works here, since Slide assigns targetX itself once its time is up.
        if (Shift.X != targetX)
            Slide();
        else if (isDeparting)
            RemoveItem();
        else
            NoteArrival();

        if (isDeparting || assignedNPC is null)
            return;
        if (secondsBeforeDeparting < 0)
            Depart();
        else if (secondsBeforeDeparting < SECONDS_BEFORE_SHAKING && IsShown && !isShaking)
            Fidget();
    }

    private void PanelItemRemovedHandled(NPCPanelItem removed)
    {
        if (index >= 0 && !isDeparting)
            CalculateTargetPosition();
    }

    private void SlideTo(float x) => (startX, targetX, slidingTime) = (Shift.X, x, 0);

    private void Slide()
    {
        slidingTime += Clock.FrameTime;
        var share = slidingTime / (isDeparting ? SECONDS_TO_SLIDE_OUT : manager.timeToSlideIn);
        var ease = isDeparting ? Ease.In : Ease.Out;
        Shift = new(share >= 1 ? targetX : Maths.Lerp(startX, targetX, ease.At(share)), 0);
    }

    private void NoteArrival()
    {
        // Tried again each frame until all conditions hold: over a second in the queue, more than
        // five seconds of patience left, and the main menu on screen.
        if (hasArrived || secondsActive <= 1 || secondsBeforeDeparting <= LEAST_WAIT_TO_BE_ANNOUNCED
            || GameManager.instance.gameState != GameState.MainMenu)
            return;
        hasArrived = true;
        CallLater(DelayedCustomerHasArrived, 1);
    }

    private void DelayedCustomerHasArrived() => NPCPanelManager.NPCCustomerHasArrived?.Invoke();

    /// <summary>A short shake at the start of every second, and a tired face.</summary>
    private void Fidget()
    {
        person.Expression = "tired";
        // Steps 0 and 1 of eight give 6 and -6, the rest fall outside the array and give 0, so the
        // shake fills a quarter of the second.
        person.Tween(Tweens.MOVE, 1, Ease.Linear, share =>
            person.Shift = new(Shake.ElementAtOrDefault((int)(share * SHAKE_STEPS_A_SECOND)), 0));
    }

    private void Depart()
    {
        // The place stays in activeEntries until it has slid out, so those behind it do not move
        // up yet; slidingOutCount leaves it out of activeEntryCount meanwhile.
        isDeparting = true;
        NPCPanelManager.slidingOutCount++;
        SlideTo(-STEP - 60);
    }
}
