namespace Drellix.Engine.Audio.Mixing;

public enum Bus { Sounds, Music }

/// <summary>How a voice starts.</summary>
/// <param name="Pan">-1 is left, 1 is right.</param>
/// <param name="Pitch">Factor of the playing speed.</param>
/// <param name="Delay">Seconds.</param>
public readonly record struct VoiceStart(Bus Bus, float Gain = 1, float Pan = 0, float Pitch = 1, float Delay = 0, bool Loops = false, float FadeIn = 0);

/// <summary>
/// Adds up to 64 voices to one stereo stream. Every change of loudness slides, so that nothing clicks; a limiter keeps the sum
/// below full scale. The host's sound thread calls <see cref="Mix"/>, tests do it by hand; all else may come from any thread.
/// </summary>
public sealed class Mixer
{
    public const int VoiceCount = 64;

    const float Ceiling = 0.95f;

    /// <summary>Seconds over which loudness and side slide.</summary>
    const float Slide = 0.01f;

    /// <summary>Leaves room for several sounds at once.</summary>
    const float Headroom = 0.7f;

    /// <summary>Voices beyond the count, for those that fade out to make room.</summary>
    const int Reserve = 8;

    struct Voice
    {
        public Sample? Sample;
        public int Id;
        public Bus Bus;
        public double At, Step;
        public int Wait;
        public bool Loops, IsPaused, IsEnding;

        /// <summary>Loudness now and where it goes, each side for itself.</summary>
        public float Left, Right, ToLeft, ToRight;

        /// <summary>Fades the whole voice in or out: factor, and its change a sample.</summary>
        public float Fade, FadeStep;

        /// <summary>Sinks to 0 when the voice is paused, then it holds still.</summary>
        public float Hold;
    }

    readonly Lock _lock = new();
    readonly Voice[] _voices = new Voice[VoiceCount + Reserve];
    readonly float[] _busGains = [1, 1], _busTargets = [1, 1];
    float _limit = 1;
    int _lastId;
    bool _isPaused;

    /// <summary>Starts a voice and returns its number. With all voices in use the quietest gives way, loops and music last.</summary>
    public int Play(Sample sample, in VoiceStart start)
    {
        lock (_lock)
        {
            ref var voice = ref _voices[FreeVoice()];
            var (left, right) = Sides(start.Gain, start.Pan);
            voice = new Voice
            {
                Sample = sample,
                Id = ++_lastId,
                Bus = start.Bus,
                Step = start.Pitch,
                Wait = (int)(start.Delay * Sample.Rate),
                Loops = start.Loops,
                Left = left,
                Right = right,
                ToLeft = left,
                ToRight = right,
                Hold = 1,
                Fade = start.FadeIn > 0 ? 0 : 1,
                FadeStep = start.FadeIn > 0 ? 1 / (start.FadeIn * Sample.Rate) : 0,
            };
            return voice.Id;
        }
    }

    /// <summary>Fades a voice out and ends it.</summary>
    public void Stop(int id, float seconds = Slide)
    {
        lock (_lock)
        {
            if (Find(id) is not (>= 0 and var at)) return;
            End(ref _voices[at], seconds);
        }
    }

    /// <summary>A voice that is heard already slides there.</summary>
    public void Place(int id, float gain, float pan)
    {
        lock (_lock)
        {
            if (Find(id) is not (>= 0 and var at)) return;
            ref var voice = ref _voices[at];
            (voice.ToLeft, voice.ToRight) = Sides(gain, pan);
            if (voice.At == 0) (voice.Left, voice.Right) = (voice.ToLeft, voice.ToRight);
        }
    }

    public void SetPitch(int id, float pitch)
    {
        lock (_lock)
        {
            if (Find(id) is >= 0 and var at) _voices[at].Step = pitch;
        }
    }

    public void Pause(int id, bool isPaused)
    {
        lock (_lock)
        {
            if (Find(id) is >= 0 and var at) _voices[at].IsPaused = isPaused;
        }
    }

    /// <summary>Holds everything where it is.</summary>
    public void PauseAll(bool isPaused)
    {
        lock (_lock) _isPaused = isPaused;
    }

    public void SetVolume(Bus bus, float volume)
    {
        lock (_lock) _busTargets[(int)bus] = volume;
    }

