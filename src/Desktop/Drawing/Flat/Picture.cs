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
public sealed class PictureSizes(float width, Picture[] sizes)
{
    /// <summary>Below this share of its width a picture gives way to the next smaller one.</summary>
    const float Least = 0.7f;

    public Picture Largest => sizes[0];

    /// <summary>The one that suits a width in pixels of the window.</summary>
    public Picture For(float pixels)
    {
        int size = 0;
        for (float least = width * Least; pixels < least && size < sizes.Length - 1; least /= 2) size++;
        return sizes[size];
    }
}
