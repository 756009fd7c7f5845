namespace Brindlemark.Game.Model.Heroes;

// Attributes that a move lends until the round ends. They outlast a rebuild, which any item leaving the belt causes.
public sealed partial class HeroData
{
    private readonly List<GameAttributes> roundBoosts = [];

    public void BeginRoundBoost(GameAttributes boost)
    {
        roundBoosts.Add(boost);
        this.AddAttributes(boost);
    }

    /// <summary>Takes back only what the hero holds.</summary>
    public void EndRoundBoost(GameAttributes boost)
    {
        if (roundBoosts.Remove(boost))
            this.SubtractAttributes(boost);
    }
}
