using Drellix.Game.Battle.Abilities;
using Drellix.Game.Battle.Bosses;
using Drellix.Game.Battle.Combat.Hits;
using Drellix.Game.Battle.Combat.Stats;
using Drellix.Game.Definitions.Loading;
using Drellix.Game.PlayerData;
using Drellix.Game.PlayerData.Managers;

namespace Drellix.Robot;

/// <summary>What half a minute of standing still costs, at places of the arena, in each phase of a boss.</summary>
static class Stand
{
    const float Seconds = 30;

    static readonly (string Name, Vector2 At)[] _spots =
        [("bottom", new(0, -11)), ("middle", new(0, -3)), ("low left", new(-7, -10)), ("top right", new(7, 11))];

    public static void Print(string names)
    {
        using var plan = new LevelPlan();
        var fights = names.Split(',').SelectMany(name => BossReport.Fights.Where(fight => fight.Scene.Contains(name, StringComparison.OrdinalIgnoreCase))).ToList();
        var runs = from fight in fights from hurt in new[] { 0, 1, 2 } from spot in _spots select (fight.Scene, fight.Level, Squad: plan.Squad(fight.Level), hurt, spot);
        var results = runs.ToList().AsParallel().AsOrdered().WithDegreeOfParallelism(Environment.ProcessorCount).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(run => (run.Scene, run.hurt, run.spot.Name, Result: Measure(run.Scene, run.Squad, run.Level, run.hurt, run.spot.At)));
        foreach (var group in results.Chunk(_spots.Length))
            Console.WriteLine($"{group[0].Scene.Replace("Field", ""),-16} {group[0].Result.Health,4:0}%: {string.Join("  ", group.Select(each => $"{each.Name} {each.Result.Hits}/{each.Result.Harm:0.00}/{each.Result.Quiet:0}s"))}");
    }

    /// <summary>Quiet is the longest time without a hit.</summary>
    static (int Hits, float Harm, float Quiet, float Health) Measure(string scene, SquadVehicle[] squad, int level, int stage, Vector2 at)
    {
        using var world = Battle.Make(scene, squad, 1, new Sortie(), level);
        var player = world.Scenes.FindFirst<DrellixPlayer>()!;
        player.Get<PlayerShooter>()!.Enabled = false;
        var combat = player.Get<PlayerCombat>()!;
        var stats = world.Scenes.Active.Container.Resolve<SquadStats>();
        void Run(float seconds, Action? look = null)
        {
            for (int i = 0; i < seconds * 60; i++)
            {
                world.Loop.Frames(1);
                look?.Invoke();
                stats.CurrentTotalStats.health = combat.GetMaxHeath();
            }
        }
        world.Input.PressKey(Key.W);
        Run(1.2f);
        world.Input.ReleaseKey(Key.W);
        for (int i = 0; i < 12 && LevelManager.Instance.State != LevelState.StartedBossFight; i++) Run(1);
        Run(4);
        var first = Boss();
        // Phases of one body, or one body after the other.
        float goal = stage == 0 ? 1 : stage == 1 ? 0.45f : 0.2f;
        bool isCrown = scene.Contains("Crown");
        var seen = new HashSet<BaseEnemy> { first! };
        for (int i = 0; i < 400; i++)
        {
            var boss = Boss();
            if (boss is null) { Run(0.2f); continue; }
            if (seen.Add(boss)) Run(5);
            if (isCrown ? seen.Count > stage : boss.Health <= boss.MaxHealth * goal) break;
            float before = boss.Health;
            boss.TakeDamageByHealthPercent(isCrown ? 20 : 5, KilledBy.PlayerShot, WMGunType.Neutral);
            if (before - boss.Health < boss.MaxHealth * 0.02f)
                foreach (var other in LevelManager.Instance.AliveEnemies.Where(other => other != boss).ToArray()) other.TakeDamageByHealthPercent(100, KilledBy.PlayerShot, WMGunType.Neutral);
            if (i % 4 == 3) Run(0.1f);
        }
        var middle = world.Scenes.FindFirst<BossLevelManager>()!.Transform.Position.Flat();
        player.Transform.Position = (middle + at).At(player.Transform.Position.Z);
        Run(3);
        int hits = combat.DamageTakenInfo.TotalHitReceivedCount;
        float harm = 0, quiet = 0, sinceHit = 0;
        Run(Seconds, () =>
        {
            float lost = Math.Max(0, combat.GetMaxHeath() - combat.Health) / combat.GetMaxHeath();
            harm += lost;
            sinceHit = lost > 0 ? 0 : sinceHit + 1 / 60f;
            quiet = Math.Max(quiet, sinceHit);
        });
        return (combat.DamageTakenInfo.TotalHitReceivedCount - hits, harm, quiet, Boss() is { } last ? last.Health / last.MaxHealth * 100 : 0);
    }

    static BaseEnemy? Boss() => LevelManager.Instance.AliveEnemies.Find(static each => each.IsBoss && each.Object.IsActive);
}
