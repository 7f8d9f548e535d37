/*
 * Measures the garage in a real home window whose player owns a large inventory. Fill stocks the
 * record before home opens; Run then visits the garage for the first time, has HomeWindow time the
 * opening of each screen, and last compares the drone list at rest with the same list in motion.
 * The order matters: the first visit has to come before the repeated openings, and the list is
 * opened again because MeasureOpenings closes what it opens.
 */
using Drellix.Game.App.Signals;
using Drellix.Game.PlayerData;
using Drellix.Game.PlayerData.Managers;
using Drellix.Game.UI.Garage;

namespace Drellix.Benchmarks;

/// <summary>How long the garage takes to open, and what its longest list costs while it scrolls.</summary>
static class GarageBenchmark
{
    const int Drones = 500, Vehicles = 12, Scrolls = 30, Frames = 20, LookAround = 200;

    /// <summary>Canvas units that a fast swipe scrolls in a frame.</summary>
    const float Swipe = 90, End = 30_000;

    public static void Run()
    {
        if (!SharedWindow.IsPossible)
        {
            Console.WriteLine("Garage: needs a display; xvfb-run gives one.");
            return;
        }
        using var home = new HomeWindow(Fill);
        // Home settles first, so that its own start does not count as part of the first visit.
        home.Advance(200);
        var screens = home.Screens;
        int vehicle = home.World.Project.Resolve<UserRecordManager>().GetVehicleMapIDAtSlot(0);
        Console.WriteLine($"The garage, with {Drones} drones, mods and attachments");
        GoTo(NavigateBtnEnum.Garage);
        double longest = 0;
        // Each round plays two frames: one timed without drawing, then one that Advance plays and
        // draws outside the time.
        for (int i = 0; i < LookAround; i++)
        {
            longest = Math.Max(longest, Stopwatches.OnThread(() => home.World.Loop.Frames(1)));
            home.Advance(1);
        }
        Console.WriteLine($"  first visit   {longest,6:0.0} ms, its longest frame, with the screens that it prepares");
        // Where the closing action is null, HomeWindow closes the current screen; a tab is no such
        // screen, so it is left by going to Home. Models are made inside the actions, so each
        // opening gets a new one.
        home.MeasureOpenings(
            ("garage tab", () => GoTo(NavigateBtnEnum.Garage), () => GoTo(NavigateBtnEnum.Home)),
            ("weapon mods", () => screens.OpenScreen<WeaponModPresenter, SlotModel>(new SlotModel()), null),
            ("drones", () => screens.OpenScreen<DronePanelPresenter, SlotModel>(new SlotModel()), null),
            ("attachments", () => screens.OpenScreen<AttachmentPanelPresenter, SlotModel>(new SlotModel()), null),
            ("tuning map", () => screens.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(Model(vehicle, ItemType.Car)), null),
            ("options of a drone", () => screens.OpenScreen<EnhanceEquipmentPanelPresenter, EnhanceModel>(Model(0, ItemType.Drone)), null),
            ("skills", () => screens.OpenScreen<SkillInfoPresenter, SkillInfoModel>(new SkillInfoModel { id = vehicle }), null),
            ("vehicle details", () => screens.OpenScreen<InfoCarPresenter, InfoCarModel>(new InfoCarModel { vehicleID = vehicle }), null));

        screens.OpenScreen<DronePanelPresenter, SlotModel>(new SlotModel());
        home.Advance(30);
        // Several lists may exist in the scene. If none holds all the drones, First throws, rather
        // than a short list being measured.
        var list = home.World.Scenes.FindAll<EquipmentScrollView>().First(found => found.Data.Count >= Drones);
        var scroll = list.Object.GetBelow<Engine.UI.Lists.RecyclingList>()!;
        float place = 0;
        // Both actions set the offset, play and paint, so the difference is the cost of moving.
        // They share the place: the list at rest stands where the last swipe left it. One run of
        // the second moves 20 x 90 = 1800 units.
        var figures = Stopwatches.Compare(Scrolls, Scrolls, () => Scroll(0), () => Scroll(Swipe));
        Console.WriteLine($"  {Frames} frames of the list of {list.Data.Count} drones, drawn; it came to row {scroll.StartIndex} (reach: 0 bytes)");
        Console.WriteLine($"  at rest       {figures[0].Milliseconds,6:0.00} ms  {figures[0].Bytes,6:0} bytes");
        Console.WriteLine($"  scrolling     {figures[1].Milliseconds,6:0.00} ms  {figures[1].Bytes,6:0} bytes");

        void Scroll(float step)
        {
            for (int i = 0; i < Frames; i++)
            {
                // At the end it begins anew.
                place = place + step < End ? place + step : 0;
                scroll.Offset = new(0, place);
                home.World.Loop.Frames(1);
                home.Paint();
            }
        }

        void GoTo(NavigateBtnEnum tab) => home.Signals.Fire(new ChangeTabSignal { targetTab = tab });
    }

    static EnhanceModel Model(int mapID, ItemType type) => new() { mapId = mapID, itemType = type, resetTab = true };

    /// <summary>
    /// Runs before home opens, so the screens find the full inventory from the start. Vehicles are
    /// added only where the player lacks them; drones, mods and attachments are added without a
    /// check, and Run counts on a row for each drone.
    /// </summary>
    static void Fill(Engine.Scenes.World world)
    {
        const string Where = "benchmark";
        var player = world.Project.Resolve<UserRecordManager>();
        for (int i = 0; i < Vehicles; i++)
            if (!player.IsVehicleInInventory(i)) player.AddVehicleToInventory(i, 0, Where);
        for (int i = 0; i < Drones; i++)
        {
            // The remainders vary the items: number 9 gives 1 and 9, and a pair comes again only
            // after 120 drones.
            player.AddDroneToInventory(i % 8, i % 30, Where);
            player.AddModToInventory(i % 8, i % 5, Where);
            player.AddAttachmentToInventory(i % 8, i % 5, Where);
        }
    }
}
