// Prints figures of speed, each beside a yardstick measured in the same run: dotnet run -c Release --project tests/Benchmarks [-- NAME ...]
using Drellix.Benchmarks;

// Matches only when the mode's name is the sole argument. It returns before the table, since
// StartBenchmark starts this program again just for the bare window and waits for its line.
if (args is [StartBenchmark.BareWindow])
{
    StartBenchmark.OpenBareWindow();
    return;
}

(string Name, Action Run)[] benchmarks =
[
    ("screen", ScreenBenchmark.Run),
    ("base", BaseBenchmark.Run),
    ("garage", GarageBenchmark.Run),
    ("table", TableBenchmark.Run),
    ("collision", CollisionBenchmark.Run),
    ("path", PathBenchmark.Run),
    ("ground", ProvingGroundBenchmark.Run),
    ("battle", BattleBenchmark.Run),
    ("hazards", HazardBenchmark.Run),
    ("fight", FightBenchmark.Run),
    ("level", () => LevelBenchmark.Run(args)),
    ("drawing", DrawingBenchmark.Run),
    ("picture", PictureBenchmark.Run),
    ("signal", SignalBenchmark.Run),
    ("spawn", SpawnBenchmark.Run),
    ("save", SaveBenchmark.Run),
    ("start", StartBenchmark.Run),
    ("hit", HitBenchmark.Run),
    ("message", MessageBenchmark.Run),
];
// The table sets the order, not the command line: "hit path" runs path first. A name that matches
// no entry exactly runs nothing.
foreach (var (name, run) in benchmarks)
    if (args.Length == 0 || args.Contains(name)) run();
SharedWindow.Close();
