using System.Globalization;

namespace Drellix.Engine.Maths;

/// <summary>
/// A value over a share of time, straight between its keys and level outside them. Written "0 0, 0.2 1, 1 0": share and
/// value of each key. An empty curve is 0 everywhere.
/// </summary>
public readonly struct Curve
{
    readonly Vector2[]? _keys;

    /// <param name="keys">Share of the time (x) and value (y), in order of time.</param>
    public Curve(params Vector2[] keys)
    {
        for (int i = 1; i < keys.Length; i++)
            if (keys[i].X < keys[i - 1].X) throw new ArgumentException("The keys of a curve must be in order of time.");
        _keys = keys;
    }

    public ReadOnlySpan<Vector2> Keys => _keys;

    public bool IsEmpty => _keys is null or [];

    public static Curve Level(float value) => new(new Vector2(0, value));

    public float At(float share)
    {
        if (_keys is not { Length: > 0 } keys) return 0;
        if (!(share > keys[0].X)) return keys[0].Y;
        for (int i = 1; i < keys.Length; i++)
        {
            if (share >= keys[i].X) continue;
            var (from, to) = (keys[i - 1], keys[i]);
            return from.Y + (to.Y - from.Y) * (share - from.X) / (to.X - from.X);
        }
        return keys[^1].Y;
    }

    /// <summary>Keys between commas; a single number is a level curve.</summary>
    public static bool TryParse(string? text, out Curve curve)
    {
        curve = default;
        var parts = (text ?? "").Split(',', StringSplitOptions.TrimEntries);
        var keys = new Vector2[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            var numbers = parts[i].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (parts.Length == 1 && numbers.Length == 1 && Numbers.TryRead(numbers[0], out float level)) keys[0] = new Vector2(0, level);
            else if (numbers.Length == 2 && Numbers.TryRead(numbers[0], out float share) && Numbers.TryRead(numbers[1], out float value))
                keys[i] = new Vector2(share, value);
            else return false;
            if (i > 0 && keys[i].X < keys[i - 1].X) return false;
        }
        curve = new Curve(keys);
        return true;
    }

    public override string ToString() =>
        string.Join(", ", (_keys ?? []).Select(key => string.Create(CultureInfo.InvariantCulture, $"{key.X} {key.Y}")));
}
