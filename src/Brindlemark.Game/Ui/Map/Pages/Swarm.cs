/*
 * Scatters copies of one sprite over the box and, while moving, lets them drift and sway, coming
 * back in at the opposite edge. The constructor fixes each mote's home as fractions; each frame
 * only changes its Shift from there.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// Shows a <see cref="MapEffect"/> in its box. It hangs still unless atmospheric effects are switched on.
/// </summary>
public sealed class Swarm : Node
{
    private readonly MapEffect effect;
    private bool isMoving;
    private float age;

    public Swarm(MapEffect effect)
    {
        (this.effect, Name, IsInteractive) = (effect, effect.name, false);
        var chance = new Generator(effect.count);
        for (var i = 0; i < effect.count; i++)
        {
            // Heights are spread evenly: four motes get .125, .375, .625 and .875.
            var (home, size) =
                (new Vector2(chance.Value, (i + .5f) / effect.count), effect.size * chance.Range(.5f, 1f));
            Add(new Picture { Sprite = effect.sprite, Place = MapSheet.Around(home, new(MathF.Round(size / 4) * 4)) });
        }
    }

    /// <summary>
    /// Read only here, so a changed option takes effect the next time the node is enabled.
    /// </summary>
    protected override void HandleEnabled() => isMoving = PlayerOptions.AtmosphericEffects.Value;

    protected override void HandleFrame()
    {
        // A box without size would make Wrap divide by zero and yield NaN.
        if (!isMoving || Size is not { X: > 0, Y: > 0 })
            return;
        age += Clock.FrameTime;
        foreach (var (index, mote) in Children.Index())
        {
            var home = mote.Place.AnchorMin * Size;
            var sway = new Vector2(MathF.Sin(age * .9f + index), MathF.Cos(age * 1.3f + index * 2) / 2) * effect.sway;
            var point = home + effect.drift * age + sway;
            mote.Shift = new Vector2(Wrap(point.X, Size.X), Wrap(point.Y, Size.Y)) - home;
        }
    }

    /// <summary>
    /// The remainder keeps the sign of the value, hence the second step: -10 in a length of 100
    /// becomes 90.
    /// </summary>
    private static float Wrap(float value, float length) => (value % length + length) % length;
}
