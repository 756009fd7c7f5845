namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>Shows what a party brought home: one find after the other, then its score, then the gold.</summary>
public sealed class RewardsBoard : Node
{
    public const float HEIGHT = 630;
    public const string EXPEDITION_GOLD_LOOTED = "Party recovered {0}gp!";
    public const string EXPEDITION_GOLD_FOUND = "Party found {0}gp!";
    public const string SEARCHING = "Searching ...";
    public const string NO_LOOT_RECOVERED = "No Loot Recovered";

    private const int SLOTS = 5;   // four finds and a mission's lost item
    private const float SECONDS_A_FIND = .13f;

    private readonly RewardSlot[] rewardItems =
        [.. Enumerable.Range(0, SLOTS).Select(index => new RewardSlot(index))];

    private readonly ThemedText textRewardsHeading = new()
    {
        Name = "RewardsHeading", Style = TextStyle.Heading, Align = Alignment.Centre, Outline = 4,
        Place = Place.Top(104, 30, 60), SmallestScale = .6f,
    };

    private readonly ThemedText textNoLootRecovered = new()
    {
        Name = "NoLoot", Style = TextStyle.Aside with { Size = 52 }, Colour = Tone.TextSoft, Align = Alignment.Centre,
        Place = Place.Top(96, 428, 60),
    };

    /// <summary>In place of the finds when there are none: the gold, or the empty bag.</summary>
    private readonly Picture standIn = new() { Place = Place.Anchored(Anchor.Top, 0, 152, 264, 264) };

    private readonly Toast objectGoldCelebrator = new()
    {
        Name = "GoldFound", Icon = new IconSprite("swap-bag", Dye.Gold), Place = Place.Anchored(Anchor.Bottom, 0, 0),
    };

    private readonly Particles coins = new()
    {
        Sprites = [GameCoin.Face], ParticleSize = 72, Speed = 1150, Spread = 55, Gravity = 2400, Seconds = .95f,
        Scatter = .6f, Place = Place.Anchored(Anchor.Bottom, 0, 0, 500, 112),
    };

    private ExpeditionResult? result;

    public RewardsBoard()
    {
        Add(new Board { Place = Place.Fill(0, 0, 0, 52) });
        Add(Shelf([.. rewardItems.Select(slot => slot.Backdrop)]));
        Array.ForEach(
            [standIn, textRewardsHeading, Shelf(rewardItems), textNoLootRecovered, coins, objectGoldCelebrator],
            (Node part) => Add(part));
    }

    public void Unpack(ExpeditionResult shown)
    {
        result = shown;
        objectGoldCelebrator.IsActive = false;
        textNoLootRecovered.IsActive = shown is { Loot: [], Gold: 0 };
        textNoLootRecovered.Text = shown.IsVictory ? "Nothing here worth carrying." : "The bags stayed behind.";
        (textRewardsHeading.Text, textRewardsHeading.Colour) =
            shown.IsVictory ? (SEARCHING, Tone.TextSoft) : (NO_LOOT_RECOVERED, Tone.Text);
        standIn.IsActive = shown.Loot.Count == 0;
        standIn.Sprite = Sprites.Parse(shown.Gold > 0 ? "coins Gold" : "mark-knapsack #5C463A");
        foreach (var slot in rewardItems)
            slot.Await(shown.Loot.Count);
        if (shown.IsVictory)
            StartRoutine(TurnOut(shown));
    }

    /// <summary>The gold is in the purse already; this only says so.</summary>
    public void ShowGold()
    {
        if (result is not { Gold: > 0 and var gold })
            return;
        objectGoldCelebrator.Text =
            string.Format(Chance.Range(0, 100) < 50 ? EXPEDITION_GOLD_LOOTED : EXPEDITION_GOLD_FOUND, $"{gold:N0}");
        objectGoldCelebrator.IsActive = true;
        objectGoldCelebrator.Pop(1.4f, .3f);
        coins.Burst(Math.Min(gold, 4 + 2 * (int)Math.Log2(gold)));
        SoundManager.instance.DoGoldComingIn();
    }

    // Hiding ends the routine that shows the finds one by one. A player who comes back sees them all at once.
    protected override void HandleDisabled()
    {
        if (result is not { IsVictory: true })
            return;
        foreach (var (slot, find) in rewardItems.Zip(result.Loot))
            slot.Show(find);
        ShowVerdict(result);
    }

    private static Row Shelf(Node[] places) =>
        new() { Place = Place.Top(RewardSlot.HEIGHT, 146, 36), Justify = Alignment.Centre, Children = places };

    private IEnumerable<Wait> TurnOut(ExpeditionResult shown)
    {
        foreach (var (slot, find) in rewardItems.Zip(shown.Loot))
        {
            yield return Wait.Seconds(SECONDS_A_FIND);
            slot.Show(find);
            slot.Celebrate();
        }

        yield return Wait.Seconds(SECONDS_A_FIND);
        ShowVerdict(shown);
        textRewardsHeading.Pop();
    }

    private void ShowVerdict(ExpeditionResult shown)
    {
        var score = shown.Expedition.combatEvaluation;
        var band = QualitySystem.GetQualityForPerformance(score);
        var verdict = shown.Session.mobCount > 0 ? band.expeditionPerformance : band.expeditionNonCombatPerformance;
        (textRewardsHeading.Text, textRewardsHeading.Colour) = ($"{verdict} ({score})", band.Color);
    }
}
