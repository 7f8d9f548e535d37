using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Pools;
using Drellix.Game.Battle.Projectiles;
using Drellix.Game.Battle.Squad;
using Drellix.Game.Battle.Units;

namespace Drellix.Benchmarks;

/// <summary>One picture full of soldiers and posts that fight the squad, of shots and, if asked for, of effects. Nobody wins.</summary>
sealed class FullBattle : IDisposable
{
    const int Units = 150, Shots = 3000, LongestDropIn = 1200;

    static readonly string[] _kinds =
        ["Rifleman", "Gunner", "Grenadier", "Flamer", "Rocketeer", "GunNest", "Watchtower", "Raider", "LightTank", "ScoutCopter"];

    static readonly string[] _effects = ["Hit", "EnemyHit", "MuzzleFlash", "Explosion"];

    readonly SceneObject _bullet;
    readonly SceneObject[] _effectTemplates;
    readonly DrellixPlayer _squad;
    int _nextEffect;

    /// <summary>The squad has touched down on an empty field.</summary>
    public FullBattle()
    {
        World = ProvingGroundBenchmark.Open("BattleField");
        for (int i = 0; i < LongestDropIn && LevelManager.Instance.State != LevelState.Started; i++) World.Loop.Frames(1);
        _squad = World.Scenes.FindFirst<DrellixPlayer>()!;
        _bullet = World.Content.Template("RifleBullet")!;
        _effectTemplates = Array.ConvertAll(_effects, name => World.Content.Template(name)!);
        // Shots pass the squad, and it fires none.
        _squad.Get<PlayerShooter>()!.Enabled = false;
        foreach (var collider in _squad.Object.GetAllBelow<Collider>(withInactive: true)) collider.Enabled = false;
    }

    public World World { get; }

    public int Particles
    {
        get
        {
            int count = 0;
            foreach (var effect in World.Scenery.Particles.Items) count += effect?.Flying.Length ?? 0;
            return count;
        }
    }

    /// <summary>Up to their number; whoever has died is replaced.</summary>
    public void SendUnits()
    {
        for (int i = LevelManager.Instance.TotalAliveEnemy; i < Units; i++)
        {
            var unit = World.Content.Make(_kinds[i % _kinds.Length], LevelManager.Instance.Transform)!;
            unit.Transform.Position = _squad.Transform.Position + new Vector3(i % 15 - 7, 4 + i / 15 * 0.8f, 0);
            World.Scenes.Active.Container.Signals.Fire(new EnemySpawnSignal { enemy = unit.Get<BaseEnemy>()! });
        }
    }

    /// <summary>One of several things, spread over the picture row by row.</summary>
    public void Place(string template, int number, int count)
    {
        int columns = Math.Min(count, 4);
        var place = new Vector3((number % columns + 0.5f) * 16 / columns - 8, 4 + number / columns * 4, 0);
        var made = World.Content.Make(template, LevelManager.Instance.Transform)!;
        made.Transform.Position = _squad.Transform.Position + place;
        made.Get<BombDropPlane>()?.DropBomb();
    }

    /// <summary>A frame, before which shots and effects are made up to their number.</summary>
    public void Frame(int particles = 0)
    {
        while (VlyBulletManager.Instance.Count < Shots) Fire(VlyBulletManager.Instance.Count);
        for (int missing = particles - Particles; missing > 0; missing -= 10) Flash();
        World.Loop.Frames(1);
    }

    public void Dispose() => World.Dispose();

    void Fire(int number)
    {
        var place = _squad.Transform.Position + new Vector3(number % 60 * 0.3f - 9, number / 60 * 0.5f - 8, 0);
        VlyUtil.ShotBullet(PoolServices.SpawnBullet(_bullet, place)!, 1, number * 7);
    }

    void Flash()
    {
        var place = _squad.Transform.Position + new Vector3(_nextEffect * 7 % 19 - 9, _nextEffect * 11 % 23 - 8, -0.7f);
        PoolServices.SpawnEffect(_effectTemplates[_nextEffect++ % _effectTemplates.Length], place, Rotations.OnMapUp);
    }
}
