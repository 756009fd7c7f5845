/*
 * Finds the scenes by reflection and starts a game for one of them. Each SceneAttribute on a
 * public static method gives a scene of its own, so a method with three attributes appears three
 * times; the method must fit Action<TestGame>, or building the list throws.
 */
using System.Reflection;

namespace Brindlemark.Gallery;

/// <summary>One sight of the gallery.</summary>
internal sealed record Scene(SceneAttribute About, Action<TestGame> Arrange)
{
    public static List<Scene> All { get; } =
    [
        .. typeof(Scene).Assembly.GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
            .SelectMany(method => method.GetCustomAttributes<SceneAttribute>()
                .Select(about => new Scene(about, method.CreateDelegate<Action<TestGame>>())))
            .OrderBy(scene => scene.Name, StringComparer.Ordinal),
    ];

    public string Name => About.Name;

    public TestGame Start(SKSizeI? window)
    {
        var (width, height) = (window?.Width ?? About.Width, window?.Height ?? About.Height);
        var game = TestGame.Start(width: width, height: height, showsLoadingScreen: About.ShowsLoadingScreen);
        Arrange(game);
        game.RunFor(About.Settle);
        return game;
    }
}
