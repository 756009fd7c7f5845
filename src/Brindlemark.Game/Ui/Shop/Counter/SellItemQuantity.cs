/*
 * Runs the dialog in which the player sets quantity and price before a deal or a shelving.
 * StartSellingItem stores the two callbacks and Open makes a new offer the current one, fills the
 * controls and pushes a game state. From then on the handlers change only the offer, and
 * DisplaySaleDetails redraws from it, so the offer is the one source for what is shown.
 * ExecuteSale and CancelSale end through Close, which pops that state and hands the offer's
 * details to the callback. Init must have run first, since it sets the static instance and builds
 * the controls.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>Asks how many of a stack go into a deal or onto a shelf and, with a customer, at what price.</summary>
public sealed partial class SellItemQuantity : InitializeableComponent, IBarScreen
{
    /// <summary>
    /// The opinion is argument 0 and its colour argument 1, although the colour comes first in the
    /// text.
    /// </summary>
    public const string HAGGLING_LABEL = "Haggling: <color=#{1}>{0}</color>";
    public const string SELL_ITEMS_HEADER = "Sell Items";
    public const string SELL_ITEMSTO_HEADER = "Sell to {0}";
    public const string BUY_ITEMSFROM_HEADER = "Buy from {0}";
    public const string SELLING_TAKES = "Selling takes {0}";

    private static SellItemQuantity instance = null!;

    /// <summary>
    /// Holds both states that Open can push; Init hands over a copy, so changes to the list after
    /// that have no effect.
    /// </summary>
    public List<GameState> visibleStates = [GameState.NPCHaggling, GameState.SellingItems];
    public float sliderVolume = 0.5f;
    public float sliderChangeStopSoundDelay = 0.25f;

    private SaleOffer offer = null!;
    private Action<SaleDetails>? onSaleProceeds;
    private Action<SaleDetails>? onSaleCancelled;

    /// <summary>
    /// Reads the current offer, so it can be asked only after Open has set one.
    /// </summary>
    public bool isHaggling => offer.tradingNPC is not null;

    /// <summary>
    /// A refused offer makes the forward button look off, yet a press still reaches ExecuteSale,
    /// which passes the details on and keeps the dialog open.
    /// </summary>
    BarOffer IBarScreen.Offer => new(CancelSale, ExecuteSale,
        isHaggling ? NavigationPanel.FORWARDCAPTION_Offer : NavigationPanel.FORWARDCAPTION_Confirm,
        LooksOff: offer.Refusal is not null);

    private static SoundManager Sounds => SoundManager.instance;

    /// <summary>
    /// Opens the dialog; it has closed again, and its state is left, by the time either action runs. Only an offer that
    /// will be refused leaves it open.
    /// </summary>
    public static void StartSellingItem(
        int ordinal, ItemQuantity stack, int maxQuantity, NPC? npc, NPCTradingOperation operation,
        Action<SaleDetails>? proceed, Action<SaleDetails>? cancel)
    {
        (instance.onSaleProceeds, instance.onSaleCancelled) = (proceed, cancel);
        instance.Open(new SaleOffer(ordinal, stack.itemDetails, maxQuantity, npc, operation));
    }

    public override void Init()
    {
        (instance, IsActive) = (this, false);
        BuildTree();
        StateKeeper.Keep(this, [.. visibleStates]);
    }

    /// <summary>What is refused can be changed and offered again.</summary>
    public void ExecuteSale()
    {
        if (offer.Refusal is null)
            Close(onSaleProceeds);
        else
            onSaleProceeds?.Invoke(offer.Details);
    }

    public void CancelSale() => Close(onSaleCancelled);

    public void DoQuickView() => QuickView.instance.Show(offer.Item);

    public void ReduceQuantity() => StepQuantity(offer.Quantity - 1);

    public void IncrementQuantity() => StepQuantity(offer.Quantity + 1);

    public void SetMinQuantity() => StepQuantity(1);

    public void SetMaxQuantity() => StepQuantity(offer.MaxQuantity);

    public void SetRelativeQuantity(float share)
    {
        var before = offer.Quantity;
        // With 12 pieces at most, a share of .4 gives 4.8 and so 5. The sound depends on the
        // quantity read back from the offer, so a drag that stays within the same number is
        // silent. While an effect is playing its pitch is bent, from .9 to 1.1 along the strip,
        // instead of a new click being started.
        offer.Quantity = Maths.RoundToInt(offer.MaxQuantity * share);
        if (offer.Quantity != before && Sounds.effectsArePlaying)
            Sounds.ChangeEffectPitch(0.9f + 0.2f * Maths.Clamp01(share));
        else if (offer.Quantity != before)
            Sounds.DoButtonClick();
        DisplaySaleDetails();
    }

    public void HaggleLower() => HaggleSliderChanged(offer.UnitPrice - 1);

    public void HaggleHigher() => HaggleSliderChanged(offer.UnitPrice + 1);

    public void ResetHaggling() => HaggleSliderChanged(offer.Details.fairValueItemPrice);

    public void HaggleSliderChanged(long unitPrice)
    {
        // Taken before the price changes, so that the bubble pops only when the new price leads to
        // another opinion and not at each step of the slider.
        var opinion = offer.Details.saleOpinion;
        offer.UnitPrice = unitPrice;
        DisplaySaleDetails();
        if (offer.Details.saleOpinion != opinion)
            opinionBubble.Pop(1.05f, .15f);

        // DisplaySaleDetails has already moved the slider to the new price, so the pitch is right
        // for the step buttons too. It runs from .95 to 1.05, with 1 in the middle.
        var pitch = 0.95f + 0.1f * sliderHaggling.Share;
        if (Sounds.effectsArePlaying)
            Sounds.ChangeEffectPitch(pitch);
        else
            Sounds.PlaySoundEffect(Sounds.moveDrag, pitch, sliderVolume);
        // Each change puts off the stop, so the sound ends a quarter of a second after the last
        // one and not in the middle of a drag. The call is cancelled by name, so this name and the
        // method given to CallLater must stay the same.
        CancelCall(nameof(StopSliderSound));
        CallLater(StopSliderSound, sliderChangeStopSoundDelay);
    }

    protected override void HandleDisabled() => CancelCalls();

    private void Open(SaleOffer newOffer)
    {
        // Comes first because isHaggling and DisplaySaleDetails read this field, not the
        // parameter.
        offer = newOffer;
        var (item, sale) = (offer.Item, offer.Details);
        window.Title = offer.tradingNPC is not { } npc ? SELL_ITEMS_HEADER
            : string.Format(sale.IsCustomerBuying ? SELL_ITEMSTO_HEADER : BUY_ITEMSFROM_HEADER, npc.name);
        item.DisplayItem(itemTile, itemName, itemQuality);
        fairPrice.Text = $"{sale.fairValueItemPrice:N0} gp each";
        (hagglingObjects.IsActive, sellingOnlyObjects.IsActive) = (isHaggling, !isHaggling);
        // The slider's range is set before DisplaySaleDetails gives it a value, so the price is
        // not placed on the range of the deal before.
        face.Portrait = offer.tradingNPC?.npcPortrait;
        (sliderHaggling.Min, sliderHaggling.Max) = (sale.minHagglePrice, sale.maxHagglePrice);
        (priceControls.IsActive, quantityStrip.IsActive) = (offer.HasRoomToHaggle, offer.MaxQuantity > 1);
        DisplaySaleDetails();

        MoveToFront();
        IsActive = true;
        GameManager.instance.PushGameStateToStack(isHaggling ? GameState.NPCHaggling : GameState.SellingItems);
    }

    private void Close(Action<SaleDetails>? then)
    {
        IsActive = false;
        // Undoes the one push made in Open, so each opening must be closed exactly once to keep
        // the stack in step.
        GameManager.instance.PopGameStateFromStack();
        then?.Invoke(offer.Details);
    }

    private void StepQuantity(int quantity)
    {
        // The number is read back because the offer decides what it takes. If it holds at 1 when 0
        // is asked for, the two differ and the beep sounds.
        offer.Quantity = quantity;
        if (offer.Quantity == quantity)
            Sounds.DoButtonClick();
        else
            Sounds.DoInvalidActionBeep();
        DisplaySaleDetails();
    }

    private void StopSliderSound() => Sounds.StopEffects();

    private void DisplaySaleDetails()
    {
        var sale = offer.Details;
        quantityText.Text = $"{offer.Quantity}/{offer.MaxQuantity}";
        (quantityStrip.Max, quantityStrip.Value) = (offer.MaxQuantity, offer.Quantity);
        fewerButtons.ForEach(button => button.Mood = offer.Quantity > 1 ? ButtonMood.Plain : ButtonMood.Off);
        moreButtons.ForEach(button =>
            button.Mood = offer.Quantity < offer.MaxQuantity ? ButtonMood.Plain : ButtonMood.Off);
        totalPrice.Text = shelfTotal.Text = $"{sale.totalTransactionPrice:N0} gp";
        totalPrice.Colour = offer.IsAffordable ? Tone.BrassLight : Tone.Loss;
        saleTime.Text = string.Format(SELLING_TAKES, BrindlemarkUtils.SecondsToTimeString(offer.SecondsToSell));

        // Shows the price the offer holds, which need not be the one that was asked for.
        sliderHaggling.Value = offer.UnitPrice;
        haggleLower.Mood = offer.UnitPrice > sale.minHagglePrice ? ButtonMood.Plain : ButtonMood.Off;
        haggleHigher.Mood = offer.UnitPrice < sale.maxHagglePrice ? ButtonMood.Plain : ButtonMood.Off;
        face.Expression = sale.saleExpression;
        opinionBubble.Text =
            string.Format(HAGGLING_LABEL, sale.saleOpinion, QualityLevel.ToHtml(sale.saleOpinionColor));
        priceRemark.Text = DescribeGain();
    }

    /// <summary>What the haggling wins or gives away in all, or why the deal cannot be.</summary>
    private string DescribeGain()
    {
        // Runs for shelving as well, where there is no customer, and so relies on such an offer
        // counting as affordable. When the customer buys, the short purse is theirs; otherwise it
        // is the player's.
        var isSale = offer.Details.IsCustomerBuying;
        if (!offer.IsAffordable)
        {
            var purse = TradingVisit.PurseOfBuyer(offer.tradingNPC!, offer.Details.tradingOperation);
            return $"<color=red>{(isSale ? "they" : "you")} have only {purse:N0}</color>";
        }
        // Three pieces at 120 with a gain of 30 give "120 each" and below it "you gain 30"; a gain
        // of -15 reads "you give 15". At a gain of 0 the price for each is left out.
        var each = offer.Quantity > 1 ? $"{offer.UnitPrice:N0} each\n" : "";
        var gain = offer.Details.playerGain;
        return gain switch
        {
            > 0 => $"{each}<color=green>you gain {gain:N0}</color>",
            < 0 => $"{each}<color=orange>you give {-gain:N0}</color>",
            _ => offer.HasRoomToHaggle ? "the fair price" : "too cheap to haggle over",
        };
    }
}
