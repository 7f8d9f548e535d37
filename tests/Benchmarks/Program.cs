// Prints the engine's figures, each beside a yardstick measured in the same run: dotnet run -c Release --project tests/Benchmarks
// Names such as "Signal Path" run only those.
using Drellix.Benchmarks;

(string Name, Action Run)[] all =
[
    ("Collision", CollisionBenchmark.Run),
    ("Path", PathBenchmark.Run),
    ("ProvingGround", ProvingGroundBenchmark.Run),
    ("Signal", SignalBenchmark.Run),
    ("Spawn", SpawnBenchmark.Run),
    ("Save", SaveBenchmark.Run),
];
foreach (var (name, run) in all)
    if (args.Length == 0 || args.Contains(name, StringComparer.OrdinalIgnoreCase)) run();
