using Drellix.Desktop.Windowing;

namespace Drellix.Desktop.Drawing;

/// <summary>
/// Draws what the world's cameras see: below the UI, into the given part of the window. It may change any state of the
/// graphics library but leaves the window's own frame buffer bound.
/// </summary>
public interface ISceneView : IDisposable
{
    void Draw(in Viewport viewport);
}
