namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// The shop itself: the queue at the window, the keeper at the counter, and a drawer for every other room.
/// </summary>
public sealed partial class MainMenuPanel : InitializeableComponent
{
    private const float SECONDS_BEFORE_DOOR_OPENS = .6f;
    private const float SECONDS_TO_READ = 5;

    public override void Init()
    {
        BuildTree();
        queue.Init();
        HangUpBoosts();
        Attach(new OpeningDay(Say));
        var manager = GameManager.instance;
        (manager.shopButtonOverlay, manager.craftingButtonOverlay) = (shelves.Badge, crafters.Badge);
        (manager.heroesButtonOverlay, manager.inventoryButtonOverlay) = (heroes.Badge, inventory.Badge);
        manager.missionsToCheckIndicator = missions.Badge;
    }

    protected override void HandleStarted() => CallLater(door.OpenDoor, SECONDS_BEFORE_DOOR_OPENS);

    protected override void HandleDisabled() => FallSilent();

    private void HangUpBoosts()
    {
        foreach (var (index, boost) in DatabaseManager.globalBoosts.Index())
        {
            boost.displayer = boostContainer.Add(new GlobalBoostDisplay(boost) { Place = CharmPlace(index) });
            boost.displayer.Init();
        }
    }

    private void HandleDrawer(MenuDrawer drawer)
    {
        if (ClosedRooms.Excuse(drawer.Name) is { } excuse)
        {
            drawer.Shake(8, .35f);
            Say(excuse);
        }
        else if (drawer.TargetState == GameState.GameOptions)
        {
            GameManager.instance.setupOptions?.Show();
        }
        else if (drawer.TargetState is { } state)
        {
            GameManager.instance.SetGameState(state);
        }
        else
        {
            LaterCards.RequestShow?.Invoke(Glossary.instance);
        }
    }

    private void Say(string words)
    {
        (speech.Text, speech.IsActive) = (words, true);
        speech.Label.Style = TextStyle.Body with { Size = 52 };
        speech.Pop(.9f, .2f);
        SoundManager.instance.PlaySpeechClip(SoundLibrary.Murmur(words, ShopKeeper.ChosenGender == ShopKeeper.FEMALE));
        CancelCall(nameof(FallSilent));
        CallLater(FallSilent, SECONDS_TO_READ);
    }

    private void FallSilent() => speech.IsActive = false;
}
