namespace Brindlemark.Bot;

/// <summary>A quantity of one stack, bought or sold at its fair price.</summary>
public sealed record Deal(ItemQuantity Stack, int Quantity)
{
    public long Price => (long)Quantity * Stack.itemDetails.itemPrice;

    public Deal AtMost(long count) => this with { Quantity = (int)Math.Min(Quantity, count) };

    public Deal Within(long purse) => AtMost(purse / Math.Max(1, Stack.itemDetails.itemPrice));
}
