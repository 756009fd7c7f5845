using System.Collections.Concurrent;
using System.Reflection;

namespace Brindlemark.Toolkit;

/// <summary>What a class overrides, so that the many nodes that neither tick nor draw cost nothing per frame.</summary>
internal sealed record Overrides(bool NeedsFrames, bool Draws)
{
    private static readonly ConcurrentDictionary<Type, Overrides> Known = new();

    public static Overrides Of(Type type) => Known.GetOrAdd(type, static type => new(
        Has(type, "HandleFrame") || Has(type, "HandleStarted"),
        Has(type, "Draw", typeof(DrawContext)) || Has(type, "DrawOver", typeof(DrawContext))));

    private static bool Has(Type type, string method, params Type[] parameters) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic, parameters) is { } found
        && found.DeclaringType != found.GetBaseDefinition().DeclaringType;
}
