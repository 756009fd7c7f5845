namespace Brindlemark.Game.Model.Conditions;

/// <summary>Asks whether a party is at a location, or in the dungeon behind it.</summary>
public sealed class WorldLocationExpeditionCheck : GameCondition
{
    public WorldLocation? worldLocation;

    /// <summary>"DoesNotMatter" never holds.</summary>
    public LocationExpeditionState comparison;

    public override bool EvaluateCondition() => worldLocation is not null && Matches(worldLocation, comparison);

    internal static bool Matches(WorldLocation location, LocationExpeditionState state) =>
        state == (PlayerData.instance.isLocationBeingExplored(location.uid)
            ? LocationExpeditionState.HasExpedition
            : LocationExpeditionState.NoExpedition);
}
