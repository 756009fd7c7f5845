namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Moves several nodes along their ways, once the program has run for a moment.</summary>
public sealed class FlatSpriteMover : MovingBehaviour
{
    public float delay = .2f;   // seconds from the program's start
    public SpriteMoveData[] sprites = [];

    protected override bool IsMoving => Clock.RealTime > delay && Array.Exists(sprites, sprite => sprite.isMoving);

    protected override void Advance(float seconds)
    {
        foreach (var sprite in sprites)
            sprite.MoveSprite(seconds);
    }
}
