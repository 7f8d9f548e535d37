namespace Drellix.Engine.Maths;

/// <summary>The one source of chance. A seed makes a run repeat itself, as long as the order of draws stays the same.</summary>
public class RandomSource(int? seed = null)
{
    readonly Random _random = seed is { } value ? new Random(value) : new Random();

    /// <summary>A whole number from the first up to, but without, the second; the first when there is none between.</summary>
    public virtual int Range(int from, int to) => to <= from ? from : _random.Next(from, to);

    /// <summary>A number between two, both included.</summary>
    public virtual float Range(float from, float to) => from + (to - from) * _random.NextSingle();

    /// <summary>From 0 up to, but without, 100.</summary>
    public float Percent() => MathF.Min(Range(0f, 100f), MathF.BitDecrement(100));
}
