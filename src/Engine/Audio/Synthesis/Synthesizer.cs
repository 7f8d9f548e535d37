/*
 * Mixes the layers of a sound into one buffer and brings the mix to a common peak. Make adds each
 * repetition through AddOnce or AddEndless; Finish has to come last because it measures the whole
 * mix. One Random, seeded from the name, runs through all layers, so their order matters to what
 * each one draws.
 */
using Drellix.Engine.Audio.Mixing;

namespace Drellix.Engine.Audio.Synthesis;

/// <summary>Turns the description of a sound into its wave, always the same one.</summary>
static class Synthesizer
{
    /// <summary>Seconds.</summary>
    const float Attack = 0.002f, Release = 0.005f, Seam = 0.12f;

    const float Peak = 0.9f;

    public static float[] Make(Sound sound)
    {
        var output = new float[Math.Max(Sample.Shortest, (int)(sound.Length * Sample.Rate))];
        var random = new Random(SeedOf(sound.Name));
        foreach (var layer in sound.Layers)
        {
            float factor = 1;
            for (int i = 0; i < layer.Times; i++, factor *= layer.Rise)
            {
                int start = (int)((layer.Delay + i * layer.Every) * Sample.Rate);
                // A layer that fills the loop from sample 0, to within a millisecond, is blended
                // into itself; others wrap round in AddOnce.
                bool isEndless = sound.Loops && start == 0 && layer.Time >= sound.Length - 1e-3f;
                if (isEndless) AddEndless(layer, output, factor, random);
                else AddOnce(layer, output, start, factor, random, sound.Loops);
            }
        }
        Finish(output, sound.Drive);
        return output;
    }

    static void AddOnce(SoundLayer layer, float[] output, int start, float factor, Random random, bool wraps)
    {
        var wave = new float[(int)(layer.Time * Sample.Rate)];
        layer.Write(wave, factor, random);
        for (int i = 0; i < wave.Length; i++)
        {
            int at = start + i;
            if (at >= output.Length)
            {
                if (!wraps) break;
                at %= output.Length;
            }
            // Rises from 0 in 2 ms and falls to 0 in the last 5 ms, so that the layer does not
            // click at its ends.
            float edge = MathF.Min(1, MathF.Min(i / (Attack * Sample.Rate), (wave.Length - 1 - i) / (Release * Sample.Rate)));
            output[at] += wave[i] * edge * layer.VolumeAt((float)i / wave.Length);
        }
    }

    /// <summary>The end runs into the beginning, so that a loop has no seam.</summary>
    static void AddEndless(SoundLayer layer, float[] output, float factor, Random random)
    {
        int seam = Math.Min((int)(Seam * Sample.Rate), output.Length / 2);
        var wave = new float[output.Length + seam];
        layer.Write(wave, factor, random);
        for (int i = 0; i < output.Length; i++)
        {
            float value = wave[i];
            if (i < seam)
            {
                // The squares of sine and cosine add up to 1, which holds the loudness steady. At
                // i = 0 only wave[output.Length] is heard, the sample that follows the end of the
                // loop.
                var (fadeIn, fadeOut) = MathF.SinCos(MathF.PI / 2 * i / seam);
                value = value * fadeIn + wave[output.Length + i] * fadeOut;
            }
            output[i] += value * layer.LoopVolumeAt((float)i / output.Length);
        }
    }

    /// <summary>Brings every sound to the same peak; the more drive, the denser it becomes on the way.</summary>
    static void Finish(float[] output, float drive)
    {
        drive = MathF.Max(0.1f, drive);
        // The floor avoids dividing by zero in silence.
        float peak = MathF.Max(1e-6f, output.Max(MathF.Abs));
        // The loudest sample ends at 0.9; with drive 1, one at half the peak ends near 0.55
        // instead of 0.45.
        for (int i = 0; i < output.Length; i++) output[i] = MathF.Tanh(output[i] / peak * drive) * (Peak / MathF.Tanh(drive));
    }

    /// <summary>
    /// FNV-1a over the characters, because string.GetHashCode differs between runs.
    /// </summary>
    static int SeedOf(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        return (int)(hash & int.MaxValue);
    }
}
