/*
 * Writes large letters darker than the wood, with a light edge 4 units below, to look sunken.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>Letters cut into dark wood.</summary>
public sealed class Carving : ThemedText
{
    public Carving()
    {
        (Style, Colour) = (TextStyle.Title with { Size = 96 }, Tone.WoodDark.Darker(.55f));
        Effects = [EdgeEffect.Shadow(Tone.WoodLight.Fade(.55f), 0, 4)];
    }
}
