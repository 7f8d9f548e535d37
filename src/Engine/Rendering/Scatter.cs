namespace Drellix.Engine.Rendering;

/// <summary>
/// Cheap chance for looks alone. It never touches the game's own source, so that a run repeats itself whatever is drawn.
/// </summary>
public sealed class Scatter(uint seed)
{
    uint _state = seed * 2654435769 | 1;

    /// <summary>From 0 up to, but without, 1.</summary>
    public float Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state >> 8) * (1f / (1 << 24));
    }

    public float Range(float from, float to) => from + (to - from) * Next();

    public float In(Between range) => Range(range.Low, range.High);
}
