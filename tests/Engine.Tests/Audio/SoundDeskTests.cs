/*
 * Plays sounds and music by name through the desk and judges them by the peaks its mixer gives out
 * and by what IsPlaying says. Two clocks must move together: World.Loop moves the world on, and
 * Mixer.Mix moves the voices. Wait moves both in small steps, while Listen moves the mixer alone
 * and so uses up the time it listens to. The constructor writes the sounds and has their waves
 * made at once, so that a test need not wait for a worker.
 */
using Drellix.Engine.Audio.Mixing;
using Drellix.Engine.Tests.Content;

namespace Drellix.Engine.Tests.Audio;

public class SoundDeskTests : ContentTest
{
    readonly SoundDesk _desk;

    public SoundDeskTests()
    {
        Use("""
            <Sound name="boom" voices="3"><Noise time="0.5" pitch="2000 100"/></Sound>
            <Sound name="bomb" apart="0.1"><Tone time="0.5" pitch="100" volume="0 1, 1 1"/></Sound>
            <Sound name="ui_click"><Tone time="0.1" pitch="800"/></Sound>
            <Sound name="game_win"><Tone time="0.1" pitch="800"/></Sound>
            <Sound name="accomplish"><Tone time="0.1" pitch="800"/></Sound>
            <Sound name="siren"><Tone wave="saw" time="2" pitch="60" volume="0 1, 0.95 1, 1 0"/></Sound>
            <Sound name="engine" loop="true"><Tone wave="saw" time="0.5" pitch="60"/></Sound>
            <Music name="calm" tempo="120"><Line>a3 - c4 . e4 . a4+c5 -</Line></Music>
            <Music name="wild" tempo="120"><Line wave="saw">a2 a2 a2 a2</Line></Music>
            <Playlist name="BG" clips="calm, wild"/>
            """);
        _desk = World.Audio;
        _desk.MakesAtOnce = true;
    }

    /// <summary>
    /// Gives the peak over both sides; the length is doubled because left and right values
    /// alternate.
    /// </summary>
    float Listen(float seconds = 0.05f)
    {
        var output = new float[(int)(seconds * Sample.Rate) * 2];
        _desk.Mixer.Mix(output);
        return output.Max(MathF.Abs);
    }

    /// <summary>
    /// Small steps let fades and moving sources act on the voices as they would from frame to
    /// frame.
    /// </summary>
    void Wait(float seconds)
    {
        for (float time = 0; time < seconds; time += 0.01f)
        {
            World.Loop.Advance(0.01f);
            Listen(0.01f);
        }
    }

    [Fact]
    public void Of_equal_sounds_in_one_moment_the_loudest_is_heard()
    {
        // The wait lets the click of 0.1 s die away, so that one call cannot disturb the next.
        // Four volumes in one moment must peak like 0.4 alone, not like their sum of 1.1.
        float Hear(params ReadOnlySpan<float> volumes)
        {
            foreach (float volume in volumes) _desk.Play("ui_click", volume);
            float peak = Listen();
            Wait(0.2f);
            return peak;
        }
        Assert.Equal(Hear(0.4f), Hear(0.1f, 0.4f, 0.4f, 0.2f), 0.01f);
    }

    /// <summary>Else a carpet of bombs is one roar.</summary>
    [Theory]
    [InlineData(0.05f, 1)]
    [InlineData(0.15f, 2)]
    public void Equal_sounds_keep_their_distance(float between, int heard)
    {
        // The sound asks for 0.1 s between two starts, so after 0.05 s the second is left out and
        // after 0.15 s both sound. Its volume stays level, so peaks from different moments can be
        // compared, and 0.02 s holds two periods of 100 Hz. The ratio must lie between 0.6 and 1.2
        // for one, and between 1.6 and 2.2 for two.
        _desk.Play("bomb", 0.2f);
        Wait(between);
        float one = Listen(0.02f);
        _desk.Play("bomb", 0.2f);
        Wait(0.05f);
        Assert.InRange(Listen(0.02f) / one, heard - 0.4f, heard + 0.2f);
    }

