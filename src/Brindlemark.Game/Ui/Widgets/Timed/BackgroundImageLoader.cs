namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Gives a picture one of several sprites at each showing.</summary>
public sealed class BackgroundImageLoader : Behaviour
{
    public List<Sprite> backgrounds = [];
    public Picture? imageBackground;   // its own node unless given

    protected override void HandleEnabled()
    {
        if (backgrounds.Count > 0)
            (imageBackground ?? (Picture)Node).Sprite = backgrounds[Chance.Range(0, backgrounds.Count)];
    }
}
