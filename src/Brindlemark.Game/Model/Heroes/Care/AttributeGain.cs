namespace Brindlemark.Game.Model.Heroes;

/// <summary>How far a level raised one attribute, and how far the class's own curve would have.</summary>
public sealed record AttributeGain(string Label, int Total, int Normal)
{
    /// <summary>What goes beyond the curve is named only where the curve rose too.</summary>
    public string Text => $"{Label} <color=yellow>+{Total}</color>" +
        (Total > Normal && Normal != 0 ? $"<color=green> (+{Total - Normal})</color>" : "");
}
