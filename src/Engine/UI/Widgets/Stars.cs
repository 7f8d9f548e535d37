namespace Drellix.Engine.UI.Widgets;

/// <summary>A row of stars, some of them lit. The height of the node is that of a star.</summary>
[Partner]
public sealed class Stars : Widget
{
    const string Star = "star";

    /// <summary>As many as <see cref="LitOnes"/> can tell apart.</summary>
    const int Most = 32;

    readonly UIRect?[] _nodes = new UIRect?[Most];

    [Setting("How many there are.", Name = "of")] public int Count { get; set => field = Math.Clamp(value, 0, Most); } = 3;

    [Setting("How many are lit, from the left.")]
    public int Lit
    {
        get => BitOperations.PopCount(LitOnes);
        set => LitOnes = value <= 0 ? 0 : uint.MaxValue >> (Most - Math.Min(value, Most));
    }

    /// <summary>A bit for each star, the lowest for the first.</summary>
    public uint LitOnes { get; set; }

    [Setting("Space between them.")] public float Gap { get; set; } = 4;

    protected internal override bool CatchesTaps => false;

    protected internal override Vector2 NaturalSize => new Vector2(Count * (Side + Gap) - Gap, Side) + Look.Pad.Size;

    float Side => Look.Size?.Y ?? 20;

    /// <summary>A node that stands on a star: effects go below it, and what scales it scales the star.</summary>
    public UIRect NodeOf(int index)
    {
        var node = _nodes[index] ??= UIRect.Make($"{Star}{index}", Rect);
        var area = AreaOf(index);
        (node.Size, node.LocalPosition) = (area.Size, area.Centre.At(0));
        return node;
    }

    protected internal override void Draw(IPainter painter)
    {
        base.Draw(painter);
        for (int i = 0; i < Count; i++)
        {
            var area = AreaOf(i);
            var size = area.Size * (_nodes[i]?.LocalScale.X ?? 1);
            painter.Icon(area.Centre - size / 2, size, Star, (LitOnes >> i & 1) != 0 ? Look.Colour : Look.Second ?? Look.Colour);
        }
    }

    Area AreaOf(int index)
    {
        var area = Rect.Area.Inside(Look.Pad);
        float side = MathF.Min(area.Height, (area.Width + Gap) / Math.Max(1, Count) - Gap);
        float free = area.Width - (Count * (side + Gap) - Gap);
        float left = area.Min.X + ((Look.Align & Alignment.Left) != 0 ? 0 : (Look.Align & Alignment.Right) != 0 ? free : free / 2);
        var corner = new Vector2(left + index * (side + Gap), area.Centre.Y - side / 2);
        return new Area(corner, corner + new Vector2(side));
    }
}
