namespace Brindlemark.Game.Ui.Shop;

public sealed partial class TradingWindow
{
    public const string REACTION_LABEL_EXPERIENCE = "XP";
    public const string REACTION_LABEL_MOOD = "Mood";
    public const string REACTION_LABEL_GOODWILL = "Goodwill";

    private static string Change(string label, int change) =>
        change == 0 ? "" : $" <color={(change > 0 ? "green" : "red")}>{label} {change:+0;-0}</color>";

    private static void Toast(int icon, string text) =>
        FloatingIconText.ShowFloatingIconText(icon, text, forceSingleLine: true, hideIfStateChanged: true);

    private void ShowRefusal(string reason, float seconds)
    {
        DisplayErrorMessage.RequestShowError?.Invoke(reason, seconds, playSound: false);
        SoundManager.instance.PlaySoundEffect(SoundLibrary.Find("dealRefused"));
    }

    private void ShowDealReaction(SaleDetails deal, DealOutcome outcome, Sprite? ware)
    {
        customerPanel.React(deal, outcome.HasGainedLevel);
        (moodFace.currentValue, relationship.currentValue) = (npc.mood, npc.goodwill);
        CelebrateDeal(deal, ware);

        var experience = $"<color=#BBBBBB>{REACTION_LABEL_EXPERIENCE} +{outcome.ExperienceGained}</color>";
        var feelings = Change(REACTION_LABEL_MOOD, deal.moodChange)
            + Change(REACTION_LABEL_GOODWILL, npc.goodwill - visit.StartingGoodwill);
        if (deal.experience > 0)
            Toast(FloatingIconText.XP_SPRITE, experience);
        if (deal.moodChange != 0 || deal.goodwillChange != 0)
            Toast(FloatingIconText.MOOD_SPRITE, feelings);
        if (outcome.HasGainedLevel)
        {
            SoundManager.instance.DoNPCLevelUp();
            CallLater(NPCGainedLevel, 0.1f);
        }
        if (visit.IsEnding)
            CallLater(NPCQuitsTradingSession, TRADING_QUIT_DELAY);
    }

    /// <summary>
    /// The sum rises from the counter in a shower of what was won, with more coins for harder haggling.
    /// </summary>
    private void CelebrateDeal(SaleDetails deal, Sprite? ware)
    {
        var isHaggledWell = deal.customerAdvantage < 0;
        var sum = $"{(visit.IsCustomerBuying ? "+" : "-")}{deal.totalTransactionPrice:N0} gp";
        SoundManager.instance.DoGoldComingIn();
        if (isHaggledWell)
            SoundManager.instance.PlaySoundEffect(SoundLibrary.Find("dealGood"));
        sumText.Show(coinShower.WorldCentre, sum, visit.IsCustomerBuying ? Tone.BrassLight : Tone.Text);
        if (!visit.IsCustomerBuying && ware is not null)
        {
            coinShower.Sprites = [ware];
            coinShower.Burst(Math.Min(deal.quantityOfItems, 12));
        }
        coinShower.Sprites = [GameCoin.Face];
        coinShower.Burst((visit.IsCustomerBuying ? 8 : 0) + Math.Max(0, (int)(-deal.customerAdvantage * 80)));
    }

    private void NPCGainedLevel() => Toast(FloatingIconText.LEVELUP_SPRITE, $"{npc.knownName} Level {npc.level}!");

    private void NPCQuitsTradingSession()
    {
        if (TutorialManager.tutorialInProgress || GameManager.instance.gameState != GameState.NPCTrading)
            return;
        if (QuickView.isShowing)
            QuickView.instance.popStackIfStateIs = GameState.NPCTrading;
        else
            GameManager.instance.PopGameStateFromStack();
    }
}
