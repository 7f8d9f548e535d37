/*
 * Times a popup at home, first and later openings, and the change of a tab. Run loads the home
 * scene, lets the warm-up finish, and takes the first opening before any other, since that one
 * still has compiling to do. Openings are taken by the clock with Stopwatches.Once, tab changes by
 * Stopwatches.OnThread, which on Linux leaves out time in which the thread does not run.
 */
using Drellix.Engine.Content;
using Drellix.Game.App.Composition;
using Drellix.Game.App.Scenes;
using Drellix.Game.App.Screens;
using Drellix.Game.App.Screens.Windows;
using Drellix.Game.App.Signals;

namespace Drellix.Benchmarks;

/// <summary>How long a player waits for a popup at home. It runs first, so the first opening is that of a fresh program.</summary>
static class ScreenBenchmark
{
    const int Rounds = 50;

    public static void Run()
    {
        using var world = new Engine.Scenes.World { ProjectInstaller = new ProjectInstaller() };
        world.UseContent(ContentIndex.Read(ContentFolder.Find()), new ClassRegistry(typeof(Engine.Scenes.World).Assembly, typeof(ScreenManager).Assembly));
        var load = world.Scenes.Load(SceneNames.Home);
        while (!load.IsDone) world.Loop.Frames(1);
        // As the loading scene does, which lasts longer than this.
        ScreenWarmUp.Start(world);
        // Gives the warm-up's work time to end before anything is timed.
        Thread.Sleep(2000);
        world.Loop.Frames(30);

        var screens = world.Project.Resolve<IScreenManager>();
        // Evaluated from left to right: the plain frame comes first, as a yardstick for the
        // opening that follows it.
        double frame = Stopwatches.Once(() => world.Loop.Frames(1)), first = Stopwatches.Once(() => Open(frames: 1)), best = double.MaxValue;
        for (int i = 0; i < Rounds; i++)
        {
            screens.CloseCurrentScreen();
            world.Loop.Frames(2);
            // With no frame run, the popup has to show within the call itself, or Open throws.
            best = Math.Min(best, Stopwatches.Once(() => Open(frames: 0)));
        }
        var signals = world.Scenes.Active.Container.Signals;
        double worst = 0;
        // Goes round the five tabs ten times; the first five rounds do not count, which leaves 45.
        for (int i = 0; i < Rounds; i++)
        {
            screens.CloseCurrentScreen();
            world.Loop.Frames(2);
            double change = Stopwatches.OnThread(() => signals.Fire(new ChangeTabSignal { targetTab = (NavigateBtnEnum)(i % 5) }));
            // Keeps the longest single piece, the signal itself or one of the 15 frames after it,
            // not their sum.
            for (int later = 0; later < 15; later++) change = Math.Max(change, Stopwatches.OnThread(() => world.Loop.Frames(1)));
            // The first round of the tabs compiles what they need, and prepares their screens.
            if (i >= 5) worst = Math.Max(worst, change);
            else LookAround();
        }
        Console.WriteLine("A popup at home");
        Console.WriteLine($"  first opening     {first,7:0.0} ms   in one frame, with compiling (reach: below 30 ms; a frame without it {frame:0.0} ms)");
        Console.WriteLine($"  later openings    {best * 1000,7:0} us   at once, in the frame of the tap");
        Console.WriteLine($"  change of a tab   {worst,7:0.0} ms   its longest frame without drawing (reach: below 4 ms)");

        void LookAround()
        {
            // At least 1.5 seconds in all; the sleeps leave other threads time to work between
            // frames.
            for (int frame = 0; frame < 300; frame++)
            {
                Thread.Sleep(5);
                world.Loop.Frames(1);
            }
        }

        void Open(int frames)
        {
            screens.OpenScreen<UIPopupExitPresenter>();
            world.Loop.Frames(frames);
            // Keeps a popup that failed to show from passing as a fast one.
            if (!screens.PresenterIsShowing<UIPopupExitPresenter>()) throw new InvalidOperationException("The popup did not open in time.");
        }
    }
}
