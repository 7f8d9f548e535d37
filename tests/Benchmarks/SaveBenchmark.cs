/*
 * Measures what saving a large account costs the calling thread, then what it allocates on all
 * threads together. Run loads the records from a store in the world's folder, fills them, and
 * times one first save before Stopwatches.Compare repeats it. MeasureGarbage then changes the
 * account before each save and waits for the store, so that the writing is counted too.
 */
using System.Diagnostics;
using Drellix.Engine.Storage;
using Drellix.Game.PlayerData;
using Drellix.Game.PlayerData.Records;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Benchmarks;

/// <summary>What a save of a full account costs the main thread; a worker encrypts and writes it.</summary>
static class SaveBenchmark
{
    const int Levels = 150, ItemsOfAKind = 120, Vehicles = 20, Staff = 200;

    public static void Run()
    {
        using var world = new Engine.Scenes.World();
        using var store = new LocalDataServices(world.Folder);
        store.Init();
        var (user, basement) = (new UserRecord(), new BasementRecord());
        new LocalLoadData(user, new GameSettings(), basement, store).Load();
        Fill(user.Data);
        for (int i = 0; i < Staff; i++) basement.Staffs.Add(new StaffRecord(true, [], 3) { ID = i });

        // The loading screen is longer than this.
        Thread.Sleep(2000);
        // Timed before Compare, whose warm-up would hide what only the first save pays, such as
        // compiling.
        long start = Stopwatch.GetTimestamp();
        Save();
        double first = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // The account stays the same throughout these 50 warm-up and 200 measured saves.
        var figure = Stopwatches.Compare(50, 200, Save)[0];
        Console.WriteLine($"A save of {Levels} levels, {ItemsOfAKind * 4 + Vehicles} items and {Staff} staff "
            + $"({(Json.Write(user).Length + Json.Write(basement).Length) / 1024} kB)");
        // These bytes are of the calling thread alone, as Meter counts them.
        Console.WriteLine($"  on the main thread {figure.Milliseconds,7:0.00} ms  {figure.Bytes / 1024.0,7:0.0} kB      "
            + $"(reach: below 5 ms; the first of a run {first:0.0} ms)");
        Console.WriteLine($"  with the worker               {MeasureGarbage() / 1024.0,7:0.0} kB");

        // Of all threads, each save with something new to write.
        long MeasureGarbage()
        {
            const int saves = 100;
            long before = GC.GetTotalAllocatedBytes(precise: true);
            for (int i = 0; i < saves; i++)
            {
                // Makes the account differ from the one saved before.
                user.Data.Resource.Gold++;
                Save();
                // Without this wait, work still under way at the end would be missing from the
                // total, and saves could overlap.
                store.WhenWritten().Wait();
            }
            return (GC.GetTotalAllocatedBytes(precise: true) - before) / saves;
        }

        // Validation is part of the measured time.
        void Save()
        {
            user.Validate();
            store.Save(LocalLoadData.UserKey, user, force: true);
        }
    }

    static void Fill(UserData data)
    {
        for (int i = 0; i < Levels; i++) data.Level.Levels.Add(new LevelNode { Stars = [111, 111, 111], DestroyedPrisons = [] });
        for (int i = 1; i < Vehicles; i++) data.Inventory.AddVehicle(i, 80, false);
        foreach (var vehicle in data.Inventory.Vehicles)
        {
            // Passives 1 to 5, then nodes 0 to 29, for each vehicle.
            for (int passive = 1; passive < 6; passive++) vehicle.UnlockPassive(passive);
            for (int node = 0; node < 30; node++) vehicle.AddNode(node);
        }
        for (int i = 0; i < ItemsOfAKind; i++)
        {
            // IDs repeat on purpose of size: 120 mods over 20 IDs make six of each, and 120
            // weapons over 10 IDs make twelve.
            data.Inventory.AddMod(i % 20, 30, false);
            data.Inventory.AddAttachment(i % 30, 1, false);
            data.Inventory.AddDrone(i % 10, 20, [.. Enumerable.Range(0, 6).Select(stat => new RollStat { ID = stat, Value = 12, Available = true })], false);
            data.Inventory.AddWeapon(i % 10, 20, [.. Enumerable.Range(0, 6).Select(stat => new RollStat { ID = stat, Value = 12, Available = true })], false);
        }
    }
}
