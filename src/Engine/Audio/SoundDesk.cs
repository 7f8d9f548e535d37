using Drellix.Engine.Audio.Mixing;

namespace Drellix.Engine.Audio;

/// <summary>
/// Plays sounds by name. It keeps time by itself, so everything runs its course without a sound device too. Sounds go on while
/// the game time stands still, unless they are paused.
/// </summary>
public sealed class SoundDesk
{
    /// <summary>What may still be heard after a battle has ended: the interface, the jingles and who leads through a lesson.</summary>
    static readonly string[] _spared = ["ui", "game", "accomp", "NPC"];

    readonly World _world;
    readonly Dictionary<string, SoundGroup?> _groups = [];
    readonly List<SoundGroup> _busy = [];
    bool _isPaused;

    /// <summary>Not the game's source of chance: a sound must never change the course of a seeded run.</summary>
    readonly Random _random = new(1);

    internal SoundDesk(World world)
    {
        _world = world;
        Music = new Jukebox(world, this);
        world.Loop.During(FramePhase.Late, () => Advance(world.Time.RealDelta));
    }

    /// <summary>The host reads the sound from here.</summary>
    public Mixer Mixer { get; } = new();

    public Jukebox Music { get; }

    public Ear Ear { get; } = new();

    /// <summary>Master volume of all sounds but music, 0 to 1. At 0 nothing starts but loops, which are heard from when it rises.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Mixer.SetVolume(Bus.Sounds, IsMuted ? 0 : field);
        }
    } = 1;

    public bool IsMuted
    {
        get;
        set
        {
            field = value;
            Mixer.SetVolume(Bus.Sounds, value ? 0 : Volume);
            Mixer.SetVolume(Bus.Music, value ? 0 : Music.Volume);
        }
    }

    /// <summary>After <see cref="StopForNow"/>, until the music is started anew.</summary>
    public bool IsStoppedForNow { get; private set; }

    /// <summary>Seconds of real time since the last sound began.</summary>
    public float Quiet { get; private set; } = float.PositiveInfinity;

    /// <summary>For tests: waves are made within the call that needs them, not on a worker.</summary>
    internal bool MakesAtOnce { get; set; }

    /// <param name="delay">Seconds of real time.</param>
    public void Play(string name, float volume = 1, float delay = 0)
    {
        if (!IsStoppedForNow || IsSpared(name)) Start(name, volume, delay, null, null);
    }

    public void PlayAt(string name, Vector3 place, float delay = 0)
    {
        if (!IsStoppedForNow) Start(name, 1, delay, place, null);
    }

    /// <summary>Follows the object; when that is gone or hidden, a loop ends, and all else is heard from its last place.</summary>
    public void PlayAt(string name, Transform source, float delay = 0)
    {
        if (!IsStoppedForNow) Start(name, 1, delay, source.Position, source);
    }

    public void Stop(string name) => Group(name)?.Stop();

    public bool IsPlaying(string name) => Group(name)?.IsPlaying == true;

    public void SetPitch(string name, float pitch)
    {
        if (Group(name) is { } group) group.Pitch = pitch;
    }

    public void Pause(string name) => Group(name)?.Pause(true);

    public void Resume(string name) => Group(name)?.Pause(false);

    /// <summary>The volume of all that plays under a name, 0 to 1.</summary>
    public float VolumeOf(string name) => Group(name)?.Volume ?? 0;

    public void SetVolume(string name, float volume)
    {
        if (Group(name) is { } group) group.Volume = volume;
    }

    /// <summary>Fades to silence and stops; the next one has the volume from before the first fade.</summary>
    public void FadeOut(string name, float seconds)
    {
        if (Group(name) is not { } group) return;
        group.FadeOut(seconds);
        Keep(group);
    }

    public void StopSounds()
    {
        foreach (var group in _busy) group.Stop();
    }

    public void StopEverything()
    {
        StopSounds();
        Music.Stop();
    }

    /// <summary>Until the music is started anew only the interface, the jingles and lessons are heard. What has begun of them goes on.</summary>
    public void StopForNow()
    {
        foreach (var group in _busy)
            if (!IsSpared(group.Sound.Name)) group.Stop();
        Music.Stop();
        IsStoppedForNow = true;
    }

    public void PauseEverything(bool isPaused)
    {
        _isPaused = isPaused;
        Mixer.PauseAll(isPaused);
    }

    /// <summary>Makes all waves on a worker, so that no first shot comes late.</summary>
    public void PrepareAll()
    {
        var groups = _world.Content.All<Sound>().Where(sound => !sound.IsLate).Select(sound => Group(sound.Name)).OfType<SoundGroup>().ToArray();
        var token = _world.LifeToken;
        Task.Run(() =>
        {
            foreach (var group in groups)
                if (!token.IsCancellationRequested && group.Begin()) group.Make();
        }).Forget(this);
    }

    internal void OnMusicRestarted() => IsStoppedForNow = false;

    void Start(string name, float volume, float delay, Vector3? place, Transform? follows)
    {
        if (Group(name) is not { } group) return;
        // A loop may go on until the player turns the sound on, or comes near.
        if (!group.Sound.Loops && (Volume <= 0 || (place is { } spot && !Ear.Reaches(spot)))) return;
        if (group.Begin())
        {
            if (MakesAtOnce) group.Make();
            else Task.Run(group.Make).Forget(name);
        }
        group.Start(volume, delay, place, follows, Ear);
        Quiet = 0;
        Keep(group);
    }

    static bool IsSpared(string name) => Array.Exists(_spared, start => name.StartsWith(start, StringComparison.Ordinal));

    void Keep(SoundGroup group)
    {
        if (!_busy.Contains(group)) _busy.Add(group);
    }

    void Advance(float seconds)
    {
        if (_isPaused) return;
        Quiet += seconds;
        for (int i = _busy.Count - 1; i >= 0; i--)
        {
            _busy[i].Advance(seconds, Ear);
            if (!_busy[i].IsBusy) _busy.RemoveAt(i);
        }
    }

    SoundGroup? Group(string name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        bool isKnown = _groups.TryGetValue(name, out var group);
        // Content that was read again gives another sound.
        if (isKnown && group?.Sound == _world.Content.Get<Sound>(name)) return group;
        group?.Stop();
        if (_world.Content.Get<Sound>(name) is { } sound) group = new SoundGroup(sound, Mixer, _random);
        else
        {
            group = null;
            Log.Warning($"There is no sound \"{name}\".");
        }
        return _groups[name] = group;
    }
}
