namespace Brindlemark.Game.App;

/// <summary>A screen, or a piece of one, that registers its entry points and listeners once at start-up.</summary>
public class InitializeableComponent : Node
{
    /// <summary>Called once per run, after the live game was loaded and before the first frame of play.</summary>
    public virtual void Init()
    {
    }
}
