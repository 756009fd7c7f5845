using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>Shows a place and what waits there, puts a party together and sends it off.</summary>
public sealed partial class BeginExpeditionPanel : InitializeableComponent, IBarScreen
{
    public const string LOCATION_CLEARED_TEXT = "Location has already been cleared!";
    public const string PARTY_TOO_BIG_COLOR = "FF0000FF";
    public const string PARTY_LEADERSHIP_LACKING_COLOR = "FF00FFFF";
    public const string PARTY_TOO_SMALL_COLOR = "FF0000FF";

    private const string PARTY_NORMAL_COLOR = "FFCD00FF";

    public static BeginExpeditionPanel? instance;
    public static Action<int>? OnPartyPositionClick;
    public static Action<HeroData>? AddHeroToParty;
    public static Action? AddHeroToPartyCancelled;
    public static Action<int>? DeletePartyPosition;

    /// <summary>The place whose hero is held, or -1.</summary>
    public int currentMemberIndex = -1;

    /// <summary>The place for which the list of heroes is open, or -1.</summary>
    public int addMemberPosition = -1;

    public int expeditionDifficulty;

    private ExpeditionDraft? draft;

    public WorldLocation? worldLocation => draft?.location;
    public WorldLocation? exploringLocation => worldLocation;
    public ExpeditionData? continuingExpedition => draft?.continuing;
    public bool isContinuingExpedition => continuingExpedition is not null;
    public bool addingOrRemovingHeroesIsAllowed => worldLocation is { isDungeonLocation: false };
    public List<MOBInstance> mobs => draft?.mobs ?? [];
    public List<HeroData?> partySoFar => draft?.party ?? [.. new HeroData?[ExpeditionData.PARTY_PLACES]];
    public int currentPartySize => draft?.size ?? 0;
    public int partySizeMaxLimit => draft?.maxSize ?? 1;
    public int partySizeMinLimit => draft?.minSize ?? 1;
    public int partySizeMinLevel => draft?.minLevel ?? 1;
    public int commandValue => draft?.commandValue ?? 0;
    public bool isBelowMinPartySize => currentPartySize < partySizeMinLimit;
    public bool isAboveMaxPartySize => currentPartySize > partySizeMaxLimit;
    public bool isAboveCommandPartySize => draft?.isAboveCommand ?? false;

    BarOffer IBarScreen.Offer => new(DontDoQuest, StartCurrentQuest, "Go!");

    public override void Init()
    {
        instance ??= this;
        BuildTree();
        OnPartyPositionClick += PartyPositionClicked;
        AddHeroToParty += AddHeroIntoPosition;
        AddHeroToPartyCancelled += HandleAddingCancelled;
        DeletePartyPosition += RemoveMember;
    }

    public void DisplayQuestDetails(WorldMapLocationView qml, HeroData? hero, ExpeditionData? ongoingExpedition)
    {
        if (qml.location is not { } location)
            return;
        if (hero is { isOnExpedition: true } && ongoingExpedition is null)
        {
            Log.Error("BeginExpeditionpanel(DisplayQuestDetails): " +
                "Is NOT CONTINUING but the hero is already on an expedition!");
        }

        draft = new ExpeditionDraft(location, hero, ongoingExpedition);
        currentMemberIndex = addMemberPosition = -1;
        ShowLocation(location, hero);
        DisplayMOBGroups();
        RefreshParty();
        GameManager.instance.PushGameStateToStack(GameState.BeginExpedition);
        SetNavigationAndMakeFront();
    }

    protected override void HandleEnabled() => ClearCurrentMemberSelection();

    /// <summary>Puts the panel in front of the other rooms. The bar asks for its actions by itself.</summary>
    public void SetNavigationAndMakeFront()
    {
        Parent?.MoveToFront();
        NavigationPanel.BringToFront();
    }

    /// <summary>A new party leaves the map behind as well; one in a dungeon returns to it.</summary>
    public void StartCurrentQuest()
    {
        draft?.DepartureRefusal?.Show();
        if (draft?.SetOut() != true)
            return;

        HeroesList.RefreshList?.Invoke(false);
        GameManager.instance.Leave(isContinuingExpedition ? GameState.BeginExpedition : GameState.QuestMap);
    }

    public void DontDoQuest() => CloseDialog();

    public void CloseDialog()
    {
        HeroesList.RefreshList?.Invoke(true);
        currentMemberIndex = addMemberPosition = -1;
        GameManager.instance.PopGameStateFromStack();
    }

    public void ShowLocationQuickView() => QuickView.instance.Show(worldLocation!);

    public void ShowQuickviewForDifficulty() => QuickView.instance.ShowExpeditionDifficulty($"{expeditionDifficulty}");

    public void ShowLocationRequirement(int index) =>
        FloatingIconText.ShowFloatingIconText(requiredEquipmentDisplays.Active.ElementAt(index).message);

    public void ReportParty(string title)
    {
        Log.Info(title);
        foreach (var (index, hero) in partySoFar.Index())
            Log.Info($"Party Slot#{index} - {hero?.name ?? "Empty"}");
    }
}
