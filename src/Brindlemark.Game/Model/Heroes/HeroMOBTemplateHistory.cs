namespace Brindlemark.Game.Model.Heroes;

/// <summary>A hero's saved tally against one kind of monster; no rule adds to it.</summary>
public sealed class HeroMOBTemplateHistory
{
    public string templateName = "";
    public int accuracyBoost;
    public int damageBoost;
    public int killedCount;
}
