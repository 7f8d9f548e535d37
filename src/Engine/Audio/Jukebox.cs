using Drellix.Engine.Audio.Mixing;
using Drellix.Engine.Audio.Synthesis;

namespace Drellix.Engine.Audio;

/// <summary>Plays the pieces of playlists, one at a time, round and round. A new one crosses with the old.</summary>
public sealed class Jukebox
{
    /// <summary>Seconds.</summary>
    const float Crossing = 0.8f;

    /// <summary>Pieces that are kept ready; a minute of music takes 11 MB.</summary>
    const int Kept = 2;

    readonly World _world;
    readonly SoundDesk _desk;
    readonly List<(Music Music, Sample Sample)> _made = [];
    readonly Random _random = new();
    Playlist? _playlist;
    int _voice;

    internal Jukebox(World world, SoundDesk desk) => (_world, _desk) = (world, desk);

    /// <summary>Master volume of the music, 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            _desk.Mixer.SetVolume(Bus.Music, _desk.IsMuted ? 0 : field);
        }
    } = 1;

    /// <summary>Name of the piece that plays or played last; empty before the first.</summary>
    public string Clip { get; private set; } = "";

    public bool IsPlaying => _voice != 0;

    /// <summary>Starts a piece of a list; one that plays already goes on.</summary>
    public void Play(string playlist, string clip)
    {
        if (clip.Length == 0 || _world.Content.Get<Playlist>(playlist) is not { } found || !found.Clips.Contains(clip))
        {
            if (clip.Length > 0) Log.Warning($"Playlist \"{playlist}\" has no \"{clip}\".");
            return;
        }
        bool isPlaying = IsPlaying && Clip == clip;
        _playlist = found;
        if (!isPlaying) Start(clip);
    }

    /// <summary>Plays a piece by itself, from its beginning.</summary>
    public void Play(string clip) => Start(clip);

    /// <summary>Plays the present piece from its beginning; when there was none, the first of the first list.</summary>
    public void Restart()
    {
        _playlist ??= _world.Content.All<Playlist>().FirstOrDefault(list => list.Clips.Count > 0);
        if (_playlist is { } list) Start(Clip.Length > 0 ? Clip : list.Clips[0]);
        _desk.OnMusicRestarted();
    }

    public void Next()
    {
        if (_playlist is not { Clips: { Count: > 0 } clips }) return;
        Start(clips[(clips.ToList().IndexOf(Clip) + 1) % clips.Count]);
    }

    public void PlayRandom()
    {
        if (_playlist is { Clips: { Count: > 0 } clips }) Start(clips[_random.Next(clips.Count)]);
    }

    public void Stop()
    {
        if (_voice != 0) _desk.Mixer.Stop(_voice, Crossing / 2);
        _voice = 0;
    }

    void Start(string clip)
    {
        if (_world.Content.Get<Music>(clip) is not { } music)
        {
            Log.Warning($"There is no music \"{clip}\".");
            return;
        }
        if (_voice != 0) _desk.Mixer.Stop(_voice, Crossing);
        Clip = clip;
        _voice = _desk.Mixer.Play(SampleOf(music), new VoiceStart(Bus.Music, Loops: true, FadeIn: Crossing / 2));
    }

    Sample SampleOf(Music music)
    {
        int known = _made.FindIndex(each => each.Music == music);
        var entry = known >= 0 ? _made[known] : (music, new Sample(2, MakerOf(music)));
        if (known >= 0) _made.RemoveAt(known);
        _made.Add(entry);
        if (_made.Count > Kept) _made.RemoveAt(0);
        return entry.Item2;
    }

    /// <summary>Composing takes all cores for a moment: nobody does it without a sound device, or while the music is turned off.</summary>
    Action<Sample> MakerOf(Music music)
    {
        // Content belongs to this thread, so the drums are looked up before the worker starts.
        var drums = music.AllLines.Select(line => line.Sound).Where(name => name.Length > 0).Distinct().ToDictionary(name => name, _world.Content.Get<Sound>);
        var composer = new Composer(music, name => drums[name]);
        var token = _world.LifeToken;
        if (_desk.MakesAtOnce) return sample => composer.Fill(sample, token);
        return sample => Task.Run(() => composer.Fill(sample, token), token).Forget(music.Name);
    }
}
