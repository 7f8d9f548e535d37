namespace Drellix.Desktop.Drawing.Flat;

/// <summary>Place of a picture in the shared texture, as shares of it; y grows downwards.</summary>
public readonly record struct Picture(Vector2 Low, Vector2 High)
{
    public Picture Part(Vector2 from, Vector2 size) => new(Low + (High - Low) * from, Low + (High - Low) * (from + size));
}

/// <summary>
/// One picture in several sizes, each half as large as the one before, so that small copies don't flicker. A choice here is
/// far cheaper than one for every pixel.
/// </summary>
/// <param name="width">Of the first, in pixels.</param>
/// <param name="around">The rectangle in which it shows anything, as shares of it.</param>
/// <param name="parts">The same place in several rectangles that leave out more.</param>
/// <param name="bare">The same without the light around it, if it has some.</param>
public sealed class PictureSizes(float width, Picture[] sizes, Picture around, Picture[] parts, PictureSizes? bare = null)
{
    /// <summary>Width on the screen from which several parts cost less than one rectangle around them.</summary>
    const float LargeWidth = 56;

    /// <summary>Below this share of its width a picture gives way to the next smaller one.</summary>
    const float Least = 0.7f;

    /// <summary>Enlarged further, the pixels of a picture show unless they are smoothed.</summary>
    const float MostEnlarged = 2.2f;

    readonly Picture[] _around = [around];

    public Picture Largest => sizes[0];

    public PictureSizes Bare => bare ?? this;

    /// <summary>The one that suits a width in pixels of the window.</summary>
    public Picture For(float pixels)
    {
        int size = 0;
        for (float least = width * Least; pixels < least && size < sizes.Length - 1; least /= 2) size++;
        return sizes[size];
    }

    /// <summary>It is drawn so large that it needs smoothing, also where that is slow.</summary>
    public bool NeedsSmoothing(float pixels) => pixels > width * MostEnlarged;

    /// <summary>What of it is worth drawing at a width in pixels of the window.</summary>
    public ReadOnlySpan<Picture> PartsFor(float pixels) => pixels < LargeWidth ? _around : parts;
}
