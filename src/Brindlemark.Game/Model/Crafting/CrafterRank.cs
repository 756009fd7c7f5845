namespace Brindlemark.Game.Model.Crafting;

/// <summary>The name and price of a guild rank. The ranks that crafters learn are skills, not these records.</summary>
public sealed class CrafterRank
{
    public string CrafterRankName = "Apprentice";
    public int goldRequired = 100;
    public int learningPointsRequired = 1;
}
