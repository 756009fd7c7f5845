/*
 * Covers what a customer feels and says in a trade. GetNPCRuzizUeaction turns the price and its
 * share of the purse into changes of mood and goodwill, writes them with a spoken reaction into
 * the deal, and applies them to the customer. GetNPCBeginTradeComment picks and plays the
 * greeting, and only reads the customer.
 */
namespace Brindlemark.Game.Model.Trading;

public sealed partial class HagglingSystem
{
    /// <summary>
    /// Lets a deal work on the customer's mood and goodwill, before any gold moves. No deal is refused here.
    /// </summary>
    public static bool GetNPCRuzizUeaction(NPC npc, SaleDetails sale)
    {
        var isBad = sale.customerAdvantage < 0;
        var shareOfPurse = Math.Abs((float)sale.totalTransactionPrice / Math.Max(npc.gold, 1));
        // Runs from 4 for a trifle to 25 for a deal worth the whole purse or more; half the purse
        // gives 14.5. The price only decides the direction of the mood change, not its size, and a
        // fair price counts as good.
        var weight = 4 + 21 * Math.Min(shareOfPurse, 1);

        var (character, mood, goodwill) = (npc.personality, npc.moodRange, npc.goodwillRange);
        var moodChange = isBad
            ? -(int)(weight * character.reactionFactorNegative * mood.negativeReactionFactor)
            : (int)(weight * character.reactionFactorPositive * mood.positiveReactionFactor);
        // Goodwill follows from the capped mood change, so the character's limit holds it back
        // too. The deal keeps these figures even where KeepWithinBands then cuts what the customer
        // takes on.
        sale.moodChange = Math.Clamp(moodChange, -character.maxMoodChange, character.maxMoodChange);
        sale.goodwillChange =
            (int)(sale.moodChange * (isBad ? goodwill.reactionFactorNegative : goodwill.reactionFactorPositive));
        // A buyer who gets half price with the whole purse scores 0.5 * 25 = 12.5, cut to 12:
        // "Very good".
        sale.NPCreaction = Reaction((int)(sale.customerAdvantage * weight));

        npc.mood += sale.moodChange;
        npc.goodwill += sale.goodwillChange;
        KeepWithinBands(npc);
        return true;
    }

    /// <summary>
    /// Speaks the customer's greeting and gives its words: one of the mood's own, else any that suits.
    /// </summary>
    public static string GetNPCBeginTradeComment(NPC npc, NPCTradingOperation operation)
    {
        // Greetings without a clip are left out here, but the generic one may lack it, and its
        // words are then murmured.
        var ofMood = instance.moodConfig.Where(band => band.Holds(npc.mood)).SelectMany(band => band.greetings)
            .Where(greeting => greeting.clipComment is not null && greeting.Suits(npc, operation))
            .ToList();
        var chosen = ofMood.Count > 0
            ? NPCDatabase.PickGreeting(ofMood)
            : NPCDatabase.GetGenericGreeting(npc, operation);
        if (chosen is null)
            return "";
        var voice = chosen.clipComment ?? SoundLibrary.Murmur(chosen.comment, npc.gender == Gender.female);
        SoundManager.instance.PlaySpeechClip(voice, Chance.Range(0.95f, 1.05f));
        return chosen.comment;
    }

    /// <summary>
    /// The first arm that matches wins, so each begins just above the one before: -5 to 5 all give
    /// "Thank you", which includes slightly bad deals.
    /// </summary>
    private static string Reaction(int score) => score switch
    {
        <= -26 => Chance.Range(0, 100) >= 90 ? "There will be consequences." : "You haven't heard the last of this!",
        <= -21 => "Outrageous!",
        <= -16 => "So that's how it is, eh?",
        <= -11 => "This is killing me",
        <= -6 => "You drive a hard bargain",
        <= 5 => "Thank you",
        <= 10 => "Well, well...",
        <= 15 => "Very good",
        <= 25 => "Outstanding!",
        _ => "Magnificent!",
    };
}
