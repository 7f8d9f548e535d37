using System.Diagnostics;
using System.Globalization;

namespace Drellix.Desktop.Tools;

/// <summary>
/// Writes a line when the first picture stands and when each scene is first drawn: its name and the milliseconds of the longest
/// frame since the line before. Who started the program can tell from their arrival how long the start took.
/// </summary>
public sealed class Milestones(World world)
{
    public const string FirstPicture = "window";

    string? _last;
    long _lastFrame;
    double _longest;

    /// <summary>After each picture of the world.</summary>
    public void Drawn()
    {
        long now = Stopwatch.GetTimestamp();
        if (_lastFrame != 0) _longest = Math.Max(_longest, Stopwatch.GetElapsedTime(_lastFrame, now).TotalMilliseconds);
        _lastFrame = now;
        if (world.Scenes.Loaded is [.., var scene] && scene.Name != _last) Write(_last = scene.Name);
    }

    public void Write(string name)
    {
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {_longest:0}"));
        _longest = 0;
    }
}
