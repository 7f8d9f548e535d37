namespace Drellix.Engine.Audio.Synthesis;

/// <summary>
/// The echo of a small hall, for a wave that goes round for ever. It is soft enough to be made at half the rate, which takes
/// half the time and room.
/// </summary>
static class Room
{
    const float Back = 0.8f, Damping = 0.22f, Loudness = 0.5f;

    /// <summary>In samples; without common factors, so that no pitch rings.</summary>
    static readonly int[] _echoes = [839, 877, 907, 967, 1031, 1069], _scatter = [307, 127];

    /// <param name="source">Stereo at half the rate.</param>
    /// <param name="into">Stereo, twice as long.</param>
    public static void Add(LongWave source, LongWave into) => Parallel.For(0, 2, side => Add(source.Values, into.Values, side));

    static void Add(ReadOnlySpan<float> source, Span<float> into, int side)
    {
        var echoes = Array.ConvertAll(_echoes, length => new Echo(length + side * 19));
        var scatter = Array.ConvertAll(_scatter, length => new Echo(length + side * 7));
        // The last two seconds go ahead, so that their echo is there at the beginning.
        int tail = Math.Min(source.Length, 2 * Mixing.Sample.Rate);
        float last = 0;
        for (int i = source.Length - tail + side; i < source.Length; i += 2) last = Step(source[i], echoes, scatter);
        for (int i = side; i < source.Length; i += 2)
        {
            float next = Step(source[i], echoes, scatter);
            into[i * 2 - side] += (last + next) / 2 * Loudness;
            into[i * 2 - side + 2] += next * Loudness;
            last = next;
        }
    }

    static float Step(float value, Echo[] echoes, Echo[] scatter)
    {
        float sum = 0;
        foreach (var echo in echoes)
        {
            float heard = echo.Heard;
            echo.Soft = heard + (echo.Soft - heard) * Damping;
            echo.Say(value + echo.Soft * Back);
            sum += heard;
        }
        sum /= echoes.Length;
        foreach (var echo in scatter)
        {
            float old = echo.Heard;
            echo.Say(sum + old * 0.5f);
            sum = old - sum * 0.5f;
        }
        return sum;
    }

    /// <summary>Gives back what it was told some time ago.</summary>
    sealed class Echo(int length)
    {
        readonly float[] _line = new float[length];
        int _at;

        public float Soft;

        public float Heard => _line[_at];

        public void Say(float value)
        {
            _line[_at] = value;
            if (++_at == _line.Length) _at = 0;
        }
    }
}
