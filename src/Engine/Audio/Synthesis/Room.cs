namespace Drellix.Engine.Audio.Synthesis;

/// <summary>The echo of a small hall, for a wave that goes round for ever.</summary>
static class Room
{
    const float Back = 0.8f, Damping = 0.35f, Loudness = 0.5f;

    /// <summary>In samples; without common factors, so that no pitch rings.</summary>
    static readonly int[] _echoes = [1687, 1747, 1801, 1933, 2053, 2143], _scatter = [613, 241];

    /// <summary>Both waves are stereo and equally long.</summary>
    public static void Add(float[] source, float[] into) => Parallel.For(0, 2, side =>
    {
        var echoes = Array.ConvertAll(_echoes, length => new Echo(length + side * 37));
        var scatter = Array.ConvertAll(_scatter, length => new Echo(length + side * 11));
        // The last two seconds go ahead, so that their echo is there at the beginning.
        int tail = Math.Min(source.Length, 2 * 2 * Mixing.Sample.Rate);
        for (int i = source.Length - tail + side; i < source.Length; i += 2) Step(source[i], echoes, scatter);
        for (int i = side; i < source.Length; i += 2) into[i] += Step(source[i], echoes, scatter) * Loudness;
    });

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
