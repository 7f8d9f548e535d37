using System.Diagnostics;
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Driving;
using Drellix.Desktop.Sound;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop;

/// <summary>Opens the window, moves the world and draws it, frame by frame.</summary>
public sealed class Host : IDisposable
{
    /// <summary>Under a script every frame counts the same, so that a run repeats.</summary>
    const float ScriptedFrame = 1 / 60f;

    static readonly Color Ground = new(12, 34, 43, 255);

    readonly Options _options;
    readonly Window _window;
    readonly World _world;
    readonly Script? _script;
    readonly SceneView _sceneView;
    readonly SoundOutput? _sound;
    readonly Stopwatch _clock = new();

    public Host(Options options)
    {
        _options = options;
        _window = new Window("Drellix Blitz", options.Size);
        _world = new World();
        _sceneView = new SceneView(_world);
        _world.Log.Written += line => { if (line.Level != LogLevel.Info) Console.Error.WriteLine(line.Text); };
        if (options.Seed is { } seed) _world.Random = new RandomSource(seed);
        if (FindContent() is { } folder)
            _world.UseContent(ContentIndex.Read(folder), new ClassRegistry(typeof(World).Assembly, System.Reflection.Assembly.Load("Drellix.Game")));
        if (options.Scene is { } scene) _world.Scenes.Load(scene);
        if (options.Script is { } script) _script = Script.Read(_world, script);
        else
        {
            // A script keeps its own time, so it has nothing to hear.
            _sound = new SoundOutput(_world.Audio.Mixer);
            if (_sound.IsOpen) _world.Audio.PrepareAll();
        }
    }

    /// <summary>Until the window is closed or the script ends; gives the exit code.</summary>
    public int Run()
    {
        _clock.Start();
        while (!_window.IsClosing && !_world.IsQuitting && _script is not { IsOver: true })
        {
            _window.Update();
            Advance();
            Raylib.SetTargetFPS(_world.Loop.FrameRate);
            Draw();
        }
        _world.Quit();
        return 0;
    }

    public void Dispose()
    {
        _sound?.Dispose();
        _sceneView.Dispose();
        _world.Dispose();
        _window.Dispose();
    }

    void Advance()
    {
        float seconds = _script is null ? (float)_clock.Elapsed.TotalSeconds : ScriptedFrame;
        _clock.Restart();
        int frames = Math.Max(1, (int)MathF.Ceiling(_options.Speed));
        seconds *= _options.Speed / frames;
        for (int i = 0; i < frames; i++)
        {
            _script?.Advance();
            _world.Loop.Advance(seconds);
        }
    }

    void Draw()
    {
        var viewport = _window.Viewport;
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Ground);
        _sceneView.Draw(viewport);
        _script?.Drawn(viewport);
        Raylib.EndDrawing();
    }

    /// <summary>The folder named on the command line, else the first one upwards from the program.</summary>
    string? FindContent()
    {
        if (_options.Content is { } named)
            return Directory.Exists(named) ? named : throw new OptionException($"There is no folder \"{named}\".");
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content"))) return Path.Combine(folder.FullName, "content");
        return null;
    }
}
