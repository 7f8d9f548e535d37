using Drellix.Engine.Audio.Mixing;

namespace Drellix.Engine.Audio.Synthesis;

/// <summary>Parts a sound at a pitch into what lies below, around and above it. Steady however fast the pitch moves.</summary>
struct Filter
{
    float _g, _k, _a, _first, _second;

    /// <param name="ring">How much the pitch itself is raised; 0.7 not at all.</param>
    public void Tune(float pitch, float ring)
    {
        _g = MathF.Tan(MathF.PI * Math.Clamp(pitch, 10, Sample.Rate * 0.45f) / Sample.Rate);
        _k = 1 / ring;
        _a = 1 / (1 + _g * (_g + _k));
    }

    public float Low(float value)
    {
        Step(value, out _, out float low);
        return low;
    }

    public float Band(float value)
    {
        Step(value, out float band, out _);
        return band * _k;
    }

    public float High(float value)
    {
        Step(value, out float band, out float low);
        return value - _k * band - low;
    }

    void Step(float value, out float band, out float low)
    {
        float rest = value - _second;
        band = _a * (_first + _g * rest);
        low = _second + _g * band;
        _first = 2 * band - _first;
        _second = 2 * low - _second;
    }
}
