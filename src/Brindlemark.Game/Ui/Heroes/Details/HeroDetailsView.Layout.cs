using static Brindlemark.Game.Model.Items.EquipmentSlotType;

namespace Brindlemark.Game.Ui.Heroes;

public sealed partial class HeroDetailsView
{
    private const float TABS_TOP = 1276;
    private const float BRIEF_TABS_TOP = 594;

    private readonly List<HeroEquipmentSlotView> equipmentSlots = [];
    private Room room = null!;
    private Board wardrobe = null!;
    private HeroFigure figure = null!;
    private Emblem imageSilhouette = null!;
    private RoundButton classButton = null!;
    private Node dismissTool = null!;
    private Badge invalidPlanMark = null!;
    private Badge badEffectsMark = null!;
    private ThemedText textNoPockets = null!;
    private Plank briefHeader = null!;
    private HeroFigure briefFigure = null!;
    private ThemedText textClass = null!;
    private ThemedText textLPAvailable = null!;
    private HeroDetailsTabPanel detailTabs = null!;

    private void BuildTree()
    {
        room = Add(new Room(RoomLook.Heroes, "Hero"));
        wardrobe = Add(new Board { Name = "Wardrobe", Place = Place.Top(962, Room.CONTENT_TOP, 24) });
        BuildFigure();
        BuildTools();
        BuildSlots();
        briefHeader = Add(BuildBriefHeader());
        detailTabs = Add(new HeroDetailsTabPanel(this) { OnTurning = DisplayHeader });
    }

    private void BuildFigure()
    {
        figure = new(PortraitClicked);
        figure.Face.Place = Place.At(268, 16, 404, 470);
        (figure.Health.Place, figure.Experience.Place) = (Place.At(250, 560, 892, 66), Place.At(250, 644, 892, 66));
        wardrobe.Add(new Node { Place = Place.At(226, 30, 940, 524), ClipsChildren = true, Children = [figure.Face] });
        imageSilhouette = wardrobe.Add(new Emblem { Name = "Silhouette", Place = Place.At(470, 424, 116, 116) });
        wardrobe.Add(figure.Health);
        wardrobe.Add(figure.Experience);
    }

    private void BuildTools()
    {
        badEffectsMark = new Badge { Name = "BadEffects", IsActive = false };
        invalidPlanMark = new Badge { Name = "InvalidPlan", IsActive = false };
        classButton = new RoundButton { Name = "buttonClass", IsSilent = true, OnClick = ShowQuickViewForClass };
        AddTool(244, 64, "Effects", new RoundButton
        {
            Name = "buttonEffects", Mark = "sparkles", OnClick = ShowHeroEffects, Children = [badEffectsMark],
        });
        AddTool(244, 300, "Plan", new RoundButton
        {
            Name = "buttonBattlePlan", Mark = "scroll-quill", OnClick = ShowBattlePlan, Children = [invalidPlanMark],
        });
        AddTool(928, 64, "Class", classButton);
        dismissTool = AddTool(928, 300, "Dismiss", new RoundButton
        {
            Name = "buttonDismiss", Mark = "walking-boot", Mood = ButtonMood.Refuse, OnClick = RequestDismiss,
        });
    }

    private Node AddTool(float x, float y, string caption, RoundButton button)
    {
        button.Place = Place.At(40, 0, 140, 150);
        var words = new ThemedText
        {
            Text = caption, Style = TextStyle.Small, Align = Alignment.Centre, Outline = 4, Place = Place.Bottom(56),
        };
        return wardrobe.Add(new Node { Place = Place.At(x, y, 220, 214), Children = [button, words] });
    }

    private void BuildSlots()
    {
        EquipmentSlotType[] left = [Helmet, Necklace, Armor, Hands, RingLeft];
        EquipmentSlotType[] right = [WeaponRight, WeaponLeft, Belt, Feet, RingRight];
        for (var i = 0; i < left.Length; i++)
        {
            AddSlot(left[i], $"slot{left[i]}", Place.At(46, 44 + i * 178, 166, 162));
            AddSlot(right[i], $"slot{right[i]}", Place.At(1180, 44 + i * 178, 166, 162));
        }

        foreach (var (i, pocket) in EquippingUtils.beltSlots.Index())
            AddSlot(pocket, $"slotBelt_{i}", Place.At(250 + i * 151, 768, 137, 137));
        textNoPockets = wardrobe.Add(new ThemedText
        {
            Name = "NoPockets", Text = "No belt, so no pockets.", Style = TextStyle.Aside, Colour = Tone.TextSoft,
            Align = Alignment.Centre, Place = Place.At(250, 768, 892, 137),
        });
    }

    private void AddSlot(EquipmentSlotType type, string name, Place place) =>
        equipmentSlots.Add(wardrobe.Add(new HeroEquipmentSlotView(type, this) { Name = name, Place = place }));

    private Plank BuildBriefHeader()
    {
        briefFigure = new(PortraitClicked);
        briefFigure.Face.Place = Place.At(26, 20, 204, 230);
        briefFigure.Health.Place = Place.At(280, 120, 740, 58);
        briefFigure.Experience.Place = Place.At(280, 194, 740, 58);
        return new()
        {
            Name = "BriefHeader", Place = Place.Top(286, Room.CONTENT_TOP, 40), IsActive = false,
            Children =
            [
                new Node { Place = Place.Fill(4), ClipsChildren = true, Children = [briefFigure.Face] },
                textClass = new ThemedText { Style = TextStyle.Heading, Place = Place.At(280, 16, 740, 96) },
                briefFigure.Health,
                briefFigure.Experience,
                textLPAvailable = new ThemedText
                {
                    Name = "LearningPoints", Style = TextStyle.Figure with { Size = 112 }, Align = Alignment.Centre,
                    Outline = 5, Place = Place.At(1060, 40, 276, 136),
                },
                new ThemedText
                {
                    Text = "LP Available", Style = TextStyle.Label, Colour = Tone.TextSoft, Align = Alignment.Centre,
                    Place = Place.At(1060, 182, 276, 56),
                },
            ],
        };
    }
}
