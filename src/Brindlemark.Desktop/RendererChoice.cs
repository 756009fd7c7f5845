namespace Brindlemark.Desktop;

/// <summary>
/// Auto takes the GPU only where OpenGL really runs on one; Gpu takes any OpenGL. Both fall back to software.
/// </summary>
public enum RendererChoice { Auto, Gpu, Software }
