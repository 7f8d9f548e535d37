/*
 * Drives a mixer by hand and judges the samples it gives out, with no sound device and no clock.
 * Tests start voices with Play, call Mix to move time on, and then measure what has gathered in
 * _left and _right. Those lists grow over the whole test, so a measure covers the past too unless
 * a test takes the last values or clears the list.
 */
using Drellix.Engine.Audio.Mixing;

namespace Drellix.Engine.Tests.Audio;

public class MixerTests
{
    /// <summary>
    /// Counted in frames; the output holds a left and a right value for each, hence the doubled
    /// buffers.
    /// </summary>
    const int Block = 480;

    readonly Mixer _mixer = new();
    readonly List<float> _left = [], _right = [];

    static Sample Tone(float hertz, float seconds, float loudness = 0.9f)
    {
        var wave = new float[(int)(seconds * Sample.Rate)];
        for (int i = 0; i < wave.Length; i++) wave[i] = loudness * MathF.Sin(MathF.Tau * hertz * i / Sample.Rate);
        var sample = new Sample(1);
        sample.Fill(wave);
        return sample;
    }

    /// <summary>
    /// Time moves in whole blocks, so a part of a block is rounded up to a full one.
    /// </summary>
    void Mix(float seconds)
    {
        var output = new float[Block * 2];
        for (int i = 0; i < seconds * Sample.Rate / Block; i++)
        {
            _mixer.Mix(output);
            for (int j = 0; j < output.Length; j += 2)
            {
                _left.Add(output[j]);
                _right.Add(output[j + 1]);
            }
        }
    }

    /// <summary>A click is a bend that no tone of this pitch has.</summary>
    float LargestBend()
    {
        float most = 0;
        // The second difference is zero on a straight line and small on a slow sine, but a jump
        // shows in full: 0.5, 0.5, 0 gives |0 - 1 + 0.5| = 0.5.
        for (int i = 2; i < _left.Count; i++) most = MathF.Max(most, MathF.Abs(_left[i] - 2 * _left[i - 1] + _left[i - 2]));
        return most;
    }

    static float Loudness(List<float> side, int last = 4800) => side.TakeLast(last).Max(MathF.Abs);

    [Theory]
    [InlineData("stop")]
    [InlineData("pause")]
    [InlineData("pause all")]
    [InlineData("volume")]
    [InlineData("place")]
    [InlineData("crowd")]
    public void Nothing_that_changes_a_voice_clicks(string change)
    {
        int id = _mixer.Play(Tone(440, 2), new VoiceStart(Bus.Sounds));
        Mix(0.1f);
        // Taken while the tone runs undisturbed, as the measure for the bends after the change.
        float clean = LargestBend();
        switch (change)
        {
            case "stop": _mixer.Stop(id); break;
            case "pause": _mixer.Pause(id, true); break;
            case "pause all": _mixer.PauseAll(true); break;
            case "volume": _mixer.SetVolume(Bus.Sounds, 0); break;
            case "place": _mixer.Place(id, 0, 1); break;
            default:
                // As many new voices as the mixer holds push the tone out. They are silent, so
                // what is left to hear is how the tone itself ends.
                var silence = new Sample(1);
                silence.Fill(new float[Sample.Rate]);
                for (int i = 0; i < Mixer.VoiceCount; i++) _mixer.Play(silence, new VoiceStart(Bus.Sounds, 2));
                break;
        }
        Mix(0.2f);
        Assert.Equal(0, Loudness(_left, 480), 0.01f);
        Assert.InRange(LargestBend(), clean * 0.9f, clean * 1.6f);
    }

    /// <summary>Music takes all cores for a moment, and then much memory.</summary>
    [Fact]
    public void What_nobody_would_hear_is_not_made()
    {
        int made = 0;
        // The sample gets a function that makes its wave on demand. It must not run while the bus
        // is mute, and must run once when the bus is turned up, though the voice loops.
        _mixer.SetVolume(Bus.Music, 0);
        _mixer.Play(new Sample(2, sample =>
        {
            made++;
            sample.Fill(new float[2 * Sample.Rate]);
        }), new VoiceStart(Bus.Music, Loops: true));
        Mix(0.1f);
        Assert.Equal(0, made);
        _mixer.SetVolume(Bus.Music, 1);
        Mix(0.1f);
        Assert.Equal(1, made);
    }

    [Fact]
    public void Many_loud_voices_stay_below_full_scale()
    {
        // Pan goes through -1, 0 and 1 in turn. A hundred tones of 0.9 would add up far beyond 1,
        // so the mixer has to hold the sum down, from the first value on.
        for (int i = 0; i < 100; i++) _mixer.Play(Tone(100 + i * 13, 0.5f), new VoiceStart(Bus.Sounds, Pan: i % 3 - 1));
        Mix(0.4f);
        Assert.InRange(Loudness(_left, _left.Count), 0.5f, 0.951f);
    }

    [Fact]
    public void Delay_side_pitch_and_loops_are_heard()
    {
        _mixer.Play(Tone(440, 0.1f), new VoiceStart(Bus.Sounds, Pan: -1, Pitch: 2, Delay: 0.05f));
        Mix(0.15f);
        // The delay of 0.05 s is 2400 frames, and double pitch shortens 0.1 s of tone to another
        // 2400, so the sound ends near frame 4800.
        int first = _left.FindIndex(value => value != 0), last = _left.FindLastIndex(value => value != 0);
        Assert.InRange(first, 2400, 2410);
        Assert.InRange(last, 4790, 4802);
        Assert.Equal(0, Loudness(_right, _right.Count), 1e-6f);

        int loop = _mixer.Play(Tone(480, 0.1f), new VoiceStart(Bus.Music, Loops: true));
        _left.Clear();
        Mix(1);
        Assert.True(Loudness(_left) > 0.3f);
        // A sine of height 1 bends by at most about this much. The loop holds 48 whole periods, so
        // its seam should add nothing to that.
        float clean = 4 * MathF.Pow(MathF.PI * 480 / Sample.Rate, 2);
        Assert.InRange(LargestBend(), 0, clean);
        _mixer.Stop(loop);
        Mix(0.2f);
        Assert.Equal(0, Loudness(_left));
    }

    [Fact]
    public void A_voice_waits_for_a_sample_that_is_still_made()
    {
        var sample = new Sample(1);
        _mixer.Play(sample, new VoiceStart(Bus.Sounds));
        Mix(0.1f);
        Assert.Equal(0, Loudness(_left));
        var wave = new float[4800];
        Array.Fill(wave, 0.5f);
        sample.Fill(wave);
        Mix(0.05f);
        Assert.True(Loudness(_left) > 0.2f);
    }

    [Fact]
    public void Mixing_allocates_nothing()
    {
        for (int i = 0; i < 64; i++) _mixer.Play(Tone(200 + i, 3), new VoiceStart(Bus.Sounds, 0.1f));
        var output = new float[Block * 2];
        // The first blocks run unmeasured, so that costs which arise once do not count. The tones
        // last 3 s and outlive both rounds.
        for (int i = 0; i < 50; i++) _mixer.Mix(output);
        Garbage.ExpectNone(() =>
        {
            for (int i = 0; i < 50; i++) _mixer.Mix(output);
        });
    }
}