    [Fact]
    public void What_is_too_far_away_takes_no_voice()
    {
        _desk.Ear.At = new SceneObject("ear").Transform;
        var afar = new Vector3(0, 80, 0);
        _desk.PlayAt("boom", afar);
        _desk.PlayAt("engine", afar);
        // At this distance the sound that ends by itself is dropped, but the loop still counts as
        // playing.
        Assert.Equal((false, true), (_desk.IsPlaying("boom"), _desk.IsPlaying("engine")));
    }

    /// <summary>On a busy machine it may be long until a worker begins with the wave.</summary>
    [Fact]
    public void A_sound_is_ordered_once_however_often_it_is_played_meanwhile()
    {
        _desk.MakesAtOnce = false;
        long left = 0;
        foreach (string name in (string[])["ui_click", "game_win", "accomplish", "boom"])
        {
            _desk.Play(name);
            // The first Play orders the wave, and the second must find that order without
            // allocating. The counter covers this thread alone, so the work of others does not
            // show. Each round overwrites the last result: the early names warm the code up, and
            // the last one is judged.
            long before = GC.GetAllocatedBytesForCurrentThread();
            _desk.Play(name);
            left = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.Equal(0, left);
    }

    [Fact]
    public void Sounds_run_their_course_by_name()
    {
        _desk.Play("boom", delay: 0.2f);
        _desk.Play("engine");
        // A sound counts as playing during its delay. The boom is over after 0.2 + 0.5 = 0.7 s,
        // within the wait of 0.8 s.
        Assert.True(_desk.IsPlaying("boom") && _desk.IsPlaying("engine"));
        Wait(0.8f);
        Assert.False(_desk.IsPlaying("boom"));
        Assert.True(Listen() > 0.1f);
        _desk.Pause("engine");
        Wait(0.1f);
        Assert.Equal(0, Listen());
        // A paused sound is silent but still counts as playing, unlike a stopped one.
        Assert.True(_desk.IsPlaying("engine"));
        _desk.Resume("engine");
        Wait(0.1f);
        Assert.True(Listen() > 0.1f);
        _desk.Stop("engine");
        Wait(0.1f);
        Assert.Equal((false, 0f), (_desk.IsPlaying("engine"), Listen()));
        // Names without a sound, and the empty name, are passed over without an error in the log.
        _desk.Play("unknown");
        _desk.Play("");
        Assert.Equal("", Faults);
    }

    [Fact]
    public void Fading_out_twice_still_gives_back_the_first_volume()
    {
        _desk.SetVolume("engine", 0.6f);
        _desk.Play("engine");
        _desk.FadeOut("engine", 0.5f);
        Wait(0.3f);
        // After 0.3 of 0.5 s an even fade from 0.6 stands near 0.24. The second fade starts from
        // there, yet must give back 0.6 and not 0.24.
        Assert.InRange(_desk.VolumeOf("engine"), 0.1f, 0.4f);
        _desk.FadeOut("engine", 0.2f);
        Wait(0.3f);
        Assert.Equal((false, 0.6f), (_desk.IsPlaying("engine"), _desk.VolumeOf("engine")));
    }

    [Fact]
    public void A_sound_stays_where_its_source_was_hidden()
    {
        _desk.Ear.At = new SceneObject("ear").Transform;
        var source = new SceneObject("gun");
        _desk.PlayAt("siren", source.Transform);
        Wait(0.1f);
        float near = Listen();
        source.Hide();
        // The source moves far away after it was hidden. The siren must not follow, so its
        // loudness stays within a fifth of what it was.
        source.Transform.Position = new Vector3(100, 0, 0);
        Wait(0.2f);
        Assert.InRange(Listen(), near * 0.8f, near * 1.2f);
    }

    /// <summary>Nobody could else stop it alone.</summary>
    [Fact]
    public void A_loop_ends_with_its_source_and_leaves_others_of_its_name()
    {
        SceneObject[] sources = [new("first"), new("second")];
        foreach (var source in sources) _desk.PlayAt("engine", source.Transform);
        // Both loops bear the same name, so the desk has to tie each to its source. Hiding ends
        // the first and destroying ends the second.
        sources[0].Hide();
        Wait(0.3f);
        Assert.True(_desk.IsPlaying("engine") && Listen() > 0.1f);
        sources[1].Destroy();
        Wait(0.3f);
        Assert.Equal((false, 0f), (_desk.IsPlaying("engine"), Listen()));
    }

    [Fact]
    public void A_sound_that_begins_while_the_last_one_fades_out_goes_on()
    {
        _desk.Play("engine");
        _desk.FadeOut("engine", 0.5f);
        Wait(0.3f);
        // The new start must call off the running fade. The wait goes past the moment when that
        // fade would have ended and stopped the sound.
        _desk.Play("engine");
        Wait(0.5f);
        Assert.Equal((true, 1f), (_desk.IsPlaying("engine"), _desk.VolumeOf("engine")));
    }

    [Fact]
    public void After_a_battle_only_the_interface_is_heard_until_music_starts_anew()
    {
        _desk.Music.Play("BG", "calm");
        _desk.Play("engine");
        // This silences music and loops and then keeps new sounds out, except for the three names
        // of the interface. A second call must leave those three running.
        _desk.StopForNow();
        Wait(0.5f);
        Assert.Equal(0, Listen());
        string[] names = ["boom", "ui_click", "game_win", "accomplish"];
        foreach (var name in names) _desk.Play(name);
        _desk.PlayAt("ui_click", default(Vector3));
        _desk.StopForNow();
        Assert.Equal("ui_click game_win accomplish", string.Join(" ", names.Where(_desk.IsPlaying)));
        // The click lasts 0.1 s and is over after this wait, so a false answer below means that
        // the new start was refused: a sound with a place is kept out even under an interface
        // name.
        Wait(0.2f);
        _desk.PlayAt("ui_click", default(Vector3));
        Assert.False(_desk.IsPlaying("ui_click"));
        // Starting the music anew lifts the ban and begins again with the clip chosen before.
        _desk.Music.Restart();
        _desk.PlayAt("boom", default(Vector3));
        Assert.Equal((true, "calm"), (_desk.IsPlaying("boom"), _desk.Music.Clip));
    }

    [Fact]
    public void Silent_sounds_never_start_and_volumes_are_apart()
    {
        // At volume zero a short sound is dropped, while a loop starts unheard.
        _desk.Volume = 0;
        _desk.Play("ui_click");
        Assert.False(_desk.IsPlaying("ui_click"));
        // It goes on when the player turns the sound on.
        _desk.Play("engine");
        Wait(0.3f);
        Assert.Equal(0, Listen(), 1e-3f);
        _desk.Volume = 1;
        Wait(0.1f);
        Assert.True(Listen() > 0.1f);
        _desk.Stop("engine");
        _desk.Music.Play("BG", "wild");
        Wait(1);
        Assert.True(Listen(0.3f) > 0.05f);
        // The music has a volume of its own, and here the desk's stays at 1.
        _desk.Music.Volume = 0;
        Wait(0.3f);
        Assert.Equal(0, Listen(0.3f), 1e-3f);
        // The playlist ends with "wild", so the next clip is the first again.
        _desk.Music.Next();
        Assert.Equal("calm", _desk.Music.Clip);
    }

    [Fact]
    public void Places_are_heard_from_their_side_and_fainter_from_afar()
    {
        var source = new SceneObject("gun").Transform;
        _desk.Ear.At = new SceneObject("camera").Transform;
        source.Position = new Vector3(-6, 0, 0);
        _desk.PlayAt("siren", source);
        (float Left, float Right) Hear()
        {
            Wait(0.2f);
            var output = new float[9600];
            _desk.Mixer.Mix(output);
            // Even places hold the left side and odd ones the right.
            return (output.Where((_, i) => i % 2 == 0).Max(MathF.Abs), output.Where((_, i) => i % 2 == 1).Max(MathF.Abs));
        }
        var near = Hear();
        Assert.True(near.Left > near.Right * 1.3f);
        source.Position = new Vector3(60, 0, 0);
        var far = Hear();
        Assert.True(far.Right > far.Left && far.Right < near.Left / 4);
        source.Object.Destroy();
        // The siren is no loop, so it outlives its source and goes on from the last place. The
        // three hearings take about 0.9 s of its 2 s, before its volume falls.
        Assert.Equal(far.Right, Hear().Right, 0.01f);
    }
}