    /// <summary>Writes the next stretch of sound, left and right in turn.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (_lock)
        {
            Span<float> before = [_busGains[0], _busGains[1]];
            for (int i = 0; i < _busGains.Length; i++) _busGains[i] = SlideTo(_busGains[i], _busTargets[i], output.Length / 2);
            foreach (ref var voice in _voices.AsSpan())
                if (voice.Sample is not null) Add(ref voice, output, before[(int)voice.Bus], _busGains[(int)voice.Bus]);
        }
        Limit(output);
    }

    void Add(ref Voice voice, Span<float> output, float busFrom, float busTo)
    {
        bool isHeld = voice.IsPaused || _isPaused;
        if (isHeld && voice.Hold <= 0) return;
        if (voice.Sample!.Data is not { } data)
        {
            if (_busTargets[(int)voice.Bus] > 0) voice.Sample.Order();
            return;
        }
        int start = Math.Min(voice.Wait, output.Length / 2);
        if (isHeld && voice.Wait > 0) return;
        voice.Wait -= start;

        const float Share = 1 / (Slide * Sample.Rate);
        int channels = voice.Sample.Channels, length = data.Length / channels;
        float bus = busFrom * Headroom / short.MaxValue, busStep = (busTo - busFrom) * Headroom / short.MaxValue / (output.Length / 2);
        var (at, fade, hold, left, right) = (voice.At, voice.Fade, voice.Hold, voice.Left, voice.Right);
        for (int i = start * 2; i < output.Length; i += 2)
        {
            int index = (int)at;
            if (index >= length)
            {
                if (!voice.Loops)
                {
                    voice.Sample = null;
                    return;
                }
                at -= length;
                index = (int)at;
            }
            int next = index + 1 < length ? index + 1 : voice.Loops ? 0 : index;
            float part = (float)(at - index), first = data[index * channels], second = data[index * channels + channels - 1];
            first += (data[next * channels] - first) * part;
            second += (data[next * channels + channels - 1] - second) * part;

            left += (voice.ToLeft - left) * Share;
            right += (voice.ToRight - right) * Share;
            bus += busStep;
            fade = MathF.Min(1, fade + voice.FadeStep);
            hold = isHeld ? hold - Share : MathF.Min(1, hold + Share);
            if (hold <= 0) break;
            if (fade <= 0 && voice.FadeStep < 0)
            {
                voice.Sample = null;
                return;
            }
            output[i] += first * left * fade * hold * bus;
            output[i + 1] += second * right * fade * hold * bus;
            at += voice.Step;
        }
        (voice.At, voice.Fade, voice.Hold, voice.Left, voice.Right) = (at, fade, hold, left, right);
    }

    /// <summary>Turns down at once what would be too loud, and up again slowly.</summary>
    void Limit(Span<float> output)
    {
        for (int i = 0; i < output.Length; i += 2)
        {
            float peak = MathF.Max(MathF.Abs(output[i]), MathF.Abs(output[i + 1]));
            float wanted = peak > Ceiling ? Ceiling / peak : 1;
            _limit = MathF.Min(wanted, _limit + (1 - _limit) * 0.0002f);
            output[i] *= _limit;
            output[i + 1] *= _limit;
        }
    }

    static float SlideTo(float from, float to, int samples) => to + (from - to) * MathF.Exp(-samples / (Slide * 2 * Sample.Rate));

    /// <summary>The middle is as loud as one side alone.</summary>
    static (float Left, float Right) Sides(float gain, float pan)
    {
        pan = Math.Clamp(pan, -1, 1);
        return (gain * MathF.Sqrt(1 - pan), gain * MathF.Sqrt(1 + pan));
    }

    static void End(ref Voice voice, float seconds)
    {
        // What nobody has heard yet needs no fade. Without a sound device that is everything, and would be held for ever.
        if (voice.At == 0 || voice.IsPaused || voice.Sample?.Data is null) voice.Sample = null;
        (voice.IsEnding, voice.FadeStep) = (true, -1 / (MathF.Max(Slide, seconds) * Sample.Rate));
    }

    int Find(int id)
    {
        for (int i = 0; i < _voices.Length; i++)
            if (_voices[i].Id == id) return _voices[i].Sample is null ? -1 : i;
        return -1;
    }

    int FreeVoice()
    {
        int free = -1, quietest = 0, count = 0;
        float lowest = float.MaxValue;
        for (int i = 0; i < _voices.Length; i++)
        {
            ref var voice = ref _voices[i];
            if (voice.Sample is null)
            {
                free = i;
                continue;
            }
            if (voice.IsEnding) continue;
            count++;
            float weight = voice.Left + voice.Right + (voice.Bus == Bus.Music ? 1000 : voice.Loops ? 100 : 0);
            if (weight < lowest) (quietest, lowest) = (i, weight);
        }
        if (count >= VoiceCount && free >= 0) End(ref _voices[quietest], Slide);
        return free >= 0 ? free : quietest;
    }
}
