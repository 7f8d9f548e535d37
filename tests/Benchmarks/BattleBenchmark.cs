using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Projectiles;

namespace Drellix.Benchmarks;

/// <summary>A real battle: soldiers and posts that fight the squad, and so many shots in the air.</summary>
static class BattleBenchmark
{
    const int WarmUp = 1200, Runs = 600;

    public static void Run()
    {
        using var battle = new FullBattle();
        battle.SendUnits();
        for (int i = 0; i < WarmUp; i++) battle.Frame();
        var step = Stopwatches.Compare(0, Runs, () => battle.World.Loop.Steps(1))[0];
        var frame = Stopwatches.Compare(0, Runs, () => battle.Frame())[0];
        Console.WriteLine($"A battle: {LevelManager.Instance.TotalAliveEnemy} units, {VlyBulletManager.Instance.Count} shots");
        Console.WriteLine($"  whole step      {step.Milliseconds,7:0.000} ms  {step.Garbage}   (reach: below 2 ms and 0 bytes)");
        Console.WriteLine($"  whole frame     {frame.Milliseconds,7:0.000} ms  {frame.Garbage}   without drawing (reach: 0 bytes)");
    }
}
