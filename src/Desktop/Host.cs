using System.Diagnostics;
using System.Runtime.InteropServices;
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Driving;
using Drellix.Desktop.Painting;
using Drellix.Desktop.Sound;
using Drellix.Desktop.Text;
using Drellix.Desktop.Tools;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop;

/// <summary>Opens the window, moves the world and draws it, frame by frame.</summary>
public sealed class Host : IDisposable
{
    /// <summary>Under a script every frame counts the same, so that a run repeats.</summary>
    const float ScriptedFrame = 1 / 60f;

    /// <summary>Milliseconds that the system gives a game which it ends; some less than Windows does.</summary>
    const int LongestFarewell = 4500;

    /// <summary>Milliseconds between two looks at a minimised window, and between two frames without one.</summary>
    const int Nap = 50, Blink = 2;

    /// <summary>Pictures a second while the player looks at another window.</summary>
    const int RateInTheBack = 30;

    /// <summary>Seconds without a touch after which the player only looks on.</summary>
    const double LongestIdle = 8;

    /// <summary>
    /// Milliseconds after which even a picture on which nothing moves is drawn again: another window may have lain over it.
    /// </summary>
    const int LongestStill = 400;

    static readonly Color _ground = new(5, 14, 18, 255);

    readonly Options _options;
    readonly TextMeasure _measure = new();
    readonly Window _window;
    readonly World _world;
    readonly InputFeed _input;
    readonly ISceneView _sceneView;
    readonly Painter _painter;
    readonly Showcase? _showcase;
    readonly Script? _script;
    readonly Milestones? _milestones;
    readonly Stopwatch _clock = new(), _sinceDrawn = Stopwatch.StartNew();
    SoundOutput? _sound;
    bool _hasFocus = true, _isClosed;
    readonly ManualResetEventSlim _hasEnded = new();
    volatile bool _isToldToEnd;

    public Host(Options options)
    {
        _options = options;
        _world = WorldSetup.Make(options);
        _world.UI.Measure = _measure;
        if (options.Times) _milestones = new Milestones(_world);
        // The first scene takes as long as the window, so both open at once.
        var opening = Task.Factory.StartNew(OpenWorld, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        _window = new Window("Drellix Blitz", options.Size, options.Smooth);
        ShowGround();
        _milestones?.Write(Milestones.FirstPicture);
        _sceneView = new SceneView(_world);
        _sceneView.Reserve(_window.Viewport);
        _painter = new Painter(_world, _sceneView, _measure) { DrawBelow = DrawScene };
        // The window answers meanwhile, and takes its final size before the first real picture.
        do ShowGround();
        while (!opening.IsCompleted && !IsEnding);
        opening.GetAwaiter().GetResult();
        _world.MoveHere();
        _world.CopyText = Raylib.SetClipboardText;
        _world.Loop.DisplayRate = _window.DisplayRate;
        _input = new InputFeed(_world.Input);
        if (options.Show is { } shown) _showcase = new Showcase(_world, shown);
        if (options.Script is { } script) _script = Script.Read(_world, script);
        if (_script is not null) BeginAtHome();
    }

    /// <summary>A new player's first battle is the matter of few scripts. Those say so in the environment.</summary>
    static void BeginAtHome()
    {
        const string setting = "DRELLIX_SKIP_TUTORIAL";
        if (Environment.GetEnvironmentVariable(setting) is null) Environment.SetEnvironmentVariable(setting, "1");
    }

    /// <summary>The library forgets with the next picture that the window was closed.</summary>
    bool IsEnding => _isToldToEnd || (_isClosed |= _window.IsClosing);

    /// <summary>Until the window is closed or the script ends; gives the exit code.</summary>
    public int Run()
    {
        // Ctrl+C, a closed terminal and a logout end the game as its window does, so that it saves.
        using var interrupt = EndAt(PosixSignal.SIGINT);
        using var hangUp = EndAt(PosixSignal.SIGHUP);
        using var terminate = EndAt(PosixSignal.SIGTERM);
        _clock.Start();
        while (!IsEnding && !_world.IsLeaving && _script is not { IsOver: true })
        {
            _window.Update();
            if (_window.IsMinimised) Sleep();
            if (_hasFocus != _window.HasFocus) _world.Focus(_hasFocus = _window.HasFocus);
            Advance();
            if (_world.IsLeaving) break;
            Draw();
            _milestones?.Drawn();
            // A script keeps its own time, so it has nothing to hear; else the first picture comes first.
            if (_script is null) _sound ??= OpenSound();
        }
        _window.Hide();
        _world.Quit();
        if (!_world.IsQuitting) FinishUnseen();
        _hasEnded.Set();
        return 0;
    }

    public void Dispose()
    {
        _input.Dispose();
        _showcase?.Dispose();
        _painter.Dispose();
        _measure.Dispose();
        _sound?.Dispose();
        _sceneView.Dispose();
        _world.Dispose();
        _window.Dispose();
    }

    /// <summary>The game still has something to finish, and nobody needs to look on.</summary>
    void FinishUnseen()
    {
        _world.Audio.PauseEverything(true);
        for (_clock.Restart(); !_world.IsQuitting;)
        {
            Thread.Sleep(Blink);
            float seconds = (float)_clock.Elapsed.TotalSeconds;
            _clock.Restart();
            _world.Loop.Advance(seconds);
        }
    }

    /// <summary>A game that hangs ends at once when it is told a second time.</summary>
    PosixSignalRegistration EndAt(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = !_isToldToEnd;
        _isToldToEnd = true;
        // Windows ends the program as soon as this returns.
        if (context.Cancel && OperatingSystem.IsWindows()) _hasEnded.Wait(LongestFarewell);
    });

