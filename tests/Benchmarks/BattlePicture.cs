/*
 * Joins a FullBattle to a scene view and a painter, so that its frames can be timed together with
 * drawing them. Measure alternates the caller's frame action with Draw and averages the processor
 * time. The window belongs to the caller and is not disposed here.
 */
using System.Diagnostics;
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Painting;
using Drellix.Desktop.Text;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Benchmarks;

/// <summary>A battle in a window, next to others that take turns with it.</summary>
sealed class BattlePicture : IDisposable
{
    readonly Window _window;
    readonly SceneView _scene;
    readonly TextMeasure _measure = new();
    readonly Painter _painter;

    public BattlePicture(Window window)
    {
        _window = window;
        Battle = new FullBattle();
        _scene = new SceneView(Battle.World);
        _painter = new Painter(Battle.World, _scene, _measure);
        Battle.World.UI.Measure = _measure;
    }

    public FullBattle Battle { get; }

    /// <summary>Milliseconds of all cores for each frame with its picture.</summary>
    public double Measure(int frames, Action frame)
    {
        // Other battles take turns with this one, so its world is brought in before any frame
        // runs.
        Battle.World.MoveHere();
        var start = Process.GetCurrentProcess().TotalProcessorTime;
        for (int i = 0; i < frames; i++)
        {
            frame();
            Draw();
        }
        return (Process.GetCurrentProcess().TotalProcessorTime - start).TotalMilliseconds / frames;
    }

    public void Dispose()
    {
        Battle.World.MoveHere();
        // The painter was built on the scene and the measure, so it goes before them; the battle
        // beneath them all goes last.
        _painter.Dispose();
        _measure.Dispose();
        _scene.Dispose();
        Battle.Dispose();
    }

    void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        // The scene comes first, because the interface is painted over it.
        _scene.Draw(_window.Viewport);
        _painter.Begin(_window.Viewport);
        Battle.World.UI.Draw(_painter);
        _painter.End();
        Raylib.EndDrawing();
    }
}
