/*
 * Shows the customer of the current deal and lets the player open details on the portrait, the
 * personality and the standing. Greet stores the customer and fills every part, so it must come
 * before React or any click, all of which read that stored customer. React then shows the outcome
 * of a deal: new words, face, sound and figures. The figures are read from the customer when
 * ShowFigures runs, so gold and experience must already be updated by the time React is called.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>The customer across the counter: face, words, name, purse, level, character and standing.</summary>
public sealed class CustomerPanel : Plank
{
    public float npcTimerUpdateSeconds = 1.5f;

    private readonly Person person = new() { Ground = Tone.Hex("7FA99B") };
    private readonly Bar experience = new() { Kind = BarKind.Experience, Place = Place.At(34, 446, 340, 48) };
    private readonly Speech speech = new() { Name = "CustomerSpeech", Tail = 98, Place = Place.At(446, 36, 880, 218) };
    private readonly ThemedText name = new()
    {
        Name = "CustomerName", Style = TextStyle.Heading, Grow = 1, SmallestScale = .65f,
    };
    private readonly Purse purse = new() { Name = "CustomerGold" };
    private readonly Stat personality = new() { Caption = "Personality" };
    private readonly Stat standing = new() { Caption = "Standing" };
    private NPC npc = null!;

    /// <summary>
    /// The right-hand side is 880 wide from 446 to 1326; the two stats share it as 430 + 20 + 430.
    /// </summary>
    public CustomerPanel() => Children =
    [
        Link("CustomerPortrait", person, Place.At(34, 36, 340, 388), OnNPCPortraitClick),
        experience,
        speech,
        new Row { Place = Place.At(446, 268, 880, 100), Gap = 30, Children = [name, purse] },
        Link("CustomerPersonality", personality, Place.At(446, 386, 430, 104), ShowNPCPersonalityQuickView),
        Link("CustomerStanding", standing, Place.At(896, 386, 430, 104), ShowNPCSocialStatusQuickView),
    ];

    public void OnNPCPortraitClick() => QuickView.instance.Show(npc);

    public void ShowNPCPersonalityQuickView() => QuickView.instance.Show(npc.personality);

    public void ShowNPCSocialStatusQuickView() => QuickView.instance.Show(npc.standing);

    /// <summary>
    /// Speech style and experience are set outright, because a React to the customer before may
    /// have left a larger style and a bar part of the way along.
    /// </summary>
    public void Greet(NPC customer, string greeting)
    {
        npc = customer;
        (person.Portrait, person.Expression) = (npc.npcPortrait, npc.moodRange.expression);
        (name.Text, speech.Text, speech.Label.Style) = (npc.displayName, greeting, TextStyle.Body with { Size = 48 });
        personality.Icon = npc.personality.displaySprite;
        HagglingSystem.DisplayPersonality(personality.Label, npc.personality);
        (standing.Icon, standing.Value) = (npc.standing.displaySprite, npc.standing.name);
        ShowFigures();
        experience.Share = npc.progression;
    }

    public void React(SaleDetails deal, bool hasGainedLevel)
    {
        (speech.Text, speech.Label.Style) = (deal.NPCreaction, TextStyle.Name with { Size = 64 });
        // A deal that favours neither side gets a calm face, whatever expression the sale carries.
        person.Expression = deal.customerAdvantage == 0 ? "calm" : deal.saleExpression;
        speech.Pop(1.08f);
        SoundManager.instance.PlaySpeechClip(SoundLibrary.Murmur(deal.NPCreaction, npc.gender == Gender.female));
        purse.Jingle();
        ShowFigures();
        // A new level starts the bar afresh, so a glide from, say, .9 to .1 would run backwards
        // and look like a loss. The bar therefore jumps on a new level and glides otherwise.
        if (hasGainedLevel)
            experience.Share = npc.progression;
        else
            experience.GlideTo(npc.progression, npcTimerUpdateSeconds);
    }

    private static Pressable Link(string name, Node face, Place place, Action open) =>
        new() { Name = name, Place = place, OnClick = open, Children = [face] };

    /// <summary>
    /// Leaves the bar's share alone, since Greet sets it at once while React may let it glide.
    /// </summary>
    private void ShowFigures()
    {
        (purse.Text, person.Level) = (BrindlemarkUtils.MoneyString(npc.gold), $"{npc.level}");
        experience.Caption = $"{npc.levelProgress:N0} / {npc.levelXPNeeded:N0}";
    }
}
