using Raylib_cs;

namespace Drellix.Desktop.Windowing;

public static class Screenshot
{
    /// <summary>Writes what the window shows right now. Runs before the buffers swap.</summary>
    public static void Save(string file, in Viewport viewport)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        var copy = WindowCopy.Take(viewport);
        var image = Raylib.LoadImageFromTexture(copy.Texture);
        Raylib.ImageFlipVertical(ref image);
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
        bool isSaved = Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
        Raylib.UnloadRenderTexture(copy);
        if (!isSaved) throw new IOException($"\"{file}\" cannot be written.");
    }
}
