namespace Brindlemark.Game.Ui.Expeditions;

public sealed partial class BeginExpeditionPanel
{
    private const float PARTY_TOP = 1392;
    private const float HEAD_HEIGHT = 290;
    private const float PLANK_WIDTH = 1360;

    public List<LocationWarningDisplay> warningDisplays = [];
    public List<PartyMemberDisplay> partyMembers = [];

    private Room room = null!;
    private Tile imageQuest = null!;
    private Node imageDungeonFrameBorder = null!;
    private ThemedText textWorld = null!;
    private Emblem imageClass = null!;
    private Emblem timeCondition = null!;
    private Emblem equipmentCondition = null!;
    private Stat textTimeRequired = null!;
    private Stat textQuestCost = null!;
    private Stat imageDifficulty = null!;
    private ThemedScrollView mobGroupList = null!;
    private Pool<MOBTemplateDisplay> mobDisplays = null!;
    private Outlook outlook = null!;
    private Heading textPartySize = null!;
    private PartyMemberDestination imageDeleteMember = null!;
    private Stat textHealth = null!;
    private Stat textArmor = null!;
    private Stat textAccuracy = null!;
    private Stat textCarryingCapacity = null!;
    private Stat textCritical = null!;
    private Stat textLuck = null!;
    private Stat textDamage = null!;
    private Stat textCommand = null!;
    private Pool<EquipmentRequirementDisplay> requiredEquipmentDisplays = null!;
    private Picture signpost = null!;
    private Speech textAdvice = null!;

    /// <summary>Paints the wall, the frames and the large planks beside the loop, ahead of an opening.</summary>
    public static void PaintAhead(float pixelsPerUnit)
    {
        (Part Part, SKSize Size)[] parts =
        [
            (new Room(RoomLook.Expeditions), new(Painter.WIDTH, Painter.HEIGHT)),
            (new Plank(), new(PLANK_WIDTH, HEAD_HEIGHT)),
            (new Plank { Colour = MOBTemplateDisplay.Wood }, new(PLANK_WIDTH, MOBTemplateDisplay.TALL_HEIGHT)),
        ];
        Task.Run(() =>
        {
            Array.ForEach(parts, order => order.Part.Prepare(order.Size, pixelsPerUnit));
            Board.Prepare(Skin.BoardFrame, pixelsPerUnit);
        });
    }

    private void BuildTree()
    {
        var dragged = new DraggedPartyMember();
        room = Add(new Room(RoomLook.Expeditions, "Expedition"));
        room.Sign.Text.SmallestScale = .45f;
        Add(BuildHead());
        Add(BuildMonsters());
        textPartySize = Add(new Heading { Name = "PartySize", Place = Place.Top(96, 1262, 70) });
        textPartySize.Label.Outline = 4;
        Add(BuildSummary());
        Add(BuildParty(dragged));
        Add(BuildAdvice());
        imageDeleteMember = Add(new PartyMemberDestination
        {
            Name = "DeleteMember", Place = Place.Top(150, 1190, 300), OnClick = RemoveCurrentMember_Click,
        });
        Add(dragged);
    }

    private Pressable BuildHead()
    {
        warningDisplays = [.. ContentLibrary.Current.All<LocationWarning>().Select(w => new LocationWarningDisplay(w))];
        return new()
        {
            Name = "LocationHead", Place = Place.Top(HEAD_HEIGHT, Room.CONTENT_TOP, 40),
            OnClick = ShowLocationQuickView,
            Children =
            [
                new Plank(),
                imageQuest = new Tile { Name = "LocationPicture", Place = Place.At(30, 26, 236, 236) },
                imageDungeonFrameBorder = new Drawing("dungeon frame", PaintDungeonFrame)
                {
                    Name = "DungeonFrame", Place = Place.At(30, 26, 236, 236), Overhang = 14,
                },
                new Row
                {
                    Place = Place.At(300, 20, 1030, 100), Gap = 12,
                    Children =
                    [
                        textWorld = new ThemedText { Style = TextStyle.Aside, Colour = Tone.TextSoft, Grow = 1 },
                        timeCondition = Condition("TimeCondition", "sundial Gold"),
                        equipmentCondition = Condition("EquipmentCondition", "battle-gear"),
                        imageClass = Condition("ClassCondition", "three-friends"),
                        .. warningDisplays,
                    ],
                },
                new Grid
                {
                    Place = Place.At(300, 132, 1030, 130), Columns = 3, CellSize = new(0, 130), Gap = new(16),
                    Children =
                    [
                        textTimeRequired = Chip("TimeRequired", "Takes", Sprites.Parse("hourglass Timber")),
                        textQuestCost = Chip("QuestCost", "Costs", Sprites.Parse("two-coins")),
                        new Pressable
                        {
                            Name = "Difficulty", OnClick = ShowQuickviewForDifficulty,
                            Children = [imageDifficulty = new Stat()],
                        },
                    ],
                },
            ],
        };
    }

