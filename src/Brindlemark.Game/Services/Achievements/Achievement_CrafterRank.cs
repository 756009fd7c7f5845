namespace Brindlemark.Game.Services;

/// <summary>Earned by having a crafter of one profession, with one skill if it names any.</summary>
public sealed class Achievement_CrafterRank : Achievement
{
    public CrafterTemplate? crafterTemplate;
    public LearnableSkill? requiredSkill;

    public override void CheckRecordSpecificAchievementDetails()
    {
        if (!isInFlight && PlayerData.instance is { } game && game.crafters.Exists(Qualifies))
            RecordOnPlatform();
    }

    private bool Qualifies(CrafterData crafter) => crafter.crafterTemplateUID == crafterTemplate?.uid
        && (requiredSkill is null || crafter.HasSkill(requiredSkill, allowBestowed: true));
}
