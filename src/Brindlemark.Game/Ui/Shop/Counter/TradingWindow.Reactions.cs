using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Shop;

public sealed partial class TradingWindow
{
    public const string REACTION_LABEL_EXPERIENCE = "XP";
    public const string REACTION_LABEL_MOOD = "Mood";
    public const string REACTION_LABEL_GOODWILL = "Goodwill";

    private const int MOST_THROWN_WARES = 12;

    private static readonly Sprite Heart = Sprites.Parse("hearts #E8604C")!;

    /// <summary>The last deal in words; it lies on the counter while the customer leaves.</summary>
    private string receipt = "";

    private static string Goods(SaleDetails deal) => ItemDatabase.GetTemplateByName(deal.templateName) is { } ware
        ? $"{deal.quantityOfItems:N0} {(deal.quantityOfItems > 1 ? ware.itemNamePlural : ware.itemName)}"
        : $"{deal.quantityOfItems:N0}";

    private static string Verdict(SaleDetails deal) => deal.playerGain switch
    {
        > 0 => $"<color=green>Well haggled: {deal.playerGain:N0} gp better than fair.</color>",
        < 0 => $"<color=cyan>A kindness of {-deal.playerGain:N0} gp. It will be remembered.</color>",
        _ => "A fair price. It will be remembered.",
    };

    private static string Change(string label, int change) =>
        change == 0 ? "" : $" <color={(change > 0 ? "green" : "red")}>{label} {change:+0;-0}</color>";

    private static void Toast(int icon, string text) =>
        FloatingIconText.ShowFloatingIconText(icon, text, forceSingleLine: true, hideIfStateChanged: true);

    private void ShowNPCDetails(bool playGreeting)
    {
        if (playGreeting)
            customerPanel.Greet(npc, HagglingSystem.GetNPCBeginTradeComment(npc, visit.tradingOperation));
        relationship.SetImmediate(npc.goodwill);
        moodFace.SetImmediate(npc.mood);
    }

    /// <summary>Puts the offer to the customer; what the player gets is thrown up from the counter and named.</summary>
    private void CloseDeal(SaleDetails sale, Sprite gains, int count, string inWords)
    {
        var outcome = visit.Close(sale);
        if (outcome.Refusal is { } refusal)
        {
            DisplayErrorMessage.RequestShowError?.Invoke(refusal.Text, refusal.Seconds, playSound: false);
            SoundManager.instance.PlaySoundEffect(SoundLibrary.Find("dealRefused"));
            ShowNPCDetails(playGreeting: false);
        }
        else
        {
            SoundManager.instance.DoGoldComingIn();
            Throw(gains, Math.Min(count, MOST_THROWN_WARES));
            sumText.Show(BelowShower(150), inWords, Tone.BrassLight);
            CelebrateHaggling(sale);
            ShowDealReaction(sale, outcome);
        }
        KeepSelection();
    }

    private void ShowDealReaction(SaleDetails deal, DealOutcome outcome)
    {
        customerPanel.React(deal, outcome.HasGainedLevel);
        (moodFace.currentValue, relationship.currentValue) = (npc.mood, npc.goodwill);
        receipt = $"<b><color=white>{(deal.IsCustomerBuying ? "Sold" : "Bought")} {Goods(deal)} for </color>"
            + $"<color=yellow>{deal.totalTransactionPrice:N0}\u00A0gp</color></b>\n{Verdict(deal)}";
        var experience = $"<color=#BBBBBB>{REACTION_LABEL_EXPERIENCE} +{outcome.ExperienceGained}</color>";
        var feelings = Change(REACTION_LABEL_MOOD, outcome.MoodChange)
            + Change(REACTION_LABEL_GOODWILL, outcome.GoodwillChange);
        if (deal.experience > 0)
            Toast(FloatingIconText.XP_SPRITE, experience);
        if (feelings != "")
            Toast(FloatingIconText.MOOD_SPRITE, feelings);
        if (outcome.HasGainedLevel)
        {
            SoundManager.instance.DoNPCLevelUp();
            CallLater(NPCGainedLevel, 0.1f);
        }
        if (visit.npcTerminatingTrading)
            CallLater(NPCQuitsTradingSession, TRADING_QUIT_DELAY);
    }

    /// <summary>Coins for a price won and hearts for one given, the more the further from fair it is.</summary>
    private void CelebrateHaggling(SaleDetails deal)
    {
        if (deal.playerGain == 0)
            return;
        var isWon = deal.playerGain > 0;
        SoundManager.instance.PlaySoundEffect(SoundLibrary.Find(isWon ? "dealGood" : "recoveredItem"));
        Throw(isWon ? GameCoin.Face : Heart, 3 + (int)Math.Abs(deal.customerAdvantage * 60));
        hagglingText.Show(
            BelowShower(255), isWon ? $"{deal.playerGain:N0} gp won by haggling!" : "Generous!",
            isWon ? Tone.Gain : Tone.Text);
    }

    private Vector2 BelowShower(float distance) => shower.WorldCentre + new Vector2(0, distance);

    private void Throw(Sprite sprite, int count)
    {
        shower.Sprites = [sprite];
        shower.Burst(count);
    }

    private void NPCGainedLevel() => Toast(FloatingIconText.LEVELUP_SPRITE, $"{npc.knownName} Level {npc.level}!");

    /// <summary>Waits for a lesson to end, asking every second.</summary>
    private void NPCQuitsTradingSession()
    {
        if (TutorialManager.tutorialIsInProgress || GameManager.instance.gameState != GameState.NPCTrading)
            CallLater(NPCQuitsTradingSession, 1);
        else if (QuickView.isShowing)
            QuickView.instance.popStackIfStateIs = GameState.NPCTrading;
        else
        {
            GameManager.instance.PopGameStateFromStack();
            LatePresses.instance.Take();
        }
    }
}
