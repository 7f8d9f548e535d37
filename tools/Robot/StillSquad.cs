using Drellix.Game.Battle.Bosses;
using Drellix.Game.Battle.Combat.Hits;

namespace Drellix.Robot;

/// <summary>A squad that neither fires nor dies, before a boss.</summary>
sealed class StillSquad : IDisposable
{
    const float Seconds = 30;

    /// <summary>Part of its health at which a boss is in its first, a middle and its last phase.</summary>
    static readonly float[] _phases = [1, 0.45f, 0.2f];

    readonly World _world;
    readonly DrellixPlayer _player;
    readonly PlayerCombat _combat;
    readonly SquadStats _stats;

    /// <summary>A new body after the first is a new phase.</summary>
    readonly bool _changesBodies;

    /// <param name="Harm">In bars of health.</param>
    /// <param name="Quiet">The most seconds without harm.</param>
    /// <param name="BossHealth">Percent at the end.</param>
    public readonly record struct Cost(int Hits, float Harm, float Quiet, float BossHealth);

    public StillSquad(string scene, int level, SquadVehicle[] squad)
    {
        _world = Battle.Make(scene, squad, 1, new Sortie(), level);
        _player = _world.Scenes.FindFirst<DrellixPlayer>()!;
        _player.Get<PlayerShooter>()!.Enabled = false;
        _combat = _player.Get<PlayerCombat>()!;
        _stats = _world.Scenes.Active.Container.Resolve<SquadStats>();
        _changesBodies = scene.Contains("Crown");
    }

    static BaseEnemy? Boss => LevelManager.Instance.AliveEnemies.Find(static each => each.IsBoss && each.Object.IsActive);

    public void Begin()
    {
        _world.Input.PressKey(Key.W);
        Run(1.2f);
        _world.Input.ReleaseKey(Key.W);
        for (int second = 0; second < 12 && LevelManager.Instance.State != LevelState.StartedBossFight; second++) Run(1);
        Run(4);
    }

    /// <param name="phase">From 0 to 2.</param>
    public void HurtBoss(int phase)
    {
        var seen = new HashSet<BaseEnemy>();
        for (int blow = 0; blow < 400; blow++)
        {
            if (Boss is not { } boss)
            {
                Run(0.2f);
                continue;
            }
            if (seen.Add(boss) && seen.Count > 1) Run(5);
            if (_changesBodies ? seen.Count > phase : boss.Health <= boss.MaxHealth * _phases[phase]) return;
            Hurt(boss);
            if (blow % 4 == 3) Run(0.1f);
        }
    }

    void Hurt(BaseEnemy boss)
    {
        float before = boss.Health;
        boss.TakeDamageByHealthPercent(_changesBodies ? 20 : 5, KilledBy.PlayerShot, WMGunType.Neutral);
        if (before - boss.Health >= boss.MaxHealth * 0.02f) return;
        // Whoever stands beside it may guard it.
        foreach (var guard in LevelManager.Instance.AliveEnemies.Where(each => each != boss).ToArray())
            guard.TakeDamageByHealthPercent(100, KilledBy.PlayerShot, WMGunType.Neutral);
    }

    /// <param name="at">From the middle of the arena.</param>
    public Cost Wait(Vector2 at)
    {
        var middle = _world.Scenes.FindFirst<BossLevelManager>()!.Transform.Position.Flat();
        _player.Transform.Position = (middle + at).At(_player.Transform.Position.Z);
        Run(3);
        int hits = _combat.DamageTakenInfo.TotalHitReceivedCount;
        var (harm, quiet) = Run(Seconds);
        return new Cost(_combat.DamageTakenInfo.TotalHitReceivedCount - hits, harm, quiet, Boss is { } boss ? boss.Health / boss.MaxHealth * 100 : 0);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>Whole again after each frame.</summary>
    /// <returns>What was lost, in bars, and the most seconds without harm.</returns>
    (float Harm, float Quiet) Run(float seconds)
    {
        const float Frame = 1 / 60f;
        float harm = 0, quiet = 0, sinceHarm = 0, full = _combat.GetMaxHeath();
        for (int frame = 0; frame < seconds / Frame; frame++)
        {
            _world.Loop.Frames(1);
            float lost = Math.Max(0, full - _combat.Health) / full;
            harm += lost;
            sinceHarm = lost > 0 ? 0 : sinceHarm + Frame;
            quiet = Math.Max(quiet, sinceHarm);
            full = _combat.GetMaxHeath();
            _stats.CurrentTotalStats.health = full;
        }
        return (harm, quiet);
    }
}
