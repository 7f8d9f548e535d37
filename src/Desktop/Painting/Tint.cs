namespace Drellix.Desktop.Painting;

/// <summary>What a node does to all its colours.</summary>
/// <param name="Alpha">0 to 1.</param>
/// <param name="Grey">0 for full colour, 1 for grey.</param>
public readonly record struct Tint(float Alpha, float Grey)
{
    public byte AlphaByte => ToByte(Alpha);

    /// <summary>Premultiplied, red lowest, as the vertices take it. The alpha of the tint is not in it.</summary>
    public uint Pack(Colour colour)
    {
        var (r, g, b, a) = colour;
        if (Grey > 0)
        {
            float light = r * 0.3f + g * 0.59f + b * 0.11f;
            (r, g, b) = (r + (light - r) * Grey, g + (light - g) * Grey, b + (light - b) * Grey);
        }
        return ToByte(r * a) | (uint)ToByte(g * a) << 8 | (uint)ToByte(b * a) << 16 | (uint)ToByte(a) << 24;
    }

    public static uint Mix(uint from, uint to, float share)
    {
        if (from == to) return from;
        share = Math.Clamp(share, 0, 1);
        uint mixed = 0;
        for (int bit = 0; bit < 32; bit += 8)
        {
            float a = from >> bit & 255, b = to >> bit & 255;
            mixed |= (uint)(a + (b - a) * share + 0.5f) << bit;
        }
        return mixed;
    }

    public static byte ToByte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
