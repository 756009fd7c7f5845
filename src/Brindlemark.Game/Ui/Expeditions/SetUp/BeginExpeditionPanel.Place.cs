namespace Brindlemark.Game.Ui.Expeditions;

// All that is shown of the place and its monsters.
public sealed partial class BeginExpeditionPanel
{
    private const int MOST_TALL_CARDS = 2;

    public void DisplayMOBGroups()
    {
        if (draft is not { location: var location, monsterRows: var rows })
            return;
        mobDisplays.Show(rows.Index(), (card, row) =>
        {
            card.IsTall = rows.Count <= MOST_TALL_CARDS;
            card.Remark = NameOfRow(row.Index, rows.Count);
            card.Setup(row.Item.Kind, row.Item.Count);
        });
        mobGroupList.ScrollToTop();

        outlook.IsActive = rows.Count < MOST_TALL_CARDS;
        if (rows is [var (kind, count)])
            outlook.ShowMonsters(location, kind, count);
        else if (rows is [])
            outlook.ShowDeserted(location,
                draft.isAlreadyCleared ? LOCATION_CLEARED_TEXT : location.emptyLocationDescription);

        // Only now: the monsters of gates and dungeon rooms did not exist before the draft asked for them.
        warningDisplays.ForEach(warning => warning.CheckWarning(location));
    }

    private static string NameOfRow(int index, int count) =>
        count == 1 ? "" : index == 0 ? "Front row" : index == count - 1 ? "Back row" : "Middle row";

    private void ShowLocation(WorldLocation location, HeroData? hero)
    {
        room.Sign.Title = location.displayName;
        room.Sign.Icon = location.dungeonToEnter is null ? location.world?.worldIcon : new IconSprite("dungeon-gate");
        imageQuest.Icon = location.displaySprite;
        imageQuest.Ground = (location.displayBackground.sprite is null
            ? GUITheme.instance.expeditionDisplayBackgroundSprite
            : location.displayBackground).Colour;
        imageDungeonFrameBorder.IsActive = location.dungeonToEnter is not null;
        textWorld.Text = location.dungeonToEnter is { } dungeon
            ? $"Leads into {dungeon.worldName}"
            : location.world?.worldName ?? "";
        (imageClass.Icon, imageClass.IsActive) = (hero?.heroClass?.displaySprite, location.isClassDependant);
        (timeCondition.IsActive, equipmentCondition.IsActive) =
            (location.isTimeSensitive, location.isEquipmentDependant);
        imageDifficulty.Caption = $"Level {location.level}";
        textQuestCost.Value = draft is { cost: > 0 } ? $"{draft.cost:N0}" : "-";
    }

    private void ShowDifficulty(int difficulty)
    {
        expeditionDifficulty = difficulty;
        var band = QualitySystem.GetQualityForLevelDiff(difficulty);
        (imageDifficulty.Value, imageDifficulty.Colour) =
            (mobs is [] ? "Peaceful" : band.levelDifferenceName, band.Color);
        imageDifficulty.Icon = new IconSprite("star-swirl", Dye.Of(band.Color));
    }

    /// <summary>The advice is about what is missing, else about the rule, else about the place.</summary>
    private void ShowRequirements(List<RequirementCheck> checks)
    {
        requiredEquipmentDisplays.Show(checks.Index(), (display, check) =>
        {
            display.Show(check.Item);
            display.OnClick = () => ShowLocationRequirement(check.Index);
        });
        signpost.IsActive = checks.Count == 0;
        textAdvice.Text = checks.Find(check => !check.IsMet)?.FailureMessage
            ?? checks.FirstOrDefault()?.Rule.equipmentRequirementMessage
            ?? worldLocation?.shortDescription ?? "";
    }
}
