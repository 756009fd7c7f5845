/*
 * Holds which hero and world the map shows, and opens the map when ShowMapForHero is raised.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>The map of the regions, or of one dungeon, as a hero sees it.</summary>
public sealed partial class MapPanel : InitializeableComponent
{
    public delegate void OnShowMapForHero(HeroData hero, string worldUID);

    public static MapPanel? instance;
    public static OnShowMapForHero? ShowMapForHero;

    public string currentWorldUID = "";
    public HeroData? selectedHero;

    public HeroData? currentHero => selectedHero;
    public WorldData? currentWorld => WorldDatabase.GetWorldByUID(currentWorldUID);

    public override void Init()
    {
        // The first panel initialised stays the shared instance.
        instance ??= this;
        ShowMapForHero += SetHeroAndDisplay;
    }

    public void SetHeroAndDisplay(HeroData hero, string worldUID)
    {
        (selectedHero, hero.lastWorldViewed, currentWorldUID) = (hero, worldUID, worldUID);
        // Hero and world are stored before the state is pushed, so whatever reacts to QuestMap
        // already reads the new ones.
        GameManager.instance.PushGameStateToStack(GameState.QuestMap);
    }
}
