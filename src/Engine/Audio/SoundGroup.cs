using Drellix.Engine.Audio.Mixing;
using Drellix.Engine.Audio.Synthesis;

namespace Drellix.Engine.Audio;

/// <summary>All that plays under one name, with a volume and a pitch of its own.</summary>
sealed class SoundGroup(Sound sound, Mixer mixer, Random random)
{
    struct Playing
    {
        public int Voice;
        public float Volume, Pitch;

        /// <summary>Seconds until it begins; below 0 since then.</summary>
        public float Start;

        /// <summary>Seconds until it is over, its delay included.</summary>
        public float Left;

        /// <summary>Where it is heard. It may follow an object; where that ended or was hidden, a loop ends too and all else stays.</summary>
        public Vector3? Place;
        public Held<Transform>? Follows;

        public readonly Transform? Source => Follows?.Value is { Object.IsActive: true } source ? source : null;
    }

    /// <summary>Seconds in which a loop fades away whose object is gone.</summary>
    const float Ending = 0.2f;

    readonly Sample _sample = new(1);
    readonly List<Playing> _playing = [];
    int _isBegun;
    float _volume = 1, _pitch = 1;
    float _fadeTo, _fadeSpeed;
    float? _volumeBefore;
    Action? _faded;
    bool _isLeaving;

    public Sound Sound => sound;

    public bool IsPlaying => _playing.Count > 0;

    /// <summary>Something changes from frame to frame.</summary>
    public bool IsBusy => IsPlaying || _fadeSpeed != 0;

    public bool IsPaused { get; private set; }

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            _volumeBefore = null;
            (_fadeSpeed, _faded, _isLeaving) = (0, null, false);
        }
    }

    public float Pitch
    {
        get => _pitch;
        set
        {
            _pitch = Math.Clamp(value, 0.05f, 8);
            foreach (var one in _playing) mixer.SetPitch(one.Voice, one.Pitch * _pitch);
        }
    }

    /// <summary>True for the first who asks: he sees to it that the wave is made.</summary>
    public bool Begin() => _isBegun == 0 && Interlocked.Exchange(ref _isBegun, 1) == 0;

    /// <summary>Makes the wave. Voices that started before wait for it.</summary>
    public void Make()
    {
        try
        {
            _sample.Fill(Synthesizer.Make(sound));
        }
        catch
        {
            // Silence lets the voices end that wait for it.
            _sample.Fill(new float[Sample.Shortest]);
            throw;
        }
    }

    public void Start(float volume, float delay, Vector3? place, Transform? follows, Ear ear)
    {
        // What fades out would take the new one along.
        if (_isLeaving) Stop();
        if (sound.Loops && follows is not null && IsHeardFrom(follows)) return;
        float pitch = 1 + sound.Vary * ((float)random.NextDouble() * 2 - 1);
        float length = sound.Loops ? float.PositiveInfinity : sound.Length / pitch;
        var one = new Playing { Volume = volume, Pitch = pitch, Place = place, Start = delay, Left = delay + length };
        if (follows is not null) one.Follows = new Held<Transform>(follows);
        var (gain, pan) = Hear(ref one, ear);
        if (FindSameMoment(delay) is { } same)
        {
            TakeLouder(same, one, ear);
            return;
        }
        if (_playing.Count >= sound.Voices) Drop(0);
        one.Voice = mixer.Play(_sample, new VoiceStart(Bus.Sounds, gain, pan, pitch * _pitch, delay, sound.Loops));
        if (IsPaused) mixer.Pause(one.Voice, true);
        _playing.Add(one);
    }

    public void Stop()
    {
        for (int i = _playing.Count - 1; i >= 0; i--) Drop(i);
        IsPaused = false;
        if (_isLeaving) Volume = _volumeBefore ?? 1;
    }

    public void Pause(bool isPaused)
    {
        IsPaused = isPaused;
        foreach (var one in _playing) mixer.Pause(one.Voice, isPaused);
    }

    public void Fade(float volume, float seconds, Action? done)
    {
        _volumeBefore ??= _volume;
        (_fadeTo, _faded, _isLeaving) = (Math.Clamp(volume, 0, 1), done, false);
        _fadeSpeed = seconds <= 0 ? float.PositiveInfinity : MathF.Max(1e-3f, MathF.Abs(_fadeTo - _volume)) / seconds;
    }

    /// <summary>Fades to nothing, stops, and has its volume from before the first fade again.</summary>
    public void FadeOut(float seconds)
    {
        Fade(0, seconds, Stop);
        _isLeaving = true;
    }

    public void Advance(float seconds, Ear ear)
    {
        if (_fadeSpeed != 0 && !IsPaused)
        {
            _volume = Vectors.Toward(_volume, _fadeTo, _fadeSpeed * seconds);
            if (_volume == _fadeTo)
            {
                var done = _faded;
                (_fadeSpeed, _faded) = (0, null);
                done?.Invoke();
            }
        }
        if (IsPaused) return;
        for (int i = _playing.Count - 1; i >= 0; i--)
        {
            var one = _playing[i];
            one.Start -= seconds;
            one.Left -= seconds * _pitch;
            if (one.Left <= 0)
            {
                _playing.RemoveAt(i);
                continue;
            }
            if (sound.Loops && one.Follows is not null && one.Source is null)
            {
                Drop(i, Ending);
                continue;
            }
            var (gain, pan) = Hear(ref one, ear);
            mixer.Place(one.Voice, gain, pan);
            _playing[i] = one;
        }
    }

    bool IsHeardFrom(Transform source)
    {
        foreach (var one in _playing)
            if (one.Source == source) return true;
        return false;
    }

    /// <summary>One that begins with a sound of this delay; loops go on too long to stand for each other.</summary>
    int? FindSameMoment(float delay)
    {
        for (int i = 0; i < _playing.Count && !sound.Loops; i++)
            if (MathF.Abs(_playing[i].Start - delay) < sound.Apart) return i;
        return null;
    }

    /// <summary>Of two in one moment the louder one is heard, in the voice of the first.</summary>
    void TakeLouder(int index, Playing other, Ear ear)
    {
        var first = _playing[index];
        var (gain, pan) = Hear(ref other, ear);
        if (gain <= Hear(ref first, ear).Gain) return;
        _playing[index] = first with { Volume = other.Volume, Place = other.Place, Follows = other.Follows };
        mixer.Place(first.Voice, gain, pan);
    }

    (float Gain, float Pan) Hear(ref Playing one, Ear ear)
    {
        if (one.Source is { } source) one.Place = source.Position;
        var (gain, pan) = one.Place is { } place ? ear.Hear(place) : (1, 0);
        return (gain * one.Volume * _volume * sound.Volume, pan);
    }

    void Drop(int index, float seconds = 0)
    {
        mixer.Stop(_playing[index].Voice, seconds);
        _playing.RemoveAt(index);
    }
}
