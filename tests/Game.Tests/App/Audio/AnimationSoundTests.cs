/*
 * Checks at which moments a state of an animation plays its sounds. A figure walks in a loop of
 * one second while the test notes each frame in which the sound turns from silent to playing, and
 * compares those times in seconds.
 */
namespace Drellix.Game.Tests.App.Audio;

public sealed class AnimationSoundTests
{
    /// <summary>
    /// The time of AnimationAudioCaller counts in hundredths of the clip: 30 sounds at 0.3 s, and
    /// in each round with loop on. Left out, it is the middle, once.
    /// </summary>
    [Theory]
    [InlineData("""<PlaySoundOnAnim sfxName="tick" triggerPos="0.5"/>""", "0 0.5 1.5 2.5")]
    [InlineData("""<AnimationAudioCaller audioName="tick" audioTimeEvent="30" loop="true"/>""", "0.3 1.3 2.3")]
    [InlineData("""<AnimationAudioCaller audioName="tick"/>""", "0.5")]
    public void Sounds_follow_their_state(string behaviour, string expected)
    {
        using var game = new GameRun($"""
            <Sound name="tick"><Tone time="0.05" pitch="440"/></Sound>
            <Motions name="Figure"><Clip name="walk" time="1" loop="true"/><Layer><State name="move" clip="walk">{behaviour}</State></Layer></Motions>
            <Scene name="Start"/> <Template name="Man"><Animator motions="Figure"/></Template>
            """);
        game.Open("Start");
        game.World.Content.Make("Man");

        var heard = new List<string>();
        bool wasPlaying = false;
        // 170 frames are about 2.8 s: enough for the third round's sound at 2.5, too short for a
        // fourth round. The tone lasts 0.05 s, so it is over before the next one and each start is
        // seen. Rounding to tenths hides a delay of a frame or two.
        for (int frame = 0; frame < 170; frame++)
        {
            bool isPlaying = AudioManager.IsSfxPlaying("tick");
            if (isPlaying && !wasPlaying) heard.Add(FormattableString.Invariant($"{Math.Round(frame / 60f, 1):0.#}"));
            wasPlaying = isPlaying;
            game.World.Loop.Frames(1);
        }
        Assert.Equal("", game.Errors);
        Assert.Equal(expected, string.Join(' ', heard));
    }
}
