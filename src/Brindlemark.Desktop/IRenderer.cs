namespace Brindlemark.Desktop;

/// <summary>Brings a stage's changes into a window.</summary>
internal interface IRenderer : IDisposable
{
    /// <summary>Returns whether anything was drawn.</summary>
    /// <exception cref="DisplayException">The device is gone.</exception>
    bool Present(Stage stage);
}
