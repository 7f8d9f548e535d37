using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Drellix.Desktop.Painting;

/// <summary>
/// A drawing in the atlas, from the middle of its first pixel to the middle of its last one, so that it never mixes with its
/// neighbours; its outermost pixels are clear.
/// </summary>
/// <param name="Min">In texture coordinates, like <paramref name="Max"/>.</param>
/// <param name="Size">In pixels.</param>
public readonly record struct AtlasPart(Vector2 Min, Vector2 Max, Vector2 Size);

/// <summary>
/// One texture for all letters and icons, filled in shelves as they are needed. When it is full it starts anew, and everything is
/// drawn again on demand. It grows only when it did not last.
/// </summary>
public sealed unsafe class Atlas(QuadBatch batch) : IDisposable
{
    const int FirstSide = 2048, LargestSide = 4096;

    /// <summary>Clear pixels behind and below each drawing: where edges are smoothed, its rim also shows what lies just beyond it.</summary>
    const int Gap = 1;

    /// <summary>Frames for which a texture of the right size lasts at least.</summary>
    const int Lasting = 120;

    record struct Shelf(int Top, int Height, int Used);

    readonly List<Shelf> _shelves = [];
    int _width, _height, _foot;
    long _begun;

    public uint Texture { get; private set; }

    /// <summary>Rises when all earlier parts have become invalid.</summary>
    public int Age { get; private set; }

    /// <summary>There is room for what isn't in view yet. What is would else be pushed out, and come back at the cost of the other.</summary>
    public bool IsRoomy => _foot <= _height / 2;

    /// <summary>Takes a drawing in; its pixels are red, green, blue and alpha.</summary>
    public AtlasPart Add(SKBitmap drawing)
    {
        if (_width == 0) Restart(FirstSide, FirstSide);
        int width = drawing.Width, height = drawing.Height;
        if (!TryPlace(width, height, out int x, out int y))
        {
            // What waits to be drawn still shows the old parts.
            batch.Flush();
            bool isTight = batch.Frame - _begun < Lasting || height + Gap > _height;
            if (width + Gap > _width || isTight && _height == LargestSide) Restart(LargestSide, LargestSide);
            // More height alone often does, for half the memory.
            else Restart(_width, isTight ? LargestSide : _height);
            if (!TryPlace(width, height, out x, out y)) throw new InvalidOperationException($"A drawing of {width} x {height} pixels does not fit the atlas.");
        }
        var size = new Vector2(_width, _height);
        Rlgl.UpdateTexture(Texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, (void*)drawing.GetPixels());
        return new AtlasPart(new Vector2(x + 0.5f, y + 0.5f) / size, new Vector2(x + width - 0.5f, y + height - 0.5f) / size,
            new Vector2(width - 1, height - 1));
    }

    public void Dispose()
    {
        if (Texture != 0) Rlgl.UnloadTexture(Texture);
    }

    /// <summary>On the lowest shelf that fits without much loss, else on a new one. When there is no room for one, any shelf that fits will do.</summary>
    bool TryPlace(int width, int height, out int x, out int y)
    {
        (width, height) = (width + Gap, height + Gap);
        int shelf = FindShelf(width, height, height + 2 + height / 4);
        if (shelf < 0 && _foot + height <= _height && width <= _width)
        {
            shelf = _shelves.Count;
            _shelves.Add(new Shelf(_foot, height, 0));
            _foot += height;
        }
        if (shelf < 0) shelf = FindShelf(width, height, _height);
        (x, y) = (0, 0);
        if (shelf < 0) return false;
        (x, y) = (_shelves[shelf].Used, _shelves[shelf].Top);
        _shelves[shelf] = _shelves[shelf] with { Used = x + width };
        return true;
    }

    /// <summary>The lowest one with room for a drawing, or -1.</summary>
    int FindShelf(int width, int height, int mostHeight)
    {
        int best = -1;
        for (int i = 0; i < _shelves.Count; i++)
        {
            var shelf = _shelves[i];
            bool fits = shelf.Height >= height && shelf.Height <= mostHeight && shelf.Used + width <= _width;
            if (fits && (best < 0 || shelf.Height < _shelves[best].Height)) best = i;
        }
        return best;
    }

    void Restart(int width, int height)
    {
        if (Texture != 0) Rlgl.UnloadTexture(Texture);
        // Nothing of what it held may show in the gaps.
        void* clear = NativeMemory.AllocZeroed((nuint)(width * height), 4);
        Texture = Rlgl.LoadTexture(clear, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        NativeMemory.Free(clear);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        (_width, _height) = (width, height);
        _shelves.Clear();
        _foot = 0;
        _begun = batch.Frame;
        Age++;
    }
}
