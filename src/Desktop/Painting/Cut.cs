namespace Drellix.Desktop.Painting;

/// <summary>A rectangle of pixels from the canvas's upper left corner; nothing outside it is drawn.</summary>
public readonly record struct Cut(int Left, int Top, int Right, int Foot)
{
    public int Width => Math.Max(0, Right - Left);

    public int Height => Math.Max(0, Foot - Top);

    public Cut And(in Cut other) =>
        new(Math.Max(Left, other.Left), Math.Max(Top, other.Top), Math.Min(Right, other.Right), Math.Min(Foot, other.Foot));

    public bool Misses(Vector2 min, Vector2 max) => max.X <= Left || min.X >= Right || max.Y <= Top || min.Y >= Foot;
}