    private ThemedScrollView BuildMonsters()
    {
        var cards = new Column { Gap = 14, Children = [outlook = new Outlook { Grow = 1 }] };
        mobDisplays = new(cards, () => new MOBTemplateDisplay());
        return mobGroupList = new()
        {
            Name = "Monsters", Place = Place.Top(682, 584), Padding = (40, 14), Children = [cards],
        };
    }

    private Node BuildParty(DraggedPartyMember dragged)
    {
        partyMembers =
        [
            .. Enumerable.Range(0, ExpeditionData.PARTY_PLACES).Select(index =>
                new PartyMemberDisplay(index, dragged) { Place = Place.At(LeftOf(index), 0, 196, 222) }),
        ];
        return new()
        {
            Name = "Party", Place = Place.Top(290, PARTY_TOP),
            Children = [RowName("Front row", LeftOf(0)), RowName("Back row", LeftOf(3)), .. partyMembers],
        };

        static float LeftOf(int place) => 52 + place * 220 + place / 3 * 40;
    }

    private Board BuildSummary() => new()
    {
        Name = "PartyStats", Place = Place.Top(360, 1700, 24), Padding = 40,
        Children =
        [
            new Grid
            {
                Columns = 4, CellSize = new(0, 135), Gap = new(10),
                Children =
                [
                    textHealth = Chip("PartyHealth", "Health", GUITheme.instance.spriteHealth),
                    textArmor = Chip("PartyArmor", "Defense", GUITheme.instance.spriteDefense),
                    textAccuracy = Chip("PartyAccuracy", "Wpn. Acc.", GUITheme.instance.spriteAccuracy),
                    textCarryingCapacity = Chip("PartyCarrying", "Can carry", Sprites.Parse("knapsack")),
                    textCritical = Chip("PartyCritical", "Critical", GUITheme.instance.spriteCritical),
                    textLuck = Chip("PartyLuck", "Luck", GUITheme.instance.spriteLuck),
                    textDamage = Chip("PartyDamage", "Wpn. Dmg.", GUITheme.instance.spriteDamage),
                    textCommand = Chip("PartyCommand", "Command", Sprites.Parse("rally-the-troops")),
                ],
            },
        ],
    };

    private Row BuildAdvice()
    {
        signpost = new Picture { Sprite = Sprites.Parse("direction-signs Timber"), Width = 170, Height = 170 };
        var wanted = new Row { Gap = 24, Children = [signpost] };
        requiredEquipmentDisplays = new(wanted, () => new EquipmentRequirementDisplay());
        textAdvice = new Speech { Name = "Advice", Grow = 1, Label = { MaxLines = 3 } };
        return new() { Place = Place.Top(210, 2086, 46), Gap = 70, Children = [wanted, textAdvice] };
    }

    private static Stat Chip(string name, string caption, Sprite? icon) =>
        new() { Name = name, Caption = caption, Icon = icon, Label = { SmallestScale = .6f } };

    private static Emblem Condition(string name, string icon) =>
        new() { Name = name, Icon = Sprites.Parse(icon), MinWidth = 92, MinHeight = 92 };

    private static ThemedText RowName(string name, float left) => new()
    {
        Text = name, Style = TextStyle.Label, Outline = 3, Align = Alignment.Centre,
        Place = Place.At(left, 244, 636, 52),
    };

    private static void PaintDungeonFrame(Painter painter, SKRect box)
    {
        using var frame = Shapes.Round(box, box.Width * Painter.TILE_CORNER);
        painter.Rim(frame, Tone.Brass, 14);
    }
}
