using System.Text.RegularExpressions;

namespace Brindlemark.Game.Model.Missions;

/// <summary>An authored title and text, in which words between percent signs stand for the mission's targets.</summary>
public sealed partial class MissionDescription
{
    /// <summary>The one placeholder that a title does not know.</summary>
    private const string QUANTITY_OR_A = "quantityOra";

    /// <summary>May hold the same words in percent signs as the description, all but the first.</summary>
    public string missionTitle = "";

    /// <summary>
    /// May hold %quantityOra% ("a" for one), %quantity%, %quality%, %missionItemTypeName%, %missionItemTypeNamePlural%,
    /// %missionTargetItemName%, %mobTemplateName%, %locationName%, %worldName%, %missionGiverName%,
    /// %missionLocateNPCName%, %giverPossessive%, %giverObjective%, %giverObjectiveCapital% and %CRLF%.
    /// </summary>
    public string description = "";

    public string GetTitle(ActiveMission mission) => Fill(missionTitle, mission, isTitle: true);

    public string GetDescription(ActiveMission mission) => Fill(description, mission, isTitle: false);

    /// <summary>The placeholders that would reach the player as they are written.</summary>
    public IEnumerable<string> UnknownPlaceholders() =>
        Placeholder().Matches($"{GetTitle(new())} {GetDescription(new())}").Select(match => match.Value);

    private static string Fill(string text, ActiveMission mission, bool isTitle) =>
        Placeholder().Replace(text, match => match.Groups[1].Value switch
        {
            "locationName" => mission.worldLocationName,
            "missionGiverName" => mission.missionGiverName,
            "missionTargetItemName" => mission.missionTargetItemName,
            "missionItemTypeNamePlural" => mission.missionItemTypeNamePlural,
            "missionItemTypeName" => mission.missionItemTypeName,
            "missionLocateNPCName" => mission.missionLocateNPCName,
            "mobTemplateName" => mission.mobTemplateName,
            "quality" => mission.missionQualityString,
            "quantity" => mission.missionQuantityString,
            QUANTITY_OR_A when !isTitle => mission.missionQuantityOrAString,
            "worldName" => mission.worldName,
            "giverPossessive" => mission.missionGiverPossessive,
            "giverObjective" => mission.missionGiverObjective,
            "giverObjectiveCapital" => Capitalised(mission.missionGiverObjective),
            "CRLF" => "\n",
            _ => match.Value,
        });

    private static string Capitalised(string word) =>
        word.Length == 0 ? "" : char.ToUpperInvariant(word[0]) + word[1..];

    [GeneratedRegex(@"%(\w+)%")]
    private static partial Regex Placeholder();
}
