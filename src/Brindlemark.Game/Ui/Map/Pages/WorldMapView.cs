namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// An overview on which every world stands as an icon at its place. Nothing in the game opens it: the player turns the
/// pages of <see cref="MapPanel"/>.
/// </summary>
public sealed class WorldMapView : Node
{
    public readonly Node transformMap = new() { Place = Place.Fill(60, 340, 60, 320) };
    public bool clearOnStart = true;

    public WorldMapView() =>
        Children =
            [new Room(RoomLook.Expeditions, "The Known World"), new Scroll { Place = Room.Content }, transformMap];

    protected override void HandleStarted()
    {
        if (clearOnStart)
            transformMap.DestroyChildren();
        foreach (var world in WorldDatabase.instance.worlds)
            transformMap.Add(MakeIcon(world));
    }

    private static Tile MakeIcon(WorldData world)
    {
        var size = world.worldIcon.displaySize == Vector2.Zero ? new Vector2(240) : world.worldIcon.displaySize;
        return new()
        {
            Name = world.worldName, Icon = world.worldIcon, Ground = world.nameplateBackgroundColor,
            Place = MapSheet.Around(world.worldLocation, size),
            Children = [new PlaceLabel { Text = world.worldName, IsGate = world.isDungeon, IgnoresLayout = true }],
        };
    }
}
