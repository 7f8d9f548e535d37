using Drellix.Desktop.Drawing;
using Drellix.Desktop.Painting;
using Drellix.Desktop.Text;
using Drellix.Desktop.Windowing;
using Drellix.Engine.Content;
using Drellix.Engine.Injection;
using Drellix.Game.App.Composition;
using Drellix.Game.App.Scenes;
using Drellix.Game.App.Screens;
using Drellix.Game.App.Screens.Windows;
using Drellix.Game.PlayerData.Managers;
using Raylib_cs;

namespace Drellix.Benchmarks;

/// <summary>Home in a window, with nothing over its tabs.</summary>
sealed class HomeWindow : IDisposable
{
    const int Openings = 4;

    /// <summary>Frames after a tap in which what it opened may still be busy.</summary>
    const int Busy = 15;

    readonly Window _window = SharedWindow.Open();
    readonly SceneView _scene;
    readonly TextMeasure _measure = new();
    readonly Painter _painter;

    /// <param name="prepare">Changes the player's record before home opens.</param>
    public HomeWindow(Action<Engine.Scenes.World> prepare)
    {
        World.UseContent(ContentIndex.Read(ContentFolder.Find()), new ClassRegistry(typeof(Engine.Scenes.World).Assembly, typeof(ScreenManager).Assembly));
        _scene = new SceneView(World);
        _scene.Reserve(_window.Viewport);
        _painter = new Painter(World, _scene, _measure);
        World.UI.Measure = _measure;
        ScreenWarmUp.Start(World);
        Open("PlayerPanel");
        prepare(World);
        // Nothing waits for the player at home.
        var player = World.Project.Resolve<UserRecordManager>();
        player.SetLastRewardTimestamp(Game.App.Time.TimeUtils.GetCurrentTimestampInSeconds());
        player.CheckMonthlyLogin();
        Open(SceneNames.Home);
        _window.Update();
        if (Screens.GetNumberOfScreenCurrentlyActive > 1) throw new InvalidOperationException("A popup covers the tabs.");
        // The first popup of a run is never one of those that are measured: the calendar greets the player.
        Screens.OpenScreen<UIPopupExitPresenter>();
        Close(null);
    }

    public Engine.Scenes.World World { get; } = new() { ProjectInstaller = new ProjectInstaller() };

    public IScreenManager Screens => World.Project.Resolve<IScreenManager>();

    public SignalBus Signals => World.Scenes.Active.Container.Signals;

    /// <summary>Plays and draws some frames.</summary>
    public void Advance(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            World.Loop.Frames(1);
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.Black);
            _scene.Draw(_window.Viewport);
            Paint();
            Raylib.EndDrawing();
        }
    }

    /// <summary>Draws what is in front of the scene.</summary>
    public void Paint()
    {
        _painter.Begin(_window.Viewport);
        World.UI.Draw(_painter);
        _painter.End();
    }

    /// <summary>Prints what it costs to open each screen, the first time and later.</summary>
    /// <param name="ways">To open a screen; the second action closes it, where that takes more than to close the newest screen.</param>
    public void MeasureOpenings(params (string Name, Action Open, Action? Close)[] ways)
    {
        Console.WriteLine("  opening                the first time   its picture    later    its picture   (reach: below 8 ms of the main thread)");
        foreach (var (name, open, close) in ways)
        {
            var (first, firstPicture) = MeasureOpening(open);
            double later = double.MaxValue, laterPicture = double.MaxValue;
            for (int i = 0; i < Openings; i++)
            {
                Close(close);
                var (time, picture) = MeasureOpening(open);
                (later, laterPicture) = (Math.Min(later, time), Math.Min(laterPicture, picture));
            }
            Close(close);
            Console.WriteLine($"  {name,-20}  {first,10:0.0} ms  {firstPicture,9:0.0} ms {later,6:0.0} ms  {laterPicture,8:0.0} ms");
        }
    }

    public void Dispose()
    {
        _painter.Dispose();
        _measure.Dispose();
        _scene.Dispose();
        World.Dispose();
    }

    /// <summary>Milliseconds of the longest frame after a tap, and of its picture without the scene behind.</summary>
    (double Frame, double Picture) MeasureOpening(Action open)
    {
        double frame = Stopwatches.OnThread(() =>
        {
            open();
            World.Loop.Frames(1);
        });
        double picture = Stopwatches.OnThread(Paint);
        for (int i = 0; i < Busy; i++)
        {
            frame = Math.Max(frame, Stopwatches.OnThread(() => World.Loop.Frames(1)));
            picture = Math.Max(picture, Stopwatches.OnThread(Paint));
        }
        return (frame, picture);
    }

    void Close(Action? close)
    {
        Advance(3);
        if (close is null) Screens.CloseCurrentScreen();
        else close();
        Advance(Busy);
    }

    void Open(string scene)
    {
        var load = World.Scenes.Load(scene);
        while (!load.IsDone) World.Loop.Frames(1);
        for (int i = 0; i < 100; i++)
        {
            Thread.Sleep(10);
            World.Loop.Frames(1);
        }
    }
}
