// Prints the engine's figures, each beside a yardstick measured in the same run: dotnet run -c Release --project tests/Benchmarks
using Drellix.Benchmarks;

ScreenBenchmark.Run();
CollisionBenchmark.Run();
PathBenchmark.Run();
SpawnBenchmark.Run();
SaveBenchmark.Run();
