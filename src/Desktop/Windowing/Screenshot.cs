using Raylib_cs;

namespace Drellix.Desktop.Windowing;

public static class Screenshot
{
    /// <summary>Writes what the window shows right now. Runs before the buffers swap.</summary>
    public static unsafe void Save(string file, in Viewport viewport)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        var copy = WindowCopy.Take(viewport);
        var image = Raylib.LoadImageFromTexture(copy.Texture);
        Raylib.ImageFlipVertical(ref image);
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
        int length = 0;
        using var format = ".png".ToAnsiBuffer();
        byte* picture = (byte*)Raylib.ExportImageToMemory(image, format.AsPointer(), &length);
        Raylib.UnloadImage(image);
        Raylib.UnloadRenderTexture(copy);
        if (picture is null) throw new IOException($"\"{file}\" cannot be written.");
        // The library itself knows only names in the letters of the system's own language.
        File.WriteAllBytes(file, new ReadOnlySpan<byte>(picture, length));
        Raylib.MemFree(picture);
    }
}
