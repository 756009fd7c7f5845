namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>One of a party's six places: a hero with level, class and crown, or an empty niche.</summary>
public sealed partial class PartyMemberDisplay : Node
{
    public readonly int index;

    /// <summary>The party is in a dungeon, where nobody joins or leaves.</summary>
    public bool isContinueMode;

    private readonly Person imagePortrait = new();
    private readonly Emblem imageClassSymbol = new() { Place = Place.Anchored(Anchor.BottomLeft, -14, 16, 70, 70) };
    private readonly Picture imageActionSymbol = new() { Place = Place.Anchored(Anchor.Centre, 0, 8, 96, 96) };
    private readonly Picture imageDeadIndicator = new() { Name = "Dead", Place = Place.Centre(110, 110) };
    private readonly ThemedText textCommandValue = ThemedText.Centred(TextStyle.Label, outline: 4);
    private readonly Picture imageLeader;
    private bool isAddSymbol;

    public PartyMemberDisplay(int index, DraggedPartyMember draggedPartyMember)
    {
        (this.index, this.draggedPartyMember, Name) = (index, draggedPartyMember, $"PartyMember_{index}");
        imageDeadIndicator.Sprite = GUITheme.instance.displaySpriteHeroDead;
        textCommandValue.Place = Place.Fill(0, 22, 0, 0);
        imageLeader = new Picture
        {
            Name = "Leader", Sprite = GUITheme.instance.iconLeaderCrown,
            Place = Place.Anchored(Anchor.Top, 0, -62, 104, 104), Children = [textCommandValue],
        };
        imagePortrait.Add(imageClassSymbol).IgnoresLayout = true;
        Children =
        [
            new Drawing("empty niche", PaintEmptyNiche) { Overhang = 6 },
            imagePortrait, imageDeadIndicator, imageLeader, imageActionSymbol,
        ];
        ListenToPointer();
    }

    public HeroData? hero
    {
        get;
        set
        {
            field = value;
            (imagePortrait.IsActive, imagePortrait.Portrait) = (value is not null, value?.sprite);
            (imagePortrait.Level, imageClassSymbol.Icon) = ($"{value?.level}", value?.heroClass?.displaySprite);
            imagePortrait.IsGrey = imageDeadIndicator.IsActive = value is { currentHealth: <= 0 };
            if (value is null)
                ShowAddSymbol(true);
            else
                HideSymbols();
        }
    }

    public string heroName => hero?.name ?? "NULL";

    public void ShowAddSymbol(bool allowed)
    {
        imageActionSymbol.IsActive = isAddSymbol = true;
        ShowAddingAllowedStatus(allowed);
    }

    public void ShowAddingAllowedStatus(bool allowed)
    {
        if (isAddSymbol)
        {
            var theme = GUITheme.instance;
            imageActionSymbol.Sprite =
                allowed ? (Sprite?)theme.iconPartyPositionAddPlayer : theme.iconPartyPositionEmpty;
            imageActionSymbol.Effects = [];
        }
    }

    public void ShowSwapSymbol()
    {
        (imageActionSymbol.IsActive, isAddSymbol) = (true, false);
        imageActionSymbol.Sprite = GUITheme.instance.iconPartyPositionSwapPlayer;
        imageActionSymbol.Effects = [EdgeEffect.Outline(Tone.Ink, 6)];
    }

    public void HideSymbols() => imageActionSymbol.IsActive = isAddSymbol = false;

    public void SetLeaderAndCommand(bool isLeader, int command, bool addingAllowed)
    {
        (imageLeader.IsActive, textCommandValue.Text) = (isLeader, $"{command}");
        ShowAddingAllowedStatus(addingAllowed);
    }

    private static void PaintEmptyNiche(Painter painter, SKRect box)
    {
        using var niche = Shapes.Niche(box);
        painter.Gradient(niche, [Tone.Night.Fade(.55f), Tone.Night.Fade(.32f)]);
        painter.Stroke(niche, Tone.Ink);
    }
}
