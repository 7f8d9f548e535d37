using Drellix.Engine.Audio.Synthesis;

namespace Drellix.Engine.Audio;

/// <summary>One voice within a sound. It may sound several times, as a ratchet does.</summary>
public abstract class SoundLayer
{
    [Setting("Seconds")]
    float _time = 0.2f;

    [Setting("Seconds until it begins")] internal float Delay { get; private set; }

    [Setting("A number, which dies away by itself, or a curve over its time")]
    Curve _volume = Curve.Level(1);

    [Setting("Hertz: one number, or start and end")]
    Vector2 _pitch = new(440);

    [Setting("How fast a plain volume dies away: 0 stays, 5 is natural, 12 is short")]
    float _fall = 5;

    [Setting("How often it sounds")]
    int _times = 1;

    [Setting("Seconds from one time to the next")] internal float Every { get; private set; } = 0.1f;

    [Setting("Factor of the pitch from one time to the next")] internal float Rise { get; private set; } = 1;

    internal float Time => MathF.Max(0.005f, _time);

    internal int Times => Math.Max(1, _times);

    internal float End => Delay + (Times - 1) * Every + Time;

    /// <summary>Loudness at a share of the time; a plain number dies away.</summary>
    internal float VolumeAt(float share) => _volume.Keys.Length > 1 ? _volume.At(share) : _volume.At(0) * MathF.Exp(-_fall * share);

    /// <summary>The same within an endless loop, where a plain number stays.</summary>
    internal float LoopVolumeAt(float share) => _volume.At(share);

    internal float PitchAt(float share) => _pitch.X == _pitch.Y ? _pitch.X : _pitch.X * MathF.Pow(MathF.Max(1, _pitch.Y) / MathF.Max(1, _pitch.X), share);

    /// <summary>Writes the bare wave; loudness is added by the synthesiser.</summary>
    internal abstract void Write(Span<float> into, float pitchFactor, Random random);
}

/// <summary>A wave with a pitch.</summary>
public sealed class Tone : SoundLayer
{
    [Setting] Wave _wave;

    [Setting("Swings of the pitch a second, and their width as a share of it")]
    Vector2 _wobble;

    [Setting("Takes away what lies above, in hertz: one number, or start and end; 0 leaves all")]
    Vector2 _cut;

    internal override void Write(Span<float> into, float pitchFactor, Random random)
    {
        var oscillator = new Oscillator(_wave);
        var filter = new Filter();
        for (int i = 0; i < into.Length; i++)
        {
            float share = (float)i / into.Length, pitch = PitchAt(share) * pitchFactor;
            if (_wobble.Y > 0) pitch *= 1 + _wobble.Y * MathF.Sin(MathF.Tau * _wobble.X * i / Mixing.Sample.Rate);
            into[i] = oscillator.Next(pitch, share);
            if (_cut.X <= 0) continue;
            filter.Tune(_cut.X * MathF.Pow(_cut.Y / _cut.X, share), 0.8f);
            into[i] = filter.Low(into[i]);
        }
    }
}

/// <summary>Air, dust and debris: noise below a pitch.</summary>
public sealed class Noise : SoundLayer
{
    [Setting("Takes away what lies below, in hertz")]
    float _above;

    [Setting("How much the pitch itself is heard, from 0 to 1: wind whistles at 0.8")]
    float _ring;

    internal override void Write(Span<float> into, float pitchFactor, Random random)
    {
        var (low, high) = (new Filter(), new Filter());
        if (_above > 0) high.Tune(_above, 0.7f);
        for (int i = 0; i < into.Length; i++)
        {
            float pitch = Math.Clamp(PitchAt((float)i / into.Length) * pitchFactor, 20, 20000);
            if (i % 16 == 0) low.Tune(pitch, 0.7f + _ring * _ring * 12);
            float value = (float)random.NextDouble() * 2 - 1;
            // Dark noise has less power left; it is raised to be heard as loud.
            value = low.Low(value) * MathF.Min(7, MathF.Sqrt(20000 / pitch)) * (1 - 0.6f * _ring);
            into[i] = _above > 0 ? high.High(value) : value;
        }
    }
}

/// <summary>A shout. It says vowels (a e i o u) and the sounds h, s, m and t, one after another in equal times.</summary>
public sealed class Speech : SoundLayer
{
    [Setting("Such as \"h e i\"", Required = true)]
    string _say = "a";

    internal override void Write(Span<float> into, float pitchFactor, Random random) =>
        Mouth.Say(_say.Split(' ', StringSplitOptions.RemoveEmptyEntries), into, share => PitchAt(share) * pitchFactor, random);
}
