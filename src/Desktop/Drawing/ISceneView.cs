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

    /// <summary>Makes room for a picture as wide as the window, while nobody waits for one.</summary>
    void Reserve(in Viewport viewport);

    /// <summary>
    /// A small scene that the UI shows as a picture: its texture, upside down as frame buffers are and premultiplied, drawn
    /// at most once a frame. Without a texture when the source is none of its own.
    /// </summary>
    /// <param name="source">What the image names, such as a stage.</param>
    /// <param name="width">Width of the picture in pixels of the window.</param>
    DrawnPicture DrawPicture(object source, int width, int height);

    /// <summary>How many pictures of stages have been drawn so far. One on which nothing has moved is not drawn again.</summary>
    long StageCount { get; }
}

/// <summary>A picture in the lower left corner of a texture that may be larger.</summary>
/// <param name="Width">Of the picture, in pixels of the texture.</param>
/// <param name="Stride">Width of the texture.</param>
public readonly record struct DrawnPicture(uint Texture, int Width, int Height, int Stride, int Rows)
{
    /// <summary>The middle of its first pixel, in texture coordinates.</summary>
    public Vector2 Min => new(0.5f / Stride, 0.5f / Rows);

    /// <summary>The middle of its last pixel. Beyond it the texture may hold what is left of an earlier, larger picture.</summary>
    public Vector2 Max => new((Width - 0.5f) / Stride, (Height - 0.5f) / Rows);
}
