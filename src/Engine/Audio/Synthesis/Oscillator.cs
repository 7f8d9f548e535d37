using Drellix.Engine.Audio.Mixing;

namespace Drellix.Engine.Audio.Synthesis;

public enum Wave
{
    Sine,
    Triangle,
    Saw,
    Square,

    /// <summary>Struck steel: overtones that fit no scale and die the faster the higher they are.</summary>
    Metal,

    /// <summary>A small bell or a key of glass.</summary>
    Bell,
}

/// <summary>One running wave. The corners of saw and square are rounded, so that high notes stay clean.</summary>
struct Oscillator(Wave wave, float phase = 0)
{
    static readonly float[] _metal = [1, 1.58f, 2.24f, 2.92f, 4.16f, 5.43f, 6.79f];

    double _phase = phase;
    double _total = phase;

    /// <param name="share">How much of its time is over, 0 to 1.</param>
    public float Next(float pitch, float share)
    {
        double step = pitch / Sample.Rate;
        _phase += step;
        _total += step;
        if (_phase >= 1) _phase -= Math.Floor(_phase);
        float p = (float)_phase, d = (float)step;
        switch (wave)
        {
            case Wave.Sine:
                return MathF.Sin(p * MathF.Tau);
            case Wave.Triangle:
                return 4 * MathF.Abs(p - 0.5f) - 1;
            case Wave.Saw:
                return 2 * p - 1 - Corner(p, d);
            case Wave.Square:
                return (p < 0.5f ? 1 : -1) + Corner(p, d) - Corner((p + 0.5f) % 1, d);
            case Wave.Bell:
                // High bells ring purer; their overtones would hiss.
                float depth = 2.2f * MathF.Min(1, 900 / pitch) * MathF.Exp(-6 * share);
                return MathF.Sin(p * MathF.Tau + depth * MathF.Sin((float)(_total * 3.5 % 1) * MathF.Tau));
            default:
                float sum = 0;
                for (int i = 0; i < _metal.Length; i++)
                {
                    if (pitch * _metal[i] > 18000) break;
                    sum += MathF.Sin((float)(_total * _metal[i] % 1) * MathF.Tau) * MathF.Exp(-share * i * 1.6f) / (1 + 0.25f * i);
                }
                return sum * 0.4f;
        }
    }

    static float Corner(float t, float step)
    {
        if (t < step)
        {
            t /= step;
            return t + t - t * t - 1;
        }
        if (t <= 1 - step) return 0;
        t = (t - 1) / step;
        return t * t + t + t + 1;
    }
}
