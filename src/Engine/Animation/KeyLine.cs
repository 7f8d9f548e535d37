namespace Drellix.Engine.Animation;

/// <summary>
/// A vector over seconds, written "0 0 30 0, 0.3 0 -30 0": time and three numbers, or time and one for all three. It runs
/// smoothly through its keys and never beyond them.
/// </summary>
public readonly struct KeyLine
{
    readonly struct Key(float time, Vector3 value, Vector3 slope)
    {
        public readonly float Time = time;
        public readonly Vector3 Value = value, Slope = slope;
    }

    readonly Key[]? _keys;

    KeyLine(Key[] keys) => _keys = keys;

    public bool IsEmpty => _keys is null or [];

    public Vector3 At(float time)
    {
        if (_keys is not { Length: > 0 } keys) return default;
        if (!(time > keys[0].Time)) return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time) continue;
            ref readonly Key from = ref keys[i - 1], to = ref keys[i];
            float length = to.Time - from.Time, t = (time - from.Time) / length, s = 1 - t;
            return (1 + 2 * t) * s * s * from.Value + t * t * (3 - 2 * t) * to.Value + length * t * s * (s * from.Slope - t * to.Slope);
        }
        return keys[^1].Value;
    }

    public static bool TryParse(string? text, out KeyLine line)
    {
        line = default;
        var parts = (text ?? "").Split(',', StringSplitOptions.TrimEntries);
        var keys = new Key[parts.Length];
        Span<float> numbers = stackalloc float[4];
        for (int i = 0; i < parts.Length; i++)
        {
            var words = parts[i].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length is not (2 or 4)) return false;
            for (int j = 0; j < words.Length; j++)
                if (!Numbers.TryRead(words[j], out numbers[j])) return false;
            if (i > 0 && numbers[0] <= keys[i - 1].Time) return false;
            keys[i] = new Key(numbers[0], words.Length == 2 ? new Vector3(numbers[1]) : new Vector3(numbers[1], numbers[2], numbers[3]), default);
        }
        line = new KeyLine(keys);
        return true;
    }

    /// <summary>The same line with the slopes at its keys; a loop runs on through its ends.</summary>
    internal KeyLine Smooth(bool isLooping)
    {
        if (_keys is not { Length: > 1 } keys) return this;
        var smooth = new Key[keys.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            var before = i > 0 ? Step(keys[i - 1], keys[i]) : isLooping ? Step(keys[^2], keys[^1]) : Step(keys[0], keys[1]);
            var after = i < keys.Length - 1 ? Step(keys[i], keys[i + 1]) : isLooping ? Step(keys[0], keys[1]) : Step(keys[^2], keys[^1]);
            smooth[i] = new Key(keys[i].Time, keys[i].Value, new Vector3(Slope(before.X, after.X), Slope(before.Y, after.Y), Slope(before.Z, after.Z)));
        }
        return new KeyLine(smooth);
    }

    static Vector3 Step(in Key from, in Key to) => (to.Value - from.Value) / (to.Time - from.Time);

    /// <summary>Level where the line turns back; the harmonic mean keeps it between its keys.</summary>
    static float Slope(float before, float after) => before * after <= 0 ? 0 : 2 * before * after / (before + after);
}
