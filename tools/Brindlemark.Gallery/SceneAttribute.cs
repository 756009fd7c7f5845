namespace Brindlemark.Gallery;

/// <summary>Marks a static method that takes a fresh <see cref="TestGame"/> to a sight worth judging.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>The window in pixels, unless the command line gives one.</summary>
    public int Width { get; init; } = 720;

    public int Height { get; init; } = 1280;

    /// <summary>Starts on the loading screen, without a frame having run.</summary>
    public bool ShowsLoadingScreen { get; init; }

    /// <summary>Seconds that pass between the method and the picture, for windows to finish opening.</summary>
    public float Settle { get; init; } = .6f;
}
