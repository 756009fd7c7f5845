namespace Brindlemark.Game.Model.World;

// The record of what the authoring checks have found.
public sealed partial class WorldDatabase
{
    /// <summary>By the uid of a location or the guid of a loot table.</summary>
    public static readonly Dictionary<string, List<string>> worldValidations = [];

    public static void RecordValidationErrors(string uid, List<string> errors) => worldValidations[uid] = errors;

    public static List<string> GetValidationErrors(string uid) =>
        worldValidations.TryGetValue(uid, out var errors) ? errors : worldValidations[uid] = [];

    public static bool isValid(string uid) => GetValidationErrors(uid).Count == 0;

    /// <summary>Repairs what needs no author, and records the rest. The game itself never runs it.</summary>
    public void Validate() => worlds.ForEach(world => world.Validate());
}
