using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Projectiles;

namespace Drellix.Benchmarks;

/// <summary>
/// What a frame with its picture costs on an empty field and in the thick of a battle. It counts the time of all cores; without a
/// graphics card that includes every pixel. Both are measured in turn, since a busy machine changes both.
/// </summary>
static class PictureBenchmark
{
    const int WarmUp = 600, Runs = 30, Rounds = 9, Particles = 2000;

    public static void Run()
    {
        if (!SharedWindow.IsPossible)
        {
            Console.WriteLine("Picture of a battle: needs a display; xvfb-run gives one.");
            return;
        }
        var window = SharedWindow.Open();
        using var empty = new BattlePicture(window);
        using var full = new BattlePicture(window);
        full.Battle.SendUnits();
        for (int i = 0; i < WarmUp; i++) full.Battle.Frame(Particles);
        MeasureEmpty();
        MeasureFull();

        var (emptyTimes, fullTimes) = (new double[Rounds], new double[Rounds]);
        for (int i = 0; i < Rounds; i++) (emptyTimes[i], fullTimes[i]) = (MeasureEmpty(), MeasureFull());
        Array.Sort(emptyTimes);
        Array.Sort(fullTimes);
        double emptyTime = emptyTimes[Rounds / 2], fullTime = fullTimes[Rounds / 2];
        Console.WriteLine($"A frame with its picture, 720 x 1280: {LevelManager.Instance.TotalAliveEnemy} units, {VlyBulletManager.Instance.Count} shots, "
            + $"{full.Battle.Particles} particles");
        Console.WriteLine($"  empty field     {emptyTime,7:0.00} ms of all cores");
        Console.WriteLine($"  full battle     {fullTime,7:0.00} ms");
        Console.WriteLine($"  times as much   {fullTime / emptyTime,7:0.00}     (reach: below 3)");

        double MeasureEmpty() => empty.Measure(Runs, () => empty.Battle.World.Loop.Frames(1));

        double MeasureFull() => full.Measure(Runs, () => full.Battle.Frame(Particles));
    }
}
