using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Projectiles;

namespace Drellix.Benchmarks;

/// <summary>A real battle: soldiers and posts that fight the squad, and so many shots in the air.</summary>
static class BattleBenchmark
{
    /// <summary>Frames. After some minutes the pools have all that such a fight ever needs at a time.</summary>
    const int WarmUp = 9000;

    const int Runs = 600;

    public static void Run()
    {
        using var battle = new FullBattle();
        battle.SendUnits();
        for (int i = 0; i < WarmUp; i++) battle.Frame();
        // The steps of frames: single ones would leave the clock of the frames behind, and with it all that waits.
        var steps = new Meter(Runs);
        battle.World.Loop.During(StepPhase.Begin, steps.Begin);
        battle.World.Loop.During(StepPhase.End, steps.End);
        var (frame, step) = (Stopwatches.Compare(0, Runs, () => battle.Frame())[0], steps.Figure);
        Console.WriteLine($"A battle: {LevelManager.Instance.TotalAliveEnemy} units, {VlyBulletManager.Instance.Count} shots");
        Console.WriteLine($"  whole step      {step.Milliseconds,7:0.000} ms  {step.Garbage}   (reach: below 2 ms and 0 bytes)");
        Console.WriteLine($"  whole frame     {frame.Milliseconds,7:0.000} ms  {frame.Garbage}   without drawing (reach: 0 bytes)");
    }
}
