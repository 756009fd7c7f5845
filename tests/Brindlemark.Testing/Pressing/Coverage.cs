/*
 * Keeps running tallies of a play session. Listen hooks the game's events up to Note, while the
 * presser calls NoteScreen for its steps and NotePress for its presses. Screen turns the present
 * situation into the key for Screens, and ToString puts the tallies into a report.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Testing;

/// <summary>Where a presser has been, what it has pressed there, and what has come of it.</summary>
public sealed class Coverage
{
    public const string DUNGEON = "in a dungeon";

    /// <summary>Steps by screen.</summary>
    public SortedDictionary<string, int> Screens { get; } = [];

    /// <summary>Presses by screen and kind of control.</summary>
    public SortedDictionary<string, int> Controls { get; } = new(StringComparer.Ordinal);

    public SortedDictionary<string, int> Events { get; } = [];

    public HashSet<string> Lessons { get; } = [];

    /// <summary>
    /// A layer on top of the screen wins over the state below it, so a dialog in a dungeon counts
    /// as Dialog. Without one, the key is the state, as in "QuestMap in a dungeon".
    /// </summary>
    public static string Screen => NavigationPanel.Topmost != BackKeyTarget.Screen ? $"{NavigationPanel.Topmost}"
        : IsInDungeon ? $"{GameManager.instance.gameState} {DUNGEON}"
        : $"{GameManager.instance.gameState}";

    /// <summary>
    /// The inventory counts as part of a dungeon when the quest map lies beneath it in the stack of
    /// states.
    /// </summary>
    private static bool IsInDungeon => GameManager.instance.gameState switch
    {
        GameState.QuestMap => new CurrentMapIsDungeonGameCondition().EvaluateCondition(),
        GameState.Inventory => GameManager.instance.gameStateStack.Contains(GameState.QuestMap),
        _ => false,
    };

    public void NotePress(string kind) => Controls[kind] = Controls.GetValueOrDefault(kind) + 1;

    public void Note(string happening) => Events[happening] = Events.GetValueOrDefault(happening) + 1;

    public void NoteScreen()
    {
        Screens[Screen] = Screens.GetValueOrDefault(Screen) + 1;
        if (LessonSetUp.Playing is { } lesson)
            Lessons.Add(lesson.name);
    }

    /// <summary>To be called after every start of the program.</summary>
    public void Listen()
    {
        // Each call adds the handlers again and none are removed here, so a second call within the
        // same run would count events twice.
        CrafterData.OnCrafterRequestCompleted += (_, _, _) => Note("job collected");
        GameEventManager.OnItemSoldInShop += (_, _, _) => Note("shelf collected");
        GameEventManager.OnItemSoldToNPC += (_, _, _, _) => Note("sale to a customer");
        // Yields up to four separate counts, for example "trip called off in a dungeon".
        GameEventManager.OnExpeditionCompleted += (trip, isCancelled) =>
            Note($"trip {(isCancelled ? "called off" : "settled")}{(trip.isDungeon ? $" {DUNGEON}" : "")}");
        GameManager.OnLeavingGame += () => Note("game switched");
        DialogBox.RequestShowDialog += (header, _, _, _, _, _, _) => Note($"asked '{header}'");
        GenericCloudSaveSystem.OnSaveGameUpdated += _ => Note("game put into the cloud");
    }

    public override string ToString() => $"""
        Screens: {List(Screens)}
        States never met: {string.Join(", ", Enum.GetNames<GameState>().Where(state => !Screens.ContainsKey(state)))}
        Events: {List(Events)}
        Kinds of control pressed: {Controls.Count}; lessons met: {Lessons.Count}
        """;

    private static string List(SortedDictionary<string, int> counts) =>
        string.Join(", ", counts.Select(count => $"{count.Key} {count.Value}"));
}
