/*
 * Turns the command line into one record that the rest of the program only reads, since the
 * setters are private. Read walks the arguments once, and options with a value take it from the
 * arguments that follow. Whatever is not given keeps its default, mostly null or false. Bad input
 * ends the reading with an OptionException whose message is written for the user.
 */
using System.Globalization;

namespace Drellix.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Help = """
        play [OPTION]...

          --scene NAME      opens this scene instead of the game's first one
          --show NAME       opens one template, view, scene, sound or piece of music, anew whenever its file changes
          --check-content   lists every fault in the content files
          --tidy-content    wraps lines of the content files that are too long
          --only PATH       with the options above: in files whose path begins so, such as battle/bosses
          --describe CLASS  lists what content may set on a class
          --add-term FILE TERM TEXT
                            writes a new English text into that file of all languages
          --script FILE     drives the game from a file, one command a line; "-" reads the input
          --seed N          makes chance repeat
          --speed X         runs the game so many times faster
          --language CODE   shows the texts of this language, such as de or zh-TW
          --size 720x1280   size of the window; else it fits the display
          --server URL      plays with this game server, such as http://localhost:11111/drellix/
          --smooth          smooths the edges of models also where no graphics card draws
          --times           writes when each scene is first drawn
          --data DIR        folder of the saved game, so that a trial run leaves yours alone
          --content DIR     folder of the content files; else the first "content" found upwards
        """;

    /// <summary>
    /// Reading goes on after --help, so a wrong option behind it still throws.
    /// </summary>
    public bool NeedsHelp { get; private set; }

    public string? Scene { get; private set; }

    public string? Show { get; private set; }

    public bool ChecksContent { get; private set; }

    public bool TidiesContent { get; private set; }

    public string Only { get; private set; } = "";

    public string? Describe { get; private set; }

    public (string File, string Term, string Text)? NewTerm { get; private set; }

    public string? Language { get; private set; }

    public (int Width, int Height)? Size { get; private set; }

    public bool Smooth { get; private set; }

    public string? Data { get; private set; }

    public string? Content { get; private set; }

    public string? Script { get; private set; }

    public int? Seed { get; private set; }

    public string? Server { get; private set; }

    public bool Times { get; private set; }

    /// <summary>
    /// Host splits this into whole steps: 2.5 gives three steps a frame, each of 2.5 / 3 of the
    /// frame's time. Zero gives one step in which no time passes.
    /// </summary>
    public float Speed { get; private set; } = 1;

    /// <summary>
    /// An option given twice keeps its last value, as each simply overwrites the property.
    /// </summary>
    public static Options Read(string[] arguments)
    {
        var options = new Options();
        for (int i = 0; i < arguments.Length; i++)
        {
            string name = arguments[i];
            // Moves the loop's own index, so the loop does not meet the value again as an option.
            // It takes the next argument whatever it looks like, which lets "--script -" work. The
            // name was read before the index moved, so the message still names the option.
            string Value() => ++i < arguments.Length ? arguments[i] : throw new OptionException($"{name} needs a value.");
            switch (name)
            {
                case "--scene": options.Scene = Value(); break;
                case "--show": options.Show = Value(); break;
                case "--check-content": options.ChecksContent = true; break;
                case "--tidy-content": options.TidiesContent = true; break;
                case "--only": options.Only = BelowContent(Value()); break;
                case "--describe": options.Describe = Value(); break;
                // The three calls run from left to right, so the arguments must come as file, term
                // and text. If one is missing, the whole option is refused.
                case "--add-term": options.NewTerm = (Value(), Value(), Value()); break;
                case "--help": options.NeedsHelp = true; break;
                case "--language": options.Language = Value(); break;
                case "--size": options.Size = ReadSize(Value()); break;
                case "--smooth": options.Smooth = true; break;
                // Refuses an empty name here, besides a missing one.
                case "--data": options.Data = Value() is { Length: > 0 } data ? data : throw new OptionException("--data needs the name of a folder."); break;
                case "--content": options.Content = Value(); break;
                case "--script": options.Script = Value(); break;
                // The cast cuts off a fraction, so 12.7 becomes seed 12.
                case "--seed": options.Seed = (int)ReadNumber(name, Value()); break;
                case "--server": options.Server = Value(); break;
                case "--times": options.Times = true; break;
                case "--speed": options.Speed = ReadNumber(name, Value()); break;
                // Names are compared exactly, case included. The help goes into the message, so
                // whoever shows the exception shows the list of options too.
                default: throw new OptionException($"There is no option \"{name}\".\n\n{Help}");
            }
        }
        return options;
    }

    /// <summary>
    /// Lets a path be given from the folder above as well: "content/battle/bosses" becomes
    /// "battle/bosses". Only this exact beginning with a forward slash is cut off.
    /// </summary>
    static string BelowContent(string path) => path.StartsWith("content/", StringComparison.Ordinal) ? path["content/".Length..] : path;

    /// <summary>
    /// The pattern wants exactly two pieces around a small "x", and both must be whole numbers
    /// above zero. So "720x1280" gives (720, 1280), while "720", "720x0" and "720x1280x2" throw.
    /// </summary>
    static (int, int) ReadSize(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h) && w > 0 && h > 0
            ? (w, h) : throw new OptionException($"\"{text}\" is no size; write it like 720x1280.");

    /// <summary>
    /// The invariant culture makes "1.5" mean the same on a system that writes decimals with a
    /// comma. Zero passes; negative numbers are refused, and so is NaN, for which the comparison is
    /// false.
    /// </summary>
    static float ReadNumber(string name, string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) && number >= 0
            ? number : throw new OptionException($"{name} needs a number, not \"{text}\".");
}

/// <summary>
/// A type of its own lets a caller tell a mistake on the command line from other failures.
/// </summary>
public sealed class OptionException(string message) : Exception(message);
