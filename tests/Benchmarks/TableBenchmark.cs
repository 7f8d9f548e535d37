/*
 * Times how the game loads its definition tables, against a plain CSV read of the same files, and
 * prints the figures. Run builds a world with the table services, loads once for the first figure,
 * then has the local functions Load, ReadOnOneCore and ReadCells compared; their figures come back
 * in that order. Load and the success signal meet in isLoaded, which the handler sets while Load
 * runs frames.
 */
using System.Diagnostics;
using Drellix.Engine.Content;
using Drellix.Game.Definitions.Loading;
using Drellix.Game.Definitions.Reading;
using Drellix.Game.PlayerData;
using Sylvan.Data.Csv;

namespace Drellix.Benchmarks;

/// <summary>
/// The whole table set, loaded as the game does it, beside the CSV library that reads every cell of the same files as a text.
/// Run alone, the first load is that of a fresh program.
/// </summary>
static class TableBenchmark
{
    public static void Run()
    {
        string folder = Path.Combine(ContentFolder.Find(), "tables");
        var texts = new SDataSet(folder);
        using var world = new World();
        world.Project.BindInstance(texts);
        world.Project.Bind<GameClientTracker>();
        bool isLoaded = false;

        // The clock starts before the services are installed, so the first figure holds their
        // setup and the opening of the scene as well as the load itself.
        long start = Stopwatch.GetTimestamp();
        world.Project.Install(new BlueprintServicesInstaller());
        world.Project.MakeAtStart();
        world.Project.Signals.Subscribe<LoadBlueprintDataSucceededSignal>(() => isLoaded = true);
        world.Project.Signals.Subscribe<BlueprintIsDamagedSignal>(() => throw new InvalidDataException("The tables cannot be read."));
        world.Scenes.Open("Tables");
        new SceneObject("Tables").Add<BlueprintReaderManager>();
        world.Loop.Frames(1);
        Load();
        double first = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        var tables = SDataSet.TableClasses.Select(type => (IGenericBlueprint)world.Project.Resolve(type)).ToArray();
        string[] files = [.. texts.Names.Select(texts.PathOf)];
        var figures = Stopwatches.Compare(30, 100, Load, ReadOnOneCore, ReadCells);
        Console.WriteLine($"{tables.Length} definition tables of {files.Sum(file => new FileInfo(file).Length) / 1024} kB");
        Console.WriteLine($"  first load      {first,7:0.0} ms      (reach: below 250 ms from a cold start)");
        // The share is a quotient of times: 3 ms against 2 ms of the library prints 1.50.
        Console.WriteLine($"  loaded again    {figures[0].Milliseconds,7:0.00} ms      "
            + $"{figures[0].Milliseconds / figures[2].Milliseconds:0.00} of the library (reach: below 2)");
        Console.WriteLine($"  on one core     {figures[1].Milliseconds,7:0.00} ms      {figures[1].Milliseconds / figures[2].Milliseconds:0.00}");
        Console.WriteLine($"  library, texts  {figures[2].Milliseconds,7:0.00} ms");

        void Load()
        {
            // Cleared before the signal is fired, or the loop below would end at once on the
            // success of the load before.
            isLoaded = false;
            world.Project.Signals.Fire(new LoadBlueprintDataSignal());
            while (!isLoaded)
            {
                world.Loop.Frames(1);
                Thread.Yield();
            }
        }

        void ReadOnOneCore()
        {
            texts.Refresh();
            foreach (var table in tables) table.DeserializeFromCsv(texts.GetDataText(table.GetType()));
        }

        void ReadCells()
        {
            foreach (string file in files)
            {
                // The file is read from disk in each run, so the library's figure includes that
                // too.
                using var rows = CsvDataReader.Create(new StringReader(File.ReadAllText(file)));
                while (rows.Read())
                    for (int i = 0; i < rows.FieldCount; i++) _ = rows.GetString(i);
            }
        }
    }
}
