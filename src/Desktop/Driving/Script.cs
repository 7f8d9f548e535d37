using System.Collections;
using System.Globalization;
using Drellix.Desktop.Windowing;

namespace Drellix.Desktop.Driving;

/// <summary>
/// Drives the program from a list of commands, one a line, for tests, pictures and to repeat a fault. A command may last many
/// frames; one that fails ends the program.
/// </summary>
public sealed class Script(World world, string name, IEnumerable<string> lines)
{
    /// <summary>Seconds that a command waits for its view, button or text, unless it says otherwise.</summary>
    const float Patience = 10;

    /// <summary>Seconds in which a line is typed, and after which nobody says more.</summary>
    const float ReadingTime = 2, Silence = 8;

    /// <summary>No guide has as many lines.</summary>
    const int MostLines = 100;

    readonly Queue<(int Number, string Text)> _lines =
        new(lines.Select((line, index) => (index + 1, line.Trim())).Where(line => line.Item2.Length > 0 && line.Item2[0] != '#'));
    readonly Hand _hand = new(world);
    readonly Screen _screen = new(world);
    (int Number, string Text) _line;
    IEnumerator? _running;
    string? _shot;

    public bool IsOver { get; private set; }

    /// <summary>The next picture has to be drawn, whatever the window shows.</summary>
    public bool WantsPicture => _shot is not null;

    /// <param name="file">"-" reads the program's input.</param>
    public static Script Read(World world, string file)
    {
        if (file == "-") return new Script(world, "input", Console.In.ReadToEnd().Split('\n'));
        return File.Exists(file) ? new Script(world, file, File.ReadAllLines(file)) : throw new ScriptException($"There is no script \"{file}\".");
    }

    /// <summary>Before a frame: goes on until a command needs time.</summary>
    public void Advance()
    {
        while (!IsOver && _shot is null)
        {
            try
            {
                if (_running is null)
                {
                    if (!_lines.TryDequeue(out _line))
                    {
                        IsOver = true;
                        return;
                    }
                    _running = Start(_line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
                }
                if (_running.MoveNext()) return;
                _running = null;
            }
            catch (ScriptException error)
            {
                throw new ScriptException($"{name}:{_line.Number}: {_line.Text}: {error.Message}");
            }
        }
    }

    /// <summary>After everything is drawn.</summary>
    public void Drawn(in Viewport viewport)
    {
        if (_shot is null) return;
        Screenshot.Save(_shot, viewport);
        _shot = null;
    }

    IEnumerator Start(string[] words) => words switch
    {
        ["wait", var seconds] when IsNumber(seconds) => Pass(Number(seconds)),
        ["wait", var view] => WaitFor(view, Patience),
        ["wait", var view, var seconds] => WaitFor(view, Number(seconds)),
        ["tap", _, ..] => Tap(string.Join(' ', words[1..])),
        ["read", _, ..] => Read(words[1..]),
        ["drag", var x, var y, var toX, var toY, var seconds] => _hand.Drag(Place(x, y), Place(toX, toY), Number(seconds)),
        ["hold", var key, var seconds] => _hand.Hold(_hand.KeyOf(key), Number(seconds)),
        ["key", var key] => _hand.Hold(_hand.KeyOf(key), 0),
        ["type", _, ..] => Do(() => Type(string.Join(' ', words[1..]))),
        ["shot", var file] => Do(() => _shot = file),
        ["expect", var node, _, ..] => Expect(node, string.Join(' ', words[2..])),
        ["texts"] => Do(() => new TextCheck(world).Write(Console.Out)),
        ["scene", var scene] => Load(scene),
        ["quit"] => Do(() => IsOver = true),
        _ => throw new ScriptException("there is no such command. wait VIEW [SECONDS], wait SECONDS, tap NAME, read NAME.., "
            + "drag X Y X Y SECONDS, hold KEY SECONDS, key KEY, type TEXT, shot FILE.png, expect NAME TEXT, texts, scene NAME, quit"),
    };

    void Type(string text)
    {
        foreach (char letter in text) world.Input.Type(letter);
    }

    static IEnumerator Do(Action action)
    {
        action();
        yield break;
    }

    IEnumerator Pass(float seconds)
    {
        for (float end = world.Time.RealNow + seconds; world.Time.RealNow < end;) yield return null;
    }

    IEnumerator WaitFor(string view, float seconds) =>
        Until(() => _screen.Shows(view) ? null : $"it did not appear within {seconds} seconds.", seconds);

    IEnumerator Expect(string node, string text) => Until(() => _screen.WhyNotSaid(node, text), Patience);

    /// <param name="findReason">Why the command has to wait; null when it has not.</param>
    IEnumerator Until(Func<string?> findReason, float seconds)
    {
        for (float end = world.Time.RealNow + seconds; findReason() is { } reason;)
        {
            if (world.Time.RealNow >= end) throw new ScriptException(reason);
            yield return null;
        }
    }

    IEnumerator Tap(string node)
    {
        Vector2 place = default;
        for (var wait = Until(() => _screen.WhyNotTap(node, out place), Patience); wait.MoveNext();) yield return null;
        for (var tap = _hand.Tap(place); tap.MoveNext();) yield return null;
    }

    /// <summary>Goes on with whichever of the nodes is there, until none comes any more.</summary>
    IEnumerator Read(string[] nodes)
    {
        int taps = 0;
        for (float end = world.Time.RealNow + Silence; world.Time.RealNow < end;)
        {
            yield return null;
            if (!Array.Exists(nodes, CanTap)) continue;
            for (var reading = Pass(ReadingTime); reading.MoveNext();) yield return null;
            new TextCheck(world).Write(Console.Out);
            // A guide may have moved on by itself.
            if (Array.Find(nodes, CanTap) is { } node)
            {
                if (++taps > MostLines) throw new ScriptException($"\"{node}\" is still there after {MostLines} taps.");
                for (var tap = Tap(node); tap.MoveNext();) yield return null;
            }
            end = world.Time.RealNow + Silence;
        }
    }

    bool CanTap(string node) => _screen.WhyNotTap(node, out _) is null;

    IEnumerator Load(string scene)
    {
        // A battle that was opened just now starts first, and for that it needs the play that ends here.
        yield return null;
        if (world.Content.HasScene(scene)) WorldSetup.FindGame().EndPlay(world);
        var load = world.Scenes.Load(scene);
        while (!load.IsDone) yield return null;
        if (load.Error is { } error) throw new ScriptException(error.Message);
        // As the game does between two scenes.
        world.Assets.Sweep(isStill: true).Forget("sweep");
    }

    /// <summary>From the upper left corner of the canvas, as on a picture of 1080 x 1920.</summary>
    static Vector2 Place(string x, string y) => new(Number(x), Viewport.CanvasHeight - Number(y));

    static bool IsNumber(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out _);

    static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : throw new ScriptException($"\"{text}\" is no number.");
}

/// <summary>A command failed; the message says which and why, in one line.</summary>
public sealed class ScriptException(string message) : Exception(message);
