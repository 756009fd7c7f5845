namespace Brindlemark.Game.Ui.Shop;

/// <summary>The strip that sets a quantity; it has a notch for each item, so a turn of the wheel is one item.</summary>
public sealed class SellQuantitySlider : ThemedSlider
{
    /// <summary>Takes the share of the stack, from 0 to 1.</summary>
    public Action<float>? OnUpdated;

    public SellQuantitySlider() => (IsWholeNumbers, OnChange) = (true, _ => OnUpdated?.Invoke(Share));
}
