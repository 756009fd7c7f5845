namespace Brindlemark.Game.Model.Effects;

/// <summary>Notes an effect that a hero held when an expedition left.</summary>
public sealed class HeroActiveEffects(string heroUID, string effectUID)
{
    public string heroUID = heroUID;
    public string effectUID = effectUID;

    private HeroActiveEffects()
        : this("", "")
    {
    }
}
