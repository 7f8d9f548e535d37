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
using Drellix.Game.UI.Base.StaffManagement;
using Drellix.Game.UI.Base.Supplements;
using Raylib_cs;

namespace Drellix.Benchmarks;

/// <summary>What the valley of the base costs beside the home tab, and how long a building takes to open.</summary>
static class BaseBenchmark
{
    const int Rounds = 6, Pictures = 8, Openings = 4, People = 30;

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
        scene.Reserve(window.Viewport);
        using var measure = new TextMeasure();
        using var painter = new Painter(world, scene, measure);
        world.UI.Measure = measure;
        ScreenWarmUp.Start(world);
        Open(world, "PlayerPanel");
        Fill(world);
        Open(world, SceneNames.Home);
        window.Update();

        var screens = world.Project.Resolve<IScreenManager>();
        if (screens.GetNumberOfScreenCurrentlyActive > 1) throw new InvalidOperationException("A popup covers the tabs.");
        // In turn, so that both meet the same machine; the best of each is what it costs by itself.
        NavigateBtnEnum[] tabs = [NavigateBtnEnum.Home, NavigateBtnEnum.Base];
        double[] costs = [double.MaxValue, double.MaxValue];
        for (int round = 0; round < Rounds; round++)
            for (int tab = 0; tab < tabs.Length; tab++) costs[tab] = Math.Min(costs[tab], Measure(tabs[tab]));
        Console.WriteLine("The base, 720 x 1280: processor time of all threads for a picture (reach: no more than home)");
        Console.WriteLine($"  home tab    {costs[0],6:0.0} ms");
        Console.WriteLine($"  valley      {costs[1],6:0.0} ms");

        // The player looks around first.
        Advance(200);
        (string Name, Action Open)[] ways =
        [
            ("house", () => screens.OpenScreen<OverviewBarrackPresenter>()),
            ("next house", () => screens.OpenScreen<OverviewFactoryInfoPresenter>()),
            ("deployments", () => screens.OpenScreen<BarrackPresenter>()),
            ("tech lab", () => screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment })),
            ("supplements", () => screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(new FactoryOpenModel())),
            ("a supplement", () => screens.OpenScreen<SupplementInfoPresenter, SupplementDataModel>(new SupplementDataModel { Type = FacilityType.Factory })),
            ("staff", () => screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel())),
        ];
        Console.WriteLine("  opening                the first time   its picture    later    its picture   (reach: below 8 ms of the main thread)");
        foreach (var (name, open) in ways)
        {
            double first = Stopwatches.OnThread(() => OpenFacility(open)), firstPicture = Stopwatches.OnThread(Paint);
            double later = double.MaxValue, laterPicture = double.MaxValue;
            for (int i = 0; i < Openings; i++)
            {
                Advance(3);
                screens.CloseCurrentScreen();
                Advance(3);
                later = Math.Min(later, Stopwatches.OnThread(() => OpenFacility(open)));
                laterPicture = Math.Min(laterPicture, Stopwatches.OnThread(Paint));
            }
            screens.CloseCurrentScreen();
            Advance(3);
            Console.WriteLine($"  {name,-20}  {first,10:0.0} ms  {firstPicture,9:0.0} ms {later,6:0.0} ms  {laterPicture,8:0.0} ms");
        }

        Engine.Injection.SignalBus Signals() => world.Scenes.Active.Container.Signals;

        double Measure(NavigateBtnEnum tab)
        {
            Signals().Fire(new ChangeTabSignal { targetTab = tab });
            Advance(30);
            var before = Environment.CpuUsage.TotalTime;
            Advance(Pictures);
            return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / Pictures;
        }

        void OpenFacility(Action open)
        {
            open();
            Signals().Fire(new ChangeStateBasementArea { isHide = true });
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

        void Draw()
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.Black);
            scene.Draw(window.Viewport);
            Paint();
            Raylib.EndDrawing();
        }

        void Paint()
        {
            painter.Begin(window.Viewport);
            world.UI.Draw(painter);
            painter.End();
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
        // Nothing waits for the player at home.
        player.SetLastRewardTimestamp(Game.App.Time.TimeUtils.GetCurrentTimestampInSeconds());
        player.CheckMonthlyLogin();
    }
}
