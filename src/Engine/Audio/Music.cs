using Drellix.Engine.Audio.Synthesis;

namespace Drellix.Engine.Audio;

/// <summary>
/// A piece written in lines of notes. Sections follow one another in the given order; lines outside them play throughout.
/// Shorter lines start again until the section is over, and the whole piece begins anew at its end.
/// </summary>
public sealed class Music
{
    [Setting] public string Name { get; private set; } = "";

    [Setting("Quarter notes a minute")]
    float _tempo = 100;

    [Setting("Share of an eighth by which every second one comes late")] internal float Swing { get; private set; }

    [Setting("Share of full loudness")] public float Volume { get; private set; } = 1;

    [Setting("Names of the sections with spaces between; without it each plays once")]
    string _order = "";

    [Setting] MusicSection[] _sections = [];

    [Setting] internal MusicLine[] Lines { get; private set; } = [];

    internal IEnumerable<MusicLine> AllLines => Lines.Concat(_sections.SelectMany(section => section.Lines));

    /// <summary>Seconds of an eighth note.</summary>
    internal double Eighth => 30 / Math.Max(20, _tempo);

    internal IEnumerable<MusicSection> Order
    {
        get
        {
            if (_order.Length == 0) return _sections;
            return _order.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(name => Array.Find(_sections, section => section.Name == name)
                    ?? throw new FormatException($"Music \"{Name}\" has no section \"{name}\"."));
        }
    }
}

[ContentName("Section")]
public sealed class MusicSection
{
    [Setting] public string Name { get; private set; } = "";

    [Setting] internal MusicLine[] Lines { get; private set; } = [];
}

/// <summary>
/// One instrument. A mark is an eighth long: a note such as <c>a3</c> or <c>f#4</c>, <c>-</c> holds it, <c>.</c> rests, <c>+</c>
/// joins notes to a chord. With a sound, <c>x</c> plays it and <c>o</c> plays it softly. <c>( ... )*4</c> repeats, <c>|</c> only helps the eye.
/// </summary>
[ContentName("Line")]
public sealed class MusicLine
{
    [Setting(Inner = true)] string _notes = "";

    [Setting("Played instead of notes", Names = "Sound")] internal string Sound { get; private set; } = "";

    [Setting] internal Wave Wave { get; private set; } = Wave.Triangle;

    [Setting] internal float Volume { get; private set; } = 0.3f;

    [Setting("-1 is left, 1 is right")] internal float Pan { get; private set; }

    [Setting("Marks in a whole note: 8, or 16 for fast ones")]
    int _grid = 8;

    [Setting("Seconds until a note is full")]
    float _attack = 0.005f;

    [Setting("How fast a held note dies away: 0 stays, 3 is a plucked string")] internal float Fall { get; private set; } = 1;

    [Setting("Seconds a note rings on")]
    float _release = 0.12f;

    [Setting("Takes away what lies above, in hertz: at the start of a note and later")] internal Vector2 Cut { get; private set; } = new(9000);

    [Setting("Hundredths of a half-tone between two voices, which makes it wide")] internal float Wide { get; private set; }

    [Setting("How much of the room is heard, 0 to 1")] internal float Room { get; private set; } = 0.15f;

    /// <summary>Marks in an eighth.</summary>
    internal int MarksPerEighth => Math.Max(1, _grid / 8);

    internal float Attack => MathF.Max(0.001f, _attack);

    internal float Release => MathF.Max(0.005f, _release);

    internal Score Read() => Score.Read(_notes);
}

/// <summary>Pieces that belong together.</summary>
public sealed class Playlist
{
    [Setting(Names = "Music")] string[] _clips = [];

    public IReadOnlyList<string> Clips => _clips;
}
