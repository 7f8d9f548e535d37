/*
 * Decodes image bytes with Skia and draws their middle square. CanDraw and Draw share Read, so
 * both accept the same pictures.
 */
using SkiaSharp;

namespace Drellix.Desktop.Icons;

/// <summary>Draws files that came from outside, and refuses those that would take too much memory.</summary>
public static class OutsidePicture
{
    /// <summary>Pixels.</summary>
    const int LongestSide = 1024;

    public static bool CanDraw(byte[] content)
    {
        using var picture = Read(content);
        return picture is not null;
    }

    /// <summary>Fills a square, from the picture's middle.</summary>
    public static void Draw(byte[] content, SKCanvas canvas, int side)
    {
        using var picture = Read(content);
        if (picture is null) return;
        int shorter = Math.Min(picture.Width, picture.Height);
        // A picture of 300 by 200 gives a square of 200 that starts at x = 50.
        var middle = SKRect.Create((picture.Width - shorter) / 2f, (picture.Height - shorter) / 2f, shorter, shorter);
        using var image = SKImage.FromBitmap(picture);
        // Starts at 1 because IconSheet's bitmap is two pixels larger than the side, which leaves
        // a clear border.
        canvas.DrawImage(image, middle, SKRect.Create(1, 1, side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    static SKBitmap? Read(byte[] content)
    {
        using var data = SKData.CreateCopy(content);
        using var codec = SKCodec.Create(data);
        // The codec knows the size before pixels are decoded, so an oversized picture never gets a
        // bitmap.
        return codec is not null && codec.Info is { Width: > 0 and <= LongestSide, Height: > 0 and <= LongestSide } ? SKBitmap.Decode(codec) : null;
    }
}
