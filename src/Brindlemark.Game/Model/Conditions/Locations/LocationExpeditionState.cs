namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a party must be at a location, or must not.</summary>
public enum LocationExpeditionState
{
    NoExpedition,
    HasExpedition,
    DoesNotMatter,
}
