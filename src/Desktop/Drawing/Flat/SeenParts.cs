using SkiaSharp;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>
/// Where a picture shows anything, as a few rectangles: the empty corners of a star and the inside of a ring would else cost as
/// much as what one sees.
/// </summary>
static class SeenParts
{
    /// <summary>Rows and columns that are told apart.</summary>
    const int Cells = 12;

    /// <summary>Alpha below which nobody sees anything.</summary>
    const byte Faint = 8;

    /// <summary>What smoothing adds to the rim of a small copy, in pixels of the largest.</summary>
    const float Margin = 1;

    /// <param name="corner">Of the picture within the bitmap.</param>
    /// <returns>As shares of the picture.</returns>
    public static Picture[] Of(SKBitmap bitmap, Vector2 corner, Vector2 size)
    {
        var parts = new List<Picture>();
        for (int row = 0; row < Cells; row++)
            for (int column = 0; column < Cells; column++)
            {
                if (!IsSeen(row, column)) continue;
                int first = column;
                while (column + 1 < Cells && IsSeen(row, column + 1)) column++;
                Add(new Vector2(first, row) / Cells, new Vector2(column + 1, row + 1) / Cells);
            }
        return [.. parts];

        bool IsSeen(int row, int column)
        {
            // A pixel more on each side, since the pictures are smoothed.
            var from = corner + new Vector2(column, row) * size / Cells - Vector2.One;
            var to = corner + new Vector2(column + 1, row + 1) * size / Cells + Vector2.One;
            for (int y = Math.Max(0, (int)from.Y); y < Math.Min(bitmap.Height, to.Y); y++)
                for (int x = Math.Max(0, (int)from.X); x < Math.Min(bitmap.Width, to.X); x++)
                    if (bitmap.GetPixel(x, y).Alpha >= Faint) return true;
            return false;
        }

        // Rows that reach equally far are one part.
        void Add(Vector2 low, Vector2 high)
        {
            int above = parts.FindIndex(part => part.Low.X == low.X && part.High.X == high.X && part.High.Y == low.Y);
            if (above >= 0) parts[above] = parts[above] with { High = high };
            else parts.Add(new Picture(low, high));
        }
    }

    /// <summary>The one rectangle around all of them.</summary>
    public static Picture Around(SKBitmap bitmap, Vector2 corner, Vector2 size)
    {
        var (low, high) = (size, Vector2.Zero);
        for (int y = 0; y < size.Y; y++)
            for (int x = 0; x < size.X; x++)
            {
                if (bitmap.GetPixel((int)corner.X + x, (int)corner.Y + y).Alpha < Faint) continue;
                (low, high) = (Vector2.Min(low, new Vector2(x, y)), Vector2.Max(high, new Vector2(x + 1, y + 1)));
            }
        low = Vector2.Max(low - new Vector2(Margin), Vector2.Zero) / size;
        high = Vector2.Min(high + new Vector2(Margin), size) / size;
        return low.X < high.X ? new Picture(low, high) : new Picture(default, Vector2.One);
    }
}
