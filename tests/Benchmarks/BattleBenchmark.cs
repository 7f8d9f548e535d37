using System.Numerics;
using Drellix.Engine.Content;
using Drellix.Engine.Physics;
using Drellix.Engine.Scenes;
using Drellix.Game.App.Composition;
using Drellix.Game.App.Pools;
using Drellix.Game.Battle.Actions;
using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Projectiles;
using Drellix.Game.Battle.Squad;

namespace Drellix.Benchmarks;

/// <summary>A real battle: soldiers and posts that fight the squad, and so many shots in the air.</summary>
static class BattleBenchmark
{
    const int Units = 150, Shots = 3000, WarmUp = 1200, Runs = 600;

    static readonly string[] _kinds =
        ["Rifleman", "Gunner", "Grenadier", "Flamer", "Rocketeer", "GunNest", "Watchtower", "Raider", "LightTank", "ScoutCopter"];

    public static void Run()
    {
        using var world = ProvingGroundBenchmark.Open("BattleField");
        for (int i = 0; i < WarmUp && LevelManager.Instance.State != LevelState.Started; i++) world.Loop.Frames(1);
        var squad = world.Scenes.FindFirst<DrellixPlayer>()!;
        // Nobody wins: shots pass the squad, and it fires none.
        squad.Get<PlayerShooter>()!.Enabled = false;
        foreach (var collider in squad.Object.GetAllBelow<Collider>(withInactive: true)) collider.Enabled = false;
        for (int i = 0; i < Units; i++) Put(world, _kinds[i % _kinds.Length], squad.Transform.Position + new Vector3(i % 15 - 7, 4 + i / 15 * 0.8f, 0));
        var bullet = world.Content.Template("RifleBullet")!;
        for (int i = 0; i < WarmUp; i++) Frame();
        var step = Stopwatches.Compare(0, Runs, () => world.Loop.Steps(1))[0];
        var frame = Stopwatches.Compare(0, Runs, Frame)[0];
        Console.WriteLine($"A battle: {LevelManager.Instance.TotalAliveEnemy} units, {VlyBulletManager.Instance.Count} shots");
        Console.WriteLine($"  whole step      {step.Milliseconds,7:0.000} ms  {step.Bytes,9:0} bytes   (reach: below 2 ms and 0 bytes)");
        Console.WriteLine($"  whole frame     {frame.Milliseconds,7:0.000} ms  {frame.Bytes,9:0} bytes   without drawing (reach: 0 bytes)");

        void Frame()
        {
            while (VlyBulletManager.Instance.Count < Shots) Fire(bullet, squad.Transform.Position, VlyBulletManager.Instance.Count);
            world.Loop.Frames(1);
        }
    }

    static void Put(World world, string kind, Vector3 place)
    {
        var unit = world.Content.Make(kind, LevelManager.Instance.Transform)!;
        unit.Transform.Position = place;
        world.Scenes.Active.Container.Signals.Fire(new EnemySpawnSignal { enemy = unit.Get<BaseEnemy>()! });
    }

    static void Fire(SceneObject template, Vector3 middle, int number)
    {
        var place = middle + new Vector3(number % 60 * 0.3f - 9, number / 60 * 0.5f - 8, 0);
        VlyUtil.ShotBullet(PoolServices.SpawnBullet(template, place)!, 1, number * 7);
    }
}
