using Drellix.Desktop.Drawing;
using Drellix.Desktop.Painting;
using Drellix.Desktop.Text;
using Drellix.Desktop.Windowing;
using Drellix.Engine.Content;
using Drellix.Game.App.Composition;
using Drellix.Game.App.Scenes;
using Drellix.Game.App.Screens;
using Drellix.Game.App.Signals;
using Drellix.Game.PlayerData;
using Drellix.Game.PlayerData.Managers;
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Base.Crafting;
using Drellix.Game.UI.Base.Deployments;
using Drellix.Game.UI.Base.Overviews;
using Drellix.Game.UI.Base.Supplements;
using Raylib_cs;

namespace Drellix.Benchmarks;

/// <summary>What the valley of the base costs beside the home tab, and how long a building takes to open.</summary>
static class BaseBenchmark
{
    const int Runs = 120, Openings = 20, People = 30;

    public static void Run()
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
        {
            Console.WriteLine("Base: needs a display; xvfb-run gives one.");
            return;
        }
        using var window = new Window("Benchmark", (720, 1280));
        using var world = new Engine.Scenes.World { ProjectInstaller = new ProjectInstaller() };
        world.UseContent(ContentIndex.Read(ContentFolder.Find()), new ClassRegistry(typeof(Engine.Scenes.World).Assembly, typeof(ScreenManager).Assembly));
        using var scene = new SceneView(world);
        using var measure = new TextMeasure();
        using var painter = new Painter(world, scene, measure);
        world.UI.Measure = measure;
        ScreenWarmUp.Start(world);
        Open(world, "PlayerPanel");
        Fill(world);
        Open(world, SceneNames.Home);
        window.Update();

        var home = Measure(NavigateBtnEnum.Home);
        var valley = Measure(NavigateBtnEnum.Base);
        Console.WriteLine("The base, 720 x 1280");
        Console.WriteLine("                    a frame    the models   a picture   (reach: no more than home)");
        Console.WriteLine($"  home tab        {home.Step,8:0.00} ms {home.Scene,9:0.0} ms {home.Picture,8:0.0} ms");
        Console.WriteLine($"  valley          {valley.Step,8:0.00} ms {valley.Scene,9:0.0} ms {valley.Picture,8:0.0} ms");

        // The player looks around first.
        for (int i = 0; i < 300; i++)
        {
            Thread.Sleep(5);
            Advance(1);
        }
        var screens = world.Project.Resolve<IScreenManager>();
        (string Name, Action Open)[] ways =
        [
            ("barracks", () => screens.OpenScreen<OverviewBarrackPresenter>()),
            ("factory", () => screens.OpenScreen<OverviewFactoryInfoPresenter>()),
            ("deployments", () => screens.OpenScreen<BarrackPresenter>()),
            ("tech lab", () => screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment })),
            ("supplements", () => screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(new FactoryOpenModel())),
        ];
        Console.WriteLine("  opening           the first time, later   (reach: below 8 ms)");
        foreach (var (name, open) in ways)
        {
            double first = Stopwatches.Once(() => OpenFacility(open)), later = double.MaxValue;
            for (int i = 0; i < Openings; i++)
            {
                Advance(3);
                screens.CloseCurrentScreen();
                Advance(3);
                later = Math.Min(later, Stopwatches.Once(() => OpenFacility(open)));
            }
            screens.CloseCurrentScreen();
            Advance(3);
            Console.WriteLine($"  {name,-16}  {first,7:0.0} ms  {later,7:0.0} ms");
        }

        (double Step, double Scene, double Picture) Measure(NavigateBtnEnum tab)
        {
            world.Scenes.Active.Container.Signals.Fire(new ChangeTabSignal { targetTab = tab });
            Advance(60);
            var figures = Stopwatches.Compare(5, Runs, () => world.Loop.Frames(1), Draw, DrawScene);
            return (figures[0].Milliseconds, figures[2].Milliseconds, figures[1].Milliseconds);
        }

        void OpenFacility(Action open)
        {
            open();
            world.Scenes.Active.Container.Signals.Fire(new ChangeStateBasementArea { isHide = true });
            world.Loop.Frames(1);
        }

        void Advance(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                world.Loop.Frames(1);
                Draw();
            }
        }

        void DrawScene()
        {
            Raylib.BeginDrawing();
            scene.Draw(window.Viewport);
            Raylib.EndDrawing();
        }

        void Draw()
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.Black);
            scene.Draw(window.Viewport);
            painter.Begin(window.Viewport);
            world.UI.Draw(painter);
            painter.End();
            Raylib.EndDrawing();
        }
    }

    static void Open(Engine.Scenes.World world, string scene)
    {
        var load = world.Scenes.Load(scene);
        while (!load.IsDone) world.Loop.Frames(1);
        for (int i = 0; i < 100; i++)
        {
            Thread.Sleep(10);
            world.Loop.Frames(1);
        }
    }

    static void Fill(Engine.Scenes.World world)
    {
        var basement = world.Project.Resolve<BasementRecordManager>();
        var player = world.Project.Resolve<UserRecordManager>();
        for (int i = 0; i < People; i++) basement.SaveNewStaff(basement.CreateNewStaffWithRank(i % 7, 0, -1));
        player.SetCompleteStep((int)TutorialIndex.StaffManagement);
        player.CheckMonthlyLogin();
    }
}
