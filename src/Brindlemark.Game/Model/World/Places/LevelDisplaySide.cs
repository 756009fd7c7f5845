namespace Brindlemark.Game.Model.World;

/// <summary>On which side of a place the map writes its level.</summary>
public enum LevelDisplaySide
{
    Right,
    Left,
}
