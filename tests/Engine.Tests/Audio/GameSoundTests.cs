/*
 * Reads the game's content folder and checks the waves and notes that come of it, without a mixer.
 * The constructor loads the library anew for each test; the tests then go over its sounds and
 * playlists, and an empty fault log shows that no error was written on the way.
 */
using Drellix.Engine.Audio.Synthesis;
using Drellix.Engine.Tests.Content;

namespace Drellix.Engine.Tests.Audio;

/// <summary>What the game's own files hold can be heard and played.</summary>
public class GameSoundTests : ContentTest
{
    readonly ContentLibrary _library;

    public GameSoundTests() =>
        _library = World.UseContent(ContentIndex.Read(ContentFolder.Find()), new ClassRegistry(typeof(World).Assembly));

    [Fact]
    public void Every_sound_is_audible_and_ends_in_silence()
    {
        var sounds = _library.All<Sound>().ToList();
        Assert.NotEmpty(sounds);
        Assert.All(sounds, sound =>
        {
            var wave = Synthesizer.Make(sound);
            Assert.True(wave.Max(MathF.Abs) is > 0.89f and < 0.91f, $"{sound.Name} has no clean peak");
            Assert.True(MathF.Abs(wave.Average()) < 0.05f, $"{sound.Name} leans to one side");
            // A loop goes from its last value straight to its first, so this step must be small;
            // other sounds must end near zero.
            float seam = MathF.Abs(wave[0] - wave[^1]);
            Assert.True(sound.Loops ? seam < 0.25f : MathF.Abs(wave[^1]) < 0.01f, $"{sound.Name} clicks at its end");
        });
        Assert.Equal("", Faults);
    }

    [Fact]
    public void Every_piece_has_whole_bars_and_known_drums()
    {
        foreach (var clip in _library.All<Playlist>().SelectMany(list => list.Clips))
        {
            var music = _library.Get<Music>(clip);
            Assert.NotNull(music);
            Assert.NotEmpty(music.Order);
            Assert.All(music.AllLines, line =>
            {
                Assert.True(line.Read().Length % line.MarksPerEighth == 0, $"{clip}: a line ends within an eighth");
                if (line.Sound.Length > 0) Assert.NotNull(_library.Get<Sound>(line.Sound));
            });
            // The longest line sets the length of a section: 32 marks at 2 per eighth give 16
            // eighths, and 16 % 8 is 0.
            Assert.All(music.Order, section => Assert.Equal(0, section.Lines.Max(line => line.Read().Length / line.MarksPerEighth) % 8));
        }
        Assert.Equal("", Faults);
    }
}
