using System.Diagnostics;
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Painting;
using Drellix.Desktop.Text;
using Drellix.Desktop.Windowing;
using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Projectiles;

namespace Drellix.Benchmarks;

/// <summary>
/// What a frame with its picture costs on an empty field and in the thick of a battle. It counts the time of all cores, which a busy
/// machine hardly changes; without a graphics card that includes every pixel.
/// </summary>
static class PictureBenchmark
{
    const int WarmUp = 600, Runs = 120, Rounds = 3, Particles = 2000;

    public static void Run()
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
        {
            Console.WriteLine("Picture of a battle: needs a display; xvfb-run gives one.");
            return;
        }
        using var window = new Window("Benchmark", (720, 1280));
        using var battle = new FullBattle();
        var world = battle.World;
        using var scene = new SceneView(world);
        using var measure = new TextMeasure();
        using var painter = new Painter(world, scene, measure);
        world.UI.Measure = measure;
        window.Update();

        double empty = Measure(() => world.Loop.Frames(1));
        battle.SendUnits();
        for (int i = 0; i < WarmUp; i++) battle.Frame(Particles);
        double full = Measure(() => battle.Frame(Particles));
        Console.WriteLine($"A frame with its picture, 720 x 1280: {LevelManager.Instance.TotalAliveEnemy} units, {VlyBulletManager.Instance.Count} shots, "
            + $"{battle.Particles} particles");
        Console.WriteLine($"  empty field     {empty,7:0.00} ms of all cores");
        Console.WriteLine($"  full battle     {full,7:0.00} ms");
        Console.WriteLine($"  times as much   {full / empty,7:0.00}     (reach: below 3)");

        double Measure(Action frame)
        {
            double best = double.MaxValue;
            for (int round = 0; round < Rounds; round++)
            {
                var start = Process.GetCurrentProcess().TotalProcessorTime;
                for (int i = 0; i < Runs; i++)
                {
                    frame();
                    Draw();
                }
                best = Math.Min(best, (Process.GetCurrentProcess().TotalProcessorTime - start).TotalMilliseconds / Runs);
            }
            return best;
        }

        void Draw()
        {
            Raylib_cs.Raylib.BeginDrawing();
            Raylib_cs.Raylib.ClearBackground(Raylib_cs.Color.Black);
            scene.Draw(window.Viewport);
            painter.Begin(window.Viewport);
            world.UI.Draw(painter);
            painter.End();
            Raylib_cs.Raylib.EndDrawing();
        }
    }
}
