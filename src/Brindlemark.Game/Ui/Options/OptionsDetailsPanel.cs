using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Options;

/// <summary>Live figures: what is left of the two video boosts, and the chances of the next customer.</summary>
public sealed class OptionsDetailsPanel : Column
{
    private readonly StatLine textBoostGoldValue = Line("two-coins Gold", true);
    private readonly StatLine textBoostXP = Line("round-star Sapphire", false);
    private readonly StatLine textNPCDetails = Line("wooden-door Timber", true);
    private readonly StatLine textNPCArrivals = Line("hourglass Gold", false);

    public OptionsDetailsPanel()
    {
        (Name, Gap) = ("Statistics", 6);
        Children =
        [
            new Heading { Text = "Boosts", Height = 104 }, textBoostGoldValue, textBoostXP,
            new Heading { Text = "Customers", Height = 128 }, textNPCDetails, textNPCArrivals,
        ];
    }

    public void DisplayStats()
    {
        UpdateStats();
        CallRepeating(UpdateStats, 1, 1);
    }

    public void UpdateStats()
    {
        var queue = NPCPanelManager.instance;
        var missed = queue.deferredNPCCount;
        var wait = queue.timeToNextCheck < 1
            ? "NOW!"
            : BrindlemarkUtils.SecondsToTimeString((int)queue.timeToNextCheck);
        Write(textBoostGoldValue, "Crafting Value Boost:", TimeLeftOf(GlobalBoost.GOLD_BOOST_UID));
        Write(textBoostXP, "Quest XP Boost:", TimeLeftOf(GlobalBoost.XP_BOOST_UID));
        Write(textNPCDetails, "Missed NPC Chances:", $"{missed}");
        Write(textNPCArrivals, "Next NPC Arrival Check:",
            $"{wait}   {queue.baseArrivalChancePercentage:0.#}% Chance ({100f * missed / (missed + 1):0.#}% Adj.)");
    }

    protected override void HandleEnabled() => DisplayStats();

    protected override void HandleDisabled() => CancelCall(nameof(UpdateStats));

    private static string TimeLeftOf(string boostUID) =>
        PlayerData.instance.BoostSecondsRemaining(boostUID) is > 0 and var seconds
            ? BrindlemarkUtils.SecondsToTimeString(seconds)
            : "Not Active";

    private static void Write(StatLine line, string caption, string value) =>
        (line.Left, line.Right) = (caption, $"<color=white><b>{value}</b></color>");

    private static StatLine Line(string icon, bool isStriped) =>
        new() { Icon = Sprites.Parse(icon), IsStriped = isStriped };
}
