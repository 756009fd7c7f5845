namespace Brindlemark.Toolkit;

/// <summary>What pictures and texts share: a colour, and outlines and shadows.</summary>
public abstract class Graphic : Node
{
    /// <summary>A text's colour; a picture is multiplied by it.</summary>
    public SKColor Colour { get; set => SetAndRedraw(ref field, value); } = SKColors.White;

    /// <summary>Drawn behind it in this order.</summary>
    public IReadOnlyList<EdgeEffect> Effects
    {
        get;
        set
        {
            if (field.SequenceEqual(value))
                return;
            field = [.. value];
            EffectsReach = value.Count == 0 ? 0 : value.Max(effect => effect.Reach);
            Redraw();
        }
    } = [];

    protected float EffectsReach { get; private set; }
}
