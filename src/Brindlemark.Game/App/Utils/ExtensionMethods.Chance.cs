/*
 * Shuffles a list with the generator that the caller passes in, and draws profile names without
 * repeats through Chance.
 */
namespace Brindlemark.Game.App;

public static partial class ExtensionMethods
{
    /// <summary>Shuffles in place.</summary>
    public static List<T> Shuffle<T>(this List<T> target, Generator draws)
    {
        for (var i = 0; i < target.Count; i++)
        {
            // Draws only from the places not yet settled, i included, which makes each order
            // equally likely. Drawing from the whole list each time would favour some orders.
            var other = draws.Range(i, target.Count);
            (target[i], target[other]) = (target[other], target[i]);
        }
        return target;
    }

    /// <summary>The asset names of up to so many different profiles, in the order drawn.</summary>
    public static List<string> RandomTradingProfileList(this List<TradingProfile> sourceProfiles, int selections)
    {
        // Drawn profiles are removed from this copy, so the caller's list stays whole.
        List<TradingProfile> left = [.. sourceProfiles];
        List<string> names = [];
        while (names.Count < selections && left.Count > 0)
        {
            var drawn = Chance.Range(0, left.Count);
            names.Add(left[drawn].name);
            left.RemoveAt(drawn);
        }
        return names;
    }
}
