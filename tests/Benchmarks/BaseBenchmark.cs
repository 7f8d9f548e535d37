/*
 * Measures the processor time of a picture on the home tab and on the base tab, then the opening
 * of seven screens of the base. Fill prepares the player's records for the window, Measure
 * switches to a tab and times it, and Facility wraps each screen for MeasureOpenings. Without a
 * display Run only prints a message.
 */
using Drellix.Game.App.Signals;
using Drellix.Game.PlayerData;
using Drellix.Game.PlayerData.Managers;
using Drellix.Game.UI.Base;

namespace Drellix.Benchmarks;

/// <summary>What the valley of the base costs beside the home tab, and how long a building takes to open.</summary>
static class BaseBenchmark
{
    const int Rounds = 6, Pictures = 8, People = 30;

    public static void Run()
    {
        if (!SharedWindow.IsPossible)
        {
            Console.WriteLine("Base: needs a display; xvfb-run gives one.");
            return;
        }
        using var home = new HomeWindow(Fill);
        // In turn, so that both meet the same machine; the best of each is what it costs by itself.
        NavigateBtnEnum[] tabs = [NavigateBtnEnum.Home, NavigateBtnEnum.Base];
        // Indexed like tabs, 0 for home and 1 for the base. The largest double lets the first
        // round replace it.
        double[] costs = [double.MaxValue, double.MaxValue];
        for (int round = 0; round < Rounds; round++)
            for (int tab = 0; tab < tabs.Length; tab++) costs[tab] = Math.Min(costs[tab], Measure(tabs[tab]));
        Console.WriteLine("The base, 720 x 1280: processor time of all threads for a picture (reach: no more than home)");
        Console.WriteLine($"  home tab    {costs[0],6:0.0} ms");
        Console.WriteLine($"  valley      {costs[1],6:0.0} ms");

        // The player looks around first.
        home.Advance(200);
        var screens = home.Screens;
        home.MeasureOpenings(
            Facility("house", () => screens.OpenScreen<OverviewBarrackPresenter>()),
            Facility("next house", () => screens.OpenScreen<OverviewFactoryInfoPresenter>()),
            Facility("deployments", () => screens.OpenScreen<BarrackPresenter>()),
            Facility("tech lab", () => screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment })),
            Facility("supplements", () => screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(new FactoryOpenModel())),
            Facility("a supplement", () => screens.OpenScreen<SupplementInfoPresenter, SupplementDataModel>(new() { Type = FacilityType.Factory })),
            Facility("staff", () => screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel())));

        (string, Action, Action?) Facility(string name, Action open) => (name, () =>
        {
            open();
            home.Signals.Fire(new ChangeStateBasementArea { isHide = true });
        }, null);

        double Measure(NavigateBtnEnum tab)
        {
            home.Signals.Fire(new ChangeTabSignal { targetTab = tab });
            // Thirty pictures pass untimed, to keep the change of tab out of the figure.
            home.Advance(30);
            // User and kernel time of the whole process, so work on several threads adds up and
            // can exceed the time on the clock. 80 ms over the 8 pictures gives 10 ms each.
            var before = Environment.CpuUsage.TotalTime;
            home.Advance(Pictures);
            return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / Pictures;
        }
    }

    static void Fill(Engine.Scenes.World world)
    {
        var basement = world.Project.Resolve<BasementRecordManager>();
        // The first argument runs from 0 to 6 again and again: among 30 people 0 and 1 come up
        // five times, the others four.
        for (int i = 0; i < People; i++) basement.SaveNewStaff(basement.CreateNewStaffWithRank(i % 7, 0, -1));
        // With this many staff, the trigger of that lesson could otherwise begin it on the home
        // tab in the middle of a measurement.
        world.Project.Resolve<UserRecordManager>().SetCompleteStep((int)TutorialIndex.StaffManagement);
    }
}
