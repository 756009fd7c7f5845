namespace Brindlemark.Desktop;

/// <summary>Brings a stage's changes into a window.</summary>
internal interface IRenderer : IDisposable
{
    /// <summary>Returns whether anything was drawn. Throws <see cref="DisplayException"/> when the device is gone.</summary>
    bool Present(Stage stage);
}
