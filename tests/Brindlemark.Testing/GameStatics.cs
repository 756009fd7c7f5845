using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Brindlemark.Testing;

/// <summary>
/// The game's single instances, static events and flags. They are found rather than listed by hand, so that a new one
/// can never leak from one test into the next.
/// </summary>
public static class GameStatics
{
    private const BindingFlags STATIC =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static List<Action>? restorers;

    /// <summary>Puts every static back to how it was at the first call, which must precede the game's start.</summary>
    public static void Reset()
    {
        restorers ??= [.. typeof(GameManager).Assembly.GetTypes().Where(IsReset).SelectMany(RestorersOf)];
        restorers.ForEach(restore => restore());
    }

    private static bool IsReset(Type type) => !type.ContainsGenericParameters && !type.IsEnum
        && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !type.IsDefined(typeof(KeptAcrossRunsAttribute))
        && (type.DeclaringType is null || IsReset(type.DeclaringType));

    private static IEnumerable<Action> RestorersOf(Type type)
    {
        foreach (var field in type.GetFields(STATIC))
        {
            if (field.IsLiteral || field.IsDefined(typeof(KeptAcrossRunsAttribute)))
                continue;
            var first = field.GetValue(null);
            if (!field.IsInitOnly)
                yield return () => field.SetValue(null, first);
            if (first is Array array)
            {
                var copy = (Array)array.Clone();
                yield return () => Array.Copy(copy, array, copy.Length);
            }
            else if (first is IEnumerable collection && !collection.Cast<object>().Any()
                && first.GetType().GetMethod("Clear", []) is { } clear)
            {
                yield return () => clear.Invoke(first, null);
            }
        }
    }
}
