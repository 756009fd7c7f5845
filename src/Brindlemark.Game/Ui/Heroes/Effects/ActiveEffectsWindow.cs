namespace Brindlemark.Game.Ui.Heroes;

/// <summary>Lists all that works on a hero, as it stood when the list was opened.</summary>
public sealed class ActiveEffectsWindow : InitializeableComponent
{
    public static ActiveEffectsWindow instance = null!;

    private ThemedScrollView effectsListWindow = null!;
    private Pool<ActiveEffectListItem> rows = null!;
    private Plank emptyNotice = null!;

    public override void Init()
    {
        instance = this;
        var column = new Column { Gap = 20 };
        Add(new Room(RoomLook.Heroes, "Active Effects"));
        effectsListWindow = Add(new ThemedScrollView
        {
            Name = "ActiveEffects", Padding = (40, 14, 40, 40),
            Children = [new Column { Gap = 20, Children = [column, new ArmsShelf()] }],
            Place = Place.Fill(0, Room.CONTENT_TOP - 14, 0, Painter.HEIGHT - Painter.BAR_TOP),
        });
        emptyNotice = Add(new EmptyListPlank("sparkles", "No Active Effects"));
        emptyNotice.Place = Place.Middle(Place.FIT, -200, 140);
        rows = new(column, () => new ActiveEffectListItem());
    }

    public void DisplayEffectsForHero(HeroData hero)
    {
        var effects = hero.shown.activeEffects;
        rows.Show(effects.Index(), (row, entry) => row.Setup(entry.Index, entry.Item));
        emptyNotice.IsActive = effects.Count == 0;
        effectsListWindow.ScrollToTop();
        GameManager.instance.SetGameState(GameState.EffectList);
    }
}
