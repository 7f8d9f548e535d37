using Drellix.Desktop.Windowing;

namespace Drellix.Desktop.Drawing;

/// <summary>
/// Draws what the world's cameras see. It may change any state of the graphics library but leaves the window's own frame
/// buffer bound.
/// </summary>
public interface ISceneView : IDisposable
{
    /// <summary>Below the UI, into the given part of the window.</summary>
    void Draw(in Viewport viewport);

    /// <summary>
    /// A small scene that the UI shows as a picture: its texture, upside down as frame buffers are and premultiplied, drawn
    /// at most once a frame. 0 when the source is none of its own.
    /// </summary>
    /// <param name="source">What the image names, such as a stage.</param>
    /// <param name="width">Width of the picture in pixels of the window.</param>
    uint DrawPicture(object source, int width, int height);
}
