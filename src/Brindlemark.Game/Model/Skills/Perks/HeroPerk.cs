namespace Brindlemark.Game.Model.Skills;

/// <summary>Raises a hero's attributes at once and with every further level; it pays no gold.</summary>
public sealed class HeroPerk : Perk
{
    public GameAttributes baseAttributeBoost = new();
    public GameAttributes perLevelAttributeBoost = new();

    public HeroPerk() => isHeroPerk = true;

    public override void OnPerkLearned(IPerkLearner perkLearner, PerkAcquiredDetails perkAcquiredDetails)
    {
    }
}
