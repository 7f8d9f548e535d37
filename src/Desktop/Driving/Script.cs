using System.Globalization;
using Drellix.Desktop.Windowing;

namespace Drellix.Desktop.Driving;

/// <summary>Drives the program from a list of commands, one a line, for tests and pictures. A command may last many frames.</summary>
public sealed class Script
{
    readonly World _world;
    readonly Queue<string> _lines;
    string[]? _command;
    float _began;
    string? _shot;

    public Script(World world, IEnumerable<string> lines)
    {
        _world = world;
        _lines = new Queue<string>(lines.Select(line => line.Trim()).Where(line => line.Length > 0 && line[0] != '#'));
    }

    public bool IsOver { get; private set; }

    public static Script Read(World world, string file) =>
        new(world, file == "-" ? Console.In.ReadToEnd().Split('\n') : File.ReadAllLines(file));

    /// <summary>Before a frame: starts and ends commands until one needs time.</summary>
    public void Advance()
    {
        while (!IsOver && _shot is null)
        {
            if (_command is null)
            {
                if (!_lines.TryDequeue(out string? line))
                {
                    IsOver = true;
                    return;
                }
                _command = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                _began = _world.Time.RealNow;
            }
            if (!Run(_command)) return;
            _command = null;
        }
    }

    /// <summary>After everything is drawn.</summary>
    public void Drawn(in Viewport viewport)
    {
        if (_shot is null) return;
        Screenshot.Save(_shot, viewport);
        _shot = null;
    }

    /// <summary>True when the command is done.</summary>
    bool Run(string[] command)
    {
        switch (command)
        {
            case ["wait", var text] when float.TryParse(text, CultureInfo.InvariantCulture, out float seconds):
                return _world.Time.RealNow - _began >= seconds;
            case ["shot", var file]:
                _shot = file;
                return true;
            case ["quit"]:
                IsOver = true;
                return true;
            default:
                throw new ScriptException($"\"{string.Join(' ', command)}\" is no command.");
        }
    }
}

/// <summary>A command failed; the message says which and why, in one line.</summary>
public sealed class ScriptException(string message) : Exception(message);
