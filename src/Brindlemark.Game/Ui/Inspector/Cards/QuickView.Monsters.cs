namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string STATS_HEADER = "<b>Stats:</b>";

    public void Show(MOBTemplate monster) => Open(QuickViewFocusType.MOBTemplate, monster, () =>
    {
        SetHeader(
            monster.displaySprite, monster.name, $"{monster.mobTemplateSize} {monster.mobTemplateClass}",
            $"Level {monster.level}");
        SetBody(monster.longDescription);
        AddHeading(STATS_HEADER);
        GetAttributeValuesDisplay().Show(
        [
            $"Health: {monster._maxHealth}", $"Defense: {monster._defense}", $"Accuracy: {monster.accuracy}",
            $"Luck: {monster.luck}", $"Critical Chance: {monster.criticalChance}%",
        ]);
    });
}
