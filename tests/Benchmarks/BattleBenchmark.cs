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
        // In turn: effects return to their pools in frames, and steps alone would need new ones.
        var figures = Stopwatches.Compare(WarmUp, Runs, () => battle.World.Loop.Steps(1), () => battle.Frame());
        var (step, frame) = (figures[0], figures[1]);
        Console.WriteLine($"A battle: {LevelManager.Instance.TotalAliveEnemy} units, {VlyBulletManager.Instance.Count} shots");
        Console.WriteLine($"  whole step      {step.Milliseconds,7:0.000} ms  {step.Garbage}   (reach: below 2 ms and 0 bytes)");
        Console.WriteLine($"  whole frame     {frame.Milliseconds,7:0.000} ms  {frame.Garbage}   without drawing (reach: 0 bytes)");
    }
}
