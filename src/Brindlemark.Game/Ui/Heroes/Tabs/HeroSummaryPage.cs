/*
 * Stacks the class and level figures, the two hand cards, and a space that holds either the
 * class's description or the button to claim a level. Show refills them all from one hero, while
 * the claim itself is the action handed to the constructor.
 */
namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The first tab: class and level, what each hand can do, and a level to claim.</summary>
public sealed class HeroSummaryPage : Column
{
    private readonly Pool<SheetChip> figures;
    private readonly HandCard rightHand = new() { Name = "RightHand" };
    private readonly HandCard leftHand = new() { Name = "LeftHand" };
    private readonly ThemedButton levelUp;
    private readonly ThemedText textAbout = new()
    {
        Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre, Wraps = true, MaxLines = 3,
    };

    public HeroSummaryPage(Action claimLevel)
    {
        (Name, Padding, Gap) = ("Summary", (26, 26, 22, 20), 18);
        figures = SheetChip.GridIn(this, 2);
        Add(new Row { Gap = 16, Height = 392, Align = Alignment.Stretch, Children = [rightHand, leftHand] });
        levelUp = new ThemedButton
        {
            Name = "ClaimLevel", Caption = "Level Up!", Mark = "up", Mood = ButtonMood.Confirm, OnClick = claimLevel,
            Place = Place.Centre(640, 140),
        };
        Add(new Node { Grow = 1, Height = 0, Padding = (30, 0), Children = [textAbout, levelUp] });
    }

    public void Show(HeroData hero)
    {
        figures.Show(new HeroSheet(hero).Summary, SheetChip.Fill);

        // A two-handed weapon hides the left card, as does a hero for whom HasLeftHand is false.
        // The card is filled below even while hidden.
        leftHand.IsActive = !hero.hasTwoHandedWeapon && HeroOutfitting.HasLeftHand(hero);
        rightHand.Show(hero, EquipmentSlotType.WeaponRight);
        leftHand.Show(hero, EquipmentSlotType.WeaponLeft);

        (levelUp.IsActive, textAbout.IsActive) = (hero.hasLevelledUp, !hero.hasLevelledUp);
        // A level can be earned and still be refused; the button then stays in view, but with its
        // mood off.
        levelUp.Mood = HeroTraining.LevelRefusal(hero) is null ? ButtonMood.Confirm : ButtonMood.Off;
        textAbout.Text = hero.heroClass?.shortDescription ?? "";
    }
}
