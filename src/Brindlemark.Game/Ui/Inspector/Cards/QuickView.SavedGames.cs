/*
 * Fills the card of a saved game with its header, facts, buttons, heroes and crafters. Show only
 * hands Open a closure; FillTopCard runs it at once and again whenever the player comes back to
 * the card, so the slot and the game's data are looked up anew each time. The facts come mostly
 * from the save's metadata, while gold, elapsed time and people need the game itself, which may
 * fail to load.
 */
using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    private const float NOTICE_SECONDS = 3;

    /// <summary>The card of a saved game; both actions are given its local slot.</summary>
    public void Show(LocalSavedGameMetadata save, Action<int>? load, Action<int>? delete) =>
        Open(QuickViewFocusType.SaveGame, save, () =>
        {
            // A save not marked as local is looked up by its file name, so one that also has a
            // valid slot here is shown as a local save.
            var slot = save.isLocalSave ? save.localSlot : Persistence.GetLocalSlot(save.Filename);
            // The running game is read from memory and so shows its present state; another is
            // fetched by file name and may be null. Gold is then blank, elapsed time counts as 0,
            // and a notice replaces the people.
            var game = save.isCurrentGame ? PlayerData.instance : Persistence.GetPlayerDataByName(save.Filename);
            var isLocal = Persistence.IsSlot(slot);
            SetHeader(
                isLocal ? GUITheme.instance.saveLocalSprite : GUITheme.instance.saveCloudSprite,
                "<color=yellow>Brindlemark Game</color>",
                isLocal ? $"Local Save #{slot} {(save.isCloudSave ? "(Cloud Sync)" : "")}" : "Cloud Save",
                save.isCurrentGame ? "<color=yellow>Current Active Game</color>" : "");

            AddFact("Gold:", $"<color=yellow>{game?.gold:N0}</color>");
            AddFact("UID:", Markup.Literal(save.Filename));
            AddFact("Device:", Markup.Literal(SaveGameMetadataView.Describe(save).Device));
            AddFact("Updated:", save.LastModifiedTimestampDisplay);
            AddFact("Playtime:", BrindlemarkUtils.SecondsToTimeString(save.playtimeSeconds, true));
            AddFact("Elapsed:", BrindlemarkUtils.SecondsToTimeString(game?.secondsElapsed ?? 0, true));
            AddFact("Game Version:", $"{save.version}");
            // Added before the game's contents, so the buttons are there even when its data cannot
            // be read. A missing callback makes its button do nothing.
            AddGameButtons(save, () => load?.Invoke(slot), () => delete?.Invoke(slot));
            if (game is not null)
                AddGameContents(game);
            else
                FloatingTextManager.RequestShowText?.Invoke(
                    $"Error retrieving file '{Markup.Literal(save.Filename)}'!", null, false, false, NOTICE_SECONDS);
        });

    private void AddGameButtons(LocalSavedGameMetadata save, Action load, Action delete)
    {
        // The running game can be neither loaded nor deleted from its own card; its one button
        // only shows a notice.
        if (save.isCurrentGame)
        {
            AddActionButton("Active Game", SKColors.DarkGray, () => FloatingTextManager.RequestShowText?.Invoke(
                "<size=64>This game is already loaded!</size>", null, false, false, NOTICE_SECONDS));
            return;
        }

        // A save from a newer build keeps its Load button, but greyed and leading to a warning. On
        // build 11, a save of version 12 warns and one of version 11 loads. Delete works either
        // way.
        var isTooNew = save.version > GameManager.instance.bundleVersionCode;
        AddDoubleActionButton(
            "Delete", DialogBox.BUTTON_COLOR_RED, delete,
            "Load", isTooNew ? SKColors.LightGray : DialogBox.BUTTON_COLOR_GREEN, isTooNew ? Warn : load);

        void Warn() => SystemAnnouncement.RequestMakeAnnouncement?.Invoke(
            ValidationManager.PlayerDataVersionWarning(save.version), "System Warning");
    }

    private void AddGameContents(PlayerData game)
    {
        AddHeading($"Heroes: ({game.heroCount})");
        foreach (var hero in game.heroes)
            AddPerson(hero.sprite, hero.heroName, hero.heroClassName, hero.learningLevel);
        AddHeading($"Crafters: ({game.crafterCount})");
        foreach (var crafter in game.crafters)
        {
            // A crafter whose template is not found is still listed, with "Unknown" as profession.
            var profession = CrafterDatabase.GetCrafterTemplateByUID(crafter.crafterTemplateUID)?.crafterName;
            AddPerson(crafter.sprite, crafter.crafterName, profession ?? "Unknown", crafter.learningLevel);
        }

        void AddPerson(Sprite? portrait, string name, string calling, int level) =>
            GetLineItem().Setup(0, $"{Markup.Literal(name)}\n<i>{calling} - Level: {level}</i>", portrait, null);
    }
}
