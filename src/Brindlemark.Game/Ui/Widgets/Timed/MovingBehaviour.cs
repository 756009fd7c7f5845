namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A behaviour that changes its node every frame for as long as it is shown and enabled.</summary>
public abstract class MovingBehaviour : Behaviour
{
    /// <summary>Moves on by a frame of so many seconds.</summary>
    protected abstract void Advance(float seconds);

    /// <summary>While false, frames pass it by.</summary>
    protected virtual bool IsMoving => true;

    protected sealed override void HandleFrame()
    {
        if (!IsMoving)
            return;
        Advance(Clock.FrameTime);
    }

    /// <summary>Rises from 0 to the height and falls again, for ever.</summary>
    protected static float PingPong(double value, float height) =>
        height - Math.Abs((float)(value % (2 * height)) - height);
}
