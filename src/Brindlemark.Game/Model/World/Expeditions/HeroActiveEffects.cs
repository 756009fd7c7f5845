namespace Brindlemark.Game.Model.World;

/// <summary>An effect that a hero held when the party set out.</summary>
public sealed class HeroActiveEffects
{
    public string heroUID = "";
    public string effectUID = "";
}
