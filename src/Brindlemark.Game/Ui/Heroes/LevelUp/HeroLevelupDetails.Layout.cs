using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Heroes;

public sealed partial class HeroLevelupDetails
{
    private Person imageHero = null!;
    private Particles sparks = null!;
    private ThemedText textHeroName = null!;
    private ThemedText textHeroClass = null!;
    private ThemedText textLevel = null!;
    private Grid contents = null!;
    private Column actions = null!;

    private void BuildTree() => Add(new OverlayWindow
    {
        Title = "Level Up!",
        Ribbon = { Colour = RoomLook.Heroes.Paint },
        Dim = { OnClick = Close },
        Window = { Place = Place.Middle(Place.FIT, -80, 90), Padding = (70, 170, 70, 70) },
        Content =
        [
            new Column
            {
                Gap = 24,
                Children =
                [
                    BuildHeader(),
                    contents = new Grid { Name = "Gains", Columns = 2, CellSize = new(550, 100), Gap = new(20, 14) },
                    actions = new Column { Name = "NewActions", Gap = 14, IsActive = false },
                    new ThemedButton
                    {
                        Name = "LevelUpDone", Caption = "Done", Mark = "check-mark", Mood = ButtonMood.Confirm,
                        Height = 150, OnClick = Close,
                    },
                ],
            },
        ],
    });

    private Row BuildHeader() => new()
    {
        Padding = (30, 10, 0, 20), Gap = 70,
        Children =
        [
            new Node
            {
                Width = 320, Height = 360,
                Children =
                [
                    new Rays { IgnoresLayout = true, Place = Place.Centre(560, 560) },
                    imageHero = new Person { Ground = HeroPortrait.Daylight, Expression = "smileBig" },
                    sparks = new Particles
                    {
                        IgnoresLayout = true, Sprites = [new IconSprite("polar-star", Dye.Gold)], Speed = 1000,
                        Gravity = 900,
                    },
                ],
            },
            new Column
            {
                Width = 0, Grow = 1, Justify = Alignment.Centre,
                Children =
                [
                    textHeroName = new ThemedText { Name = "HeroName", Style = TextStyle.Heading, SmallestScale = .6f },
                    textHeroClass = new ThemedText { Style = TextStyle.Aside, Colour = Tone.TextSoft },
                    textLevel = new ThemedText
                    {
                        Name = "HeroLevel", Style = TextStyle.Title, Colour = Tone.BrassLight, Outline = 5,
                    },
                ],
            },
        ],
    };

    private void AddImprovedAttribute(AttributeGain gain) =>
        contents.Add(new Stat { Icon = AttributeIcons.Of(gain.Label), Value = gain.Text });

    private void AddLearnedAction(HeroAction action)
    {
        if (!actions.IsActive)
            actions.Add(new Heading { Text = "New Actions" });
        actions.IsActive = true;
        actions.Add(new LearnedAction()).Setup(action.heroActionName);
    }

    private void ClearContents()
    {
        contents.Clear();
        actions.Clear();
        actions.IsActive = false;
    }
}