    void Advance()
    {
        float seconds = _script is null ? (float)_clock.Elapsed.TotalSeconds : ScriptedFrame;
        _clock.Restart();
        int frames = Math.Max(1, (int)MathF.Ceiling(_options.Speed));
        seconds *= _options.Speed / frames;
        if (_script is null) _input.Read(_window);
        for (int i = 0; i < frames; i++)
        {
            _script?.Advance();
            // Countdowns and moves on the real clock would else run out while the picture stood still, such as for a window that is dragged.
            float seen = MathF.Min(seconds, Loop.LongestFrame);
            _world.Loop.Advance(seen, seconds - seen);
        }
    }

    void Draw()
    {
        int rate = FrameRate;
        var viewport = _window.Viewport;
        Raylib.SetTargetFPS(rate);
        Raylib.BeginDrawing();
        _painter.Begin(viewport);
        _world.UI.Draw(_painter);
        if (_painter.IsShown && _script is not { WantsPicture: true } && _sinceDrawn.ElapsedMilliseconds < LongestStill)
        {
            Rest(1.0 / rate);
            return;
        }
        _sinceDrawn.Restart();
        _painter.End();
        _script?.Drawn(viewport);
        Raylib.EndDrawing();
    }

    int FrameRate
    {
        get
        {
            int rate = _world.Loop.FrameRate;
            if (!_hasFocus) rate = Math.Min(rate, RateInTheBack);
            return _script is null && _input.Idle > LongestIdle ? Math.Min(rate, _world.Loop.RestRate) : rate;
        }
    }

    /// <summary>In place of a picture that would be the same again.</summary>
    /// <param name="seconds">Of a whole frame.</param>
    void Rest(double seconds)
    {
        double left = seconds - _clock.Elapsed.TotalSeconds;
        if (left > 0) Thread.Sleep(TimeSpan.FromSeconds(left));
        Raylib.PollInputEvents();
    }

    void DrawScene()
    {
        Raylib.ClearBackground(_ground);
        _sceneView.Draw(_window.Viewport);
    }

    void OpenWorld()
    {
        _world.MoveHere();
        WorldSetup.Open(_world, _options);
    }

    /// <summary>What the window shows until the first scene is there.</summary>
    static void ShowGround()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(_ground);
        Raylib.EndDrawing();
    }

    SoundOutput OpenSound()
    {
        var sound = new SoundOutput(_world.Audio.Mixer);
        if (sound.IsOpen) _world.Audio.PrepareAll();
        return sound;
    }

    /// <summary>A minimised game stands still and is silent, as on a phone.</summary>
    void Sleep()
    {
        _world.Pause(true);
        _world.Audio.PauseEverything(true);
        _world.Notices.Begin(DateTime.UtcNow);
        while (_window.IsMinimised && !IsEnding)
        {
            _world.Notices.ShowDue(DateTime.UtcNow);
            Thread.Sleep(Nap);
            Raylib.PollInputEvents();
        }
        _world.Audio.PauseEverything(false);
        _world.Pause(false);
        _clock.Restart();
    }
}
