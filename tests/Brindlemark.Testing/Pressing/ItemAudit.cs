namespace Brindlemark.Testing;

/// <summary>
/// Counts all the player's things after every frame, and fails the visit when one comes or goes without a reason, or
/// when a loaded game holds other things than it was saved with.
/// </summary>
public sealed class ItemAudit
{
    private const string GOLD = "gold";

    private readonly TestGame game;
    private readonly List<(ItemInstance Item, int Count)> announced = [];
    private readonly Dictionary<string, List<ItemCounts>> saves = [];
    private Holdings latest;
    private Stage? run;

    public ItemAudit(TestGame game)
    {
        (this.game, latest) = (game, new(game));
        Listen();
        NoteSave();
        game.OnFrame += Check;
    }

    private static PlayerData Player => PlayerData.instance;

    /// <summary>Remembers what the live game holds, which must be the same once it is loaded again.</summary>
    public void NoteSave()
    {
        saves.TryAdd(Player.uid, []);
        saves[Player.uid].Add(Wealth());
    }

    /// <summary>Remembers what the live game holds, which may come back from the cloud at any time.</summary>
    public void NoteCloudCopy() => saves[Player.uid].Insert(0, Wealth());

    public void Check()
    {
        Listen();
        var (before, now) = (latest, latest = new(game));
        if (Player.gold < 0)
            throw new VisitException($"The purse holds {Player.gold}.");
        if (now.Game != before.Game)
            CheckLoaded(Wealth());
        else
            Refuse("Without a reason", new ChangeReasons(before, now).Unexplained(announced));
        announced.Clear();
        if (!now.Piles.SequenceEqual(before.Piles))
            CheckPiles(now.Piles);
    }

    private static ItemCounts Wealth()
    {
        var wealth = ItemCounts.Of(ItemCounts.PilesOf(Player));
        wealth.Enter(GOLD, Player.gold);
        return wealth;
    }

    private static void CheckPiles(List<(ItemInstance Item, int Count)> piles)
    {
        HashSet<(string, string)> singles = [];
        foreach (var (item, count) in piles)
        {
            if (count < 0 || item.isEmpty)
                throw new VisitException($"A pile holds {count} of '{item.itemName}'.");
            if (!item.isGeneric && !singles.Add((item.templateUID, item.uniqueItemInstanceId)))
                throw new VisitException($"'{item.itemName}' ({item.uniqueItemInstanceId}) is in two places.");
        }
    }

    private static void Refuse(string how, IEnumerable<(string Kind, long Change)> changes)
    {
        if (changes.Select(entry => $"{entry.Change:+0;-0} {ItemCounts.NameOf(entry.Kind)}").ToList() is [_, ..] list)
            throw new VisitException($"{how}: {string.Join(", ", list)}.");
    }

    private void CheckLoaded(ItemCounts held)
    {
        if (!saves.TryGetValue(Player.uid, out var known))
            NoteSave();
        else if (!Player.isCloudSave || !known.Exists(IsFromCloud))
            Refuse("Since it was saved", held.Since(known[^1]));

        // The cloud may hold any of the earlier saves, and a game that comes from there may have got the daily bonus.
        bool IsFromCloud(ItemCounts saved) =>
            held.Since(saved).All(change => change == (GOLD, LoyaltyBonus.PaidInThisRunTo(Player.uid)));
    }

    /// <summary>A start of the program clears all events, so the listeners are added again.</summary>
    private void Listen()
    {
        if (run == game.Stage)
            return;
        run = game.Stage;
        Persistence.OnBeforeSave += NoteSave;
        GameEventManager.OnItemAdddedToInventory += (item, count) => announced.Add((item, count));
    }
}
