namespace Brindlemark.Game.Ui.Shop;

/// <summary>The kinds of value by which a figure's animation is steered.</summary>
public enum AnimationParameterType
{
    Float,
    Int,
    Bool,
    Trigger,
}
