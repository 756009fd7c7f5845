/*
 * Gathers the CloudSprite behaviours in its node's branch on enabling, unless the array already
 * has entries.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Knows the clouds below its node.</summary>
public sealed class CloudManager : Behaviour
{
    public CloudSprite[] clouds = [];

    protected override void HandleEnabled()
    {
        if (clouds.Length == 0)
            clouds = [.. Node.Branch().SelectMany(node => node.Behaviours.OfType<CloudSprite>())];
    }
}
