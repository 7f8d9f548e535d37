using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drellix.Desktop.Windowing;

public static class Screenshot
{
    const uint ReadBuffer = 0x8CA8, DrawBuffer = 0x8CA9;
    const int Colours = 0x4000;

    /// <summary>Writes what the window shows right now, without the bars around the canvas. Runs before the buffers swap.</summary>
    public static void Save(string file, in Viewport viewport)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        Rlgl.DrawRenderBatchActive();
        // Reading the window itself loses its smoothing, so it is copied into a plain buffer first.
        var copy = Raylib.LoadRenderTexture(viewport.Width, viewport.Height);
        Rlgl.BindFramebuffer(ReadBuffer, 0);
        Rlgl.BindFramebuffer(DrawBuffer, copy.Id);
        rlBlitFramebuffer(viewport.X, viewport.Foot, viewport.X + viewport.Width, viewport.Foot + viewport.Height,
            0, 0, viewport.Width, viewport.Height, Colours);
        Rlgl.DisableFramebuffer();
        var image = Raylib.LoadImageFromTexture(copy.Texture);
        Raylib.ImageFlipVertical(ref image);
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
        bool isSaved = Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
        Raylib.UnloadRenderTexture(copy);
        if (!isSaved) throw new IOException($"\"{file}\" cannot be written.");
    }

    // The binding leaves out this call's parameters.
    [DllImport("raylib")]
    static extern void rlBlitFramebuffer(int fromLeft, int fromFoot, int fromRight, int fromTop, int toLeft, int toFoot, int toRight, int toTop, int mask);
}
