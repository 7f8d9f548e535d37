namespace Drellix.Engine.Audio.Synthesis;

/// <summary>The echo of a small hall, for a wave that goes round for ever.</summary>
sealed class Room
{
    const float Back = 0.8f, Damping = 0.35f, Loudness = 0.5f;

    /// <summary>In samples; without common factors, so that no pitch rings.</summary>
    static readonly int[] _echoes = [1687, 1747, 1801, 1933, 2053, 2143], _scatter = [613, 241];

    /// <summary>Both waves are stereo and equally long.</summary>
    public void Add(float[] source, float[] into)
    {
        for (int side = 0; side < 2; side++)
        {
            var echoes = Array.ConvertAll(_echoes, length => new float[length + side * 37]);
            var scatter = Array.ConvertAll(_scatter, length => new float[length + side * 11]);
            var soft = new float[echoes.Length];
            // The last two seconds go ahead, so that their echo is there at the beginning.
            int tail = Math.Min(source.Length, 2 * 2 * Mixing.Sample.Rate);
            for (int i = source.Length - tail + side; i < source.Length; i += 2) Step(source[i], i, echoes, soft, scatter);
            for (int i = side; i < source.Length; i += 2) into[i] += Step(source[i], i + source.Length, echoes, soft, scatter) * Loudness;
        }
    }

    static float Step(float value, int at, float[][] echoes, float[] soft, float[][] scatter)
    {
        int time = at / 2;
        float sum = 0;
        for (int i = 0; i < echoes.Length; i++)
        {
            ref float slot = ref echoes[i][time % echoes[i].Length];
            float heard = slot;
            soft[i] = heard + (soft[i] - heard) * Damping;
            slot = value + soft[i] * Back;
            sum += heard;
        }
        sum /= echoes.Length;
        foreach (var line in scatter)
        {
            ref float slot = ref line[time % line.Length];
            float old = slot;
            slot = sum + old * 0.5f;
            sum = old - sum * 0.5f;
        }
        return sum;
    }
}
