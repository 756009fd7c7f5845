namespace Brindlemark.Game.Model.Skills;

/// <summary>A chance of another perk each time the crafter claims a level.</summary>
public sealed class SporadicSavantPerk : CrafterPerk
{
    /// <summary>In percent.</summary>
    public int chanceOfGainingPerk;

    public Perk? perkToAward;

    /// <summary>Told when it works. May hold %target% and %perkname%.</summary>
    public string perkFiredMessage = "";

    public override void OnLevelUp(CrafterData crafterData)
    {
        if (chanceOfGainingPerk < Chance.Range(0, 101) || perkToAward is null
            || !crafterData.AcquirePerk(perkToAward, "", true))
        {
            return;
        }
        Announce(perkFiredMessage.Replace("%perkname%", perkToAward.perkName), crafterData, false);
        PlayFiredSound(perkFiredSound);
    }
}
