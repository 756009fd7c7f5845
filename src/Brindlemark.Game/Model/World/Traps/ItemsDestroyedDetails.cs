namespace Brindlemark.Game.Model.World;

/// <summary>The names of a thing that a trap has destroyed, kept until the player has been told.</summary>
public sealed record ItemsDestroyedDetails(string itemName, string itemTemplateName);
