using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Content;

/// <summary>
/// The frame has every picture and show that code asks for, a release, and all texts in all languages.
/// </summary>
public sealed class FrameCheck : IContentCheck
{
    private static readonly string[] DialogPictures =
    [
        DialogBox.HOURGLASS_SPRITE, DialogBox.KILL_SPRITE, DialogBox.LOCKED_SPRITE, DialogBox.COIN_SPRITE,
        DialogBox.NEWGAME_SPRITE, DialogBox.COINICON_SPRITE, DialogBox.HIRECRAFTER_SPRITE, DialogBox.REVIVE_SPRITE,
        DialogBox.EXIT_DUNGEON_SPRITE,
    ];

    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var frame in content.All<FrameContent>())
            CheckFrame(frame, report);
        foreach (var history in content.All<BuildReleaseHistory>().Where(history => history.releaseNotes.Count == 0))
            report.Error(history, "there must be at least one release");
        foreach (var tunables in content.All<GameTunables>())
        {
            if (tunables.perkCheckIntervalSeconds is < 30 or > 600)
                report.Error(tunables, "perkCheckIntervalSeconds must lie between 30 and 600");
        }

        var languages = content.All<LocalizationData>();
        var keys = languages.SelectMany(language => language.items).Select(item => item.key)
            .Union([.. RuzizuDropDown.ItemOrders, .. CrafterSorting.Captions]).ToList();
        foreach (var language in languages)
        {
            foreach (var key in keys.Where(key => language.items.Count(item => item.key == key) != 1))
                report.Error(language, $"needs exactly one text for '{key}'");
        }
    }

    private static void CheckFrame(FrameContent frame, ContentReport report)
    {
        foreach (var name in DialogPictures.Except(frame.dialogSprites.Select(picture => picture.name)))
            report.Error(frame, $"has no dialog picture '{name}'");
        if (frame.toastSprites.Count != FloatingIconText.GOODWILL_SPRITE + 1)
            report.Error(frame, $"needs {FloatingIconText.GOODWILL_SPRITE + 1} toast pictures");
        var shown = frame.visualEffects.Select(effect => effect.consumeEffect).Append(HeroVFXType.none);
        foreach (var kind in Enum.GetValues<HeroVFXType>().Except(shown))
            report.Error(frame, $"has no visual effect for '{kind}'");
    }
}
