namespace Brindlemark.Game.Model.World;

/// <summary>The traps that a container may hold: some go off when it is opened, some when it is picked up.</summary>
[ContentFolder("world/trap-tables")]
public sealed class TrapConfiguration : Asset
{
    public string uid = "";
    public DisplaySprite defaultSprite = new();

    /// <summary>
    /// Each container has a figure from 0 to 100, and the first row whose threshold it reaches holds its trap, else the
    /// last. So let the thresholds fall: 70, 40, 0.
    /// </summary>
    public List<TrapChance> trapPayload = [];

    private List<int>? chances;
    private int lastChance;

    /// <summary>The next card of a shuffled deck of 0 to 100.</summary>
    public int trapChance
    {
        get
        {
            chances ??= [.. Enumerable.Range(0, 101).OrderBy(_ => Chance.Value)];
            lastChance = (lastChance + 1) % chances.Count;
            return chances[lastChance];
        }
    }

    public bool hasOpeningTrap => trapPayload.Exists(row => !row.trap.isContainerRemovalTrap);

    public DisplaySprite GetTrapSprite(ItemInstance container) => defaultSprite;

    /// <summary>
    /// Sets one trap off. With an index of -1 it is the opening trap that the container's
    /// <see cref="ItemInstance.constantItemPercentage"/> chooses.
    /// </summary>
    public void SpringTrap(
        CombatSession? combatSession, IGameEffectTarget? openingActor, ItemInstance container, int trapPayloadIndex)
    {
        var trap = trapPayloadIndex < 0
            ? Applicable(container, isRemoval: false).FirstOrDefault()
            : trapPayload[trapPayloadIndex].trap;
        if (trap is null)
            return;

        if (openingActor is null)
            trap.DetonateTrap(container);
        else if (combatSession is null)
            trap.DetonateTrap(openingActor, container);
        else
            trap.DetonateTrap(combatSession, openingActor, container);

        if (trap.isContainerRemovalTrap && hasOpeningTrap)
            return;
        container.trapConfiguration = null;
        if (trap.isContainerRemovalTrap)
            container.trapsRemovedByUID = openingActor?.uniqueId ?? "";
    }

    public void SpringTrapOnRemoval(CombatSession? combatSession, IGameEffectTarget? openingActor,
        ItemInstance container)
    {
        var removals = trapPayload.FindAll(row => row.trap.isContainerRemovalTrap);
        if (removals.Count == 0)
            return;

        var card = trapChance;
        var chosen = removals.Find(row => row.chanceCumulative <= card) ?? removals[^1];
        SpringTrap(combatSession, openingActor, container, trapPayload.IndexOf(chosen));
    }

    /// <summary>Names a trap without setting it off: a removal trap in a fight, else an opening trap.</summary>
    public Trap? GetTrapAppliedToContainer(CombatSession? session, ItemInstance container) =>
        Applicable(container, isRemoval: session is not null).LastOrDefault();

    private IEnumerable<Trap> Applicable(ItemInstance container, bool isRemoval) => trapPayload
        .Where(row => row.chanceCumulative <= container.constantItemPercentage || row == trapPayload[^1])
        .Select(row => row.trap).Where(trap => trap.isContainerRemovalTrap == isRemoval);
}
