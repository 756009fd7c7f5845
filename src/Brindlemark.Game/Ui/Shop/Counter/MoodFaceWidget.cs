namespace Brindlemark.Game.Ui.Shop;

/// <summary>The customer's mood as the face and name of its band.</summary>
public sealed class MoodFaceWidget : BandGauge
{
    private readonly Picture face;

    public MoodFaceWidget()
        : base("Mood") => face = AddDial(new Picture { Place = Place.Anchored(Anchor.Centre, 0, -14, 244, 244) });

    protected override string Show(float value)
    {
        face.Sprite = HagglingSystem.GetMood((int)value).displaySprite;
        return HagglingSystem.ColoredMoodString((int)value);
    }
}
