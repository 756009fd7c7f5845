namespace Brindlemark.Bot;

/// <summary>So many of one stack at the fair price.</summary>
public sealed record Deal(ItemQuantity Stack, int Quantity)
{
    public long Price => (long)Quantity * Stack.itemDetails.itemPrice;

    public Deal AtMost(long count) => this with { Quantity = (int)Math.Min(Quantity, count) };

    public Deal Within(long purse) => AtMost(purse / Math.Max(1, Stack.itemDetails.itemPrice));
}
