/*
 * Turns a list of sounds into a wave by gliding between their shapes, sample by sample. Each shape
 * sets the pitches of three band filters and the mix of a filtered saw with noise that excites
 * them.
 */
namespace Drellix.Engine.Audio.Synthesis;

/// <summary>A buzz and some breath, formed by three resonances as a throat does it.</summary>
static class Mouth
{
    /// <param name="Voice">Loudness of the buzz.</param>
    /// <param name="Breath">Loudness of the air.</param>
    readonly record struct Shape(float First, float Second, float Third, float Voice, float Breath);

    static readonly Dictionary<string, Shape> _shapes = new()
    {
        ["a"] = new(730, 1090, 2440, 1, 0.02f),
        ["e"] = new(530, 1840, 2480, 1, 0.02f),
        ["i"] = new(290, 2250, 3010, 0.9f, 0.02f),
        ["o"] = new(520, 860, 2410, 1, 0.02f),
        ["u"] = new(310, 870, 2240, 0.9f, 0.02f),
        ["m"] = new(250, 1100, 2100, 0.45f, 0),
        ["h"] = new(600, 1500, 2500, 0.05f, 0.5f),
        ["s"] = new(3000, 5600, 8200, 0, 0.8f),
        ["t"] = new(1800, 3400, 5200, 0, 0.25f),
    };

    public static void Say(string[] sounds, Span<float> into, Func<float, float> pitch, Random random)
    {
        // An unknown sound is spoken as "a"; with no sounds at all the wave is left as it came.
        var shapes = Array.ConvertAll(sounds, sound => _shapes.GetValueOrDefault(sound, _shapes["a"]));
        if (shapes.Length == 0) return;
        var buzz = new Oscillator(Wave.Saw);
        Filter first = new(), second = new(), third = new(), throat = new();
        throat.Tune(1400, 0.7f);
        for (int i = 0; i < into.Length; i++)
        {
            float share = (float)i / into.Length, at = MathF.Max(0, share * shapes.Length - 0.5f);
            int index = Math.Min((int)at, shapes.Length - 1);
            var (from, to) = (shapes[index], shapes[Math.Min(index + 1, shapes.Length - 1)]);
            // Each shape is held for a quarter of the way, glides over the middle half and rests
            // again. With two sounds the glide runs from share 0.375 to 0.625 and is half done at
            // 0.5.
            float way = Math.Clamp((at - index) * 2 - 0.5f, 0, 1);
            float Mix(float a, float b) => a + (b - a) * way;
            // Tuning takes a tangent for each filter, so it is done only every 16 samples.
            if (i % 16 == 0)
            {
                first.Tune(Mix(from.First, to.First), 7);
                second.Tune(Mix(from.Second, to.Second), 9);
                third.Tune(Mix(from.Third, to.Third), 9);
            }
            float air = (float)random.NextDouble() * 2 - 1;
            // The breath goes past the throat filter, which would dull the hiss of s and t.
            float source = throat.Low(buzz.Next(pitch(share), share)) * Mix(from.Voice, to.Voice) + air * Mix(from.Breath, to.Breath);
            into[i] = (first.Band(source) + second.Band(source) * 0.7f + third.Band(source) * 0.45f) * 2;
        }
    }
}
