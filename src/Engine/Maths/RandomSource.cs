namespace Drellix.Engine.Maths;

/// <summary>
/// A source of chance. A seed makes a run repeat itself, as long as the order of draws stays the same; all draws go
/// through the two ranges, which a test may script.
/// </summary>
public class RandomSource(int? seed = null)
{
    readonly Random _random = seed is { } value ? new Random(value) : new Random();

    /// <summary>A whole number from the first up to, but without, the second; the first when there is none between.</summary>
    public virtual int Range(int from, int to) => to <= from ? from : _random.Next(from, to);

    /// <summary>A number between two, both included.</summary>
    public virtual float Range(float from, float to) => from + (to - from) * _random.NextSingle();

    /// <summary>From 0 up to, but without, 100.</summary>
    public float Percent() => MathF.Min(Range(0f, 100f), MathF.BitDecrement(100));

    /// <summary>A direction in the plane, of length 1.</summary>
    public Vector2 OnCircle() => Angles.DirectionFromRight(Range(0f, 360f));

    /// <summary>Evenly spread over the disc of radius 1.</summary>
    public Vector2 InDisc() => OnCircle() * MathF.Sqrt(Range(0f, 1f));

    /// <summary>Evenly spread in the ball of radius 1.</summary>
    public Vector3 InSphere()
    {
        float z = Range(-1f, 1f), reach = MathF.Cbrt(Range(0f, 1f));
        return (OnCircle() * MathF.Sqrt(MathF.Max(0, 1 - z * z))).At(z) * reach;
    }

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    /// <summary>Every order is equally likely.</summary>
    public void Shuffle<T>(IList<T> items)
    {
        for (int i = items.Count - 1; i > 0; i--)
        {
            int other = Range(0, i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    /// <summary>An index drawn by weight.</summary>
    /// <param name="otherwise">When no weight is above 0.</param>
    public int Weighted(IReadOnlyList<float> weights, int otherwise = 0)
    {
        float sum = 0;
        for (int i = 0; i < weights.Count; i++) sum += MathF.Max(0, weights[i]);
        if (sum <= 0) return otherwise;
        float draw = Range(0, sum);
        int last = otherwise;
        for (int i = 0; i < weights.Count; i++)
        {
            if (weights[i] <= 0) continue;
            if (draw < weights[i]) return i;
            draw -= weights[i];
            last = i;
        }
        return last;
    }
}
