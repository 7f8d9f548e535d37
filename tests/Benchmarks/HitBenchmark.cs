/*
 * Times hits on enemies and, apart from them, a physics step of the same enemies with their buffs.
 * It needs no window and no content files: Install binds by hand the services, the enemy record
 * and the buff tables, and must run before MakeEnemy, which relies on them. Run then makes the
 * enemies and the gun's stats once and lets Stopwatches.Compare time Shoot against a single step.
 * The enemies are kept through all runs, so they must neither die nor lose their buffs.
 */
using Drellix.Game.Battle.Abilities;
using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Combat.BuffSystem.Conditions;
using Drellix.Game.Battle.Combat.BuffSystem.Effects;
using Drellix.Game.Battle.Combat.BuffSystem.Effects.Damage;
using Drellix.Game.Battle.Combat.BuffSystem.Effects.Defence;
using Drellix.Game.Battle.Combat.Hits;
using Drellix.Game.Battle.Combat.Hits.Filters;
using Drellix.Game.Battle.Combat.Stats;
using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Squad;
using Drellix.Game.Battle.Texts;
using Drellix.Game.Battle.Units;
using Drellix.Game.Definitions.Buffs;
using Drellix.Game.Definitions.Enemies;
using Drellix.Game.Definitions.Levels;
using Drellix.Game.PlayerData;
using Drellix.Game.PlayerData.Managers;
using Drellix.Game.PlayerData.Records;

namespace Drellix.Benchmarks;

/// <summary>Shots of the gun at enemies that carry buffs: the roll, weakness, penetration, defence, health and all signals.</summary>
static class HitBenchmark
{
    /// <summary>
    /// A run of Shoot gives each enemy 1000 / 100 = 10 hits.
    /// </summary>
    const int Enemies = 100, Buffs = 5, Hits = 1000;

    public static void Run()
    {
        using var world = new World();
        world.UseContent(Engine.Content.ContentIndex.Of(), new Engine.Content.ClassRegistry(typeof(Buff).Assembly));
        world.Scenes.Open("Battle");
        Install(world);
        // Every hit asks for it, and every battle has one.
        new SceneObject("Texts").Add<UITextDamageManager>();
        var enemies = Enumerable.Range(0, Enemies).Select(_ => MakeEnemy()).ToArray();
        // The gun type is the one that the enemy record lists as its weakness, so every hit takes
        // that path too.
        var stats = new TotalStats(1, WMGunType.Kinetic, []);
        stats.damage.Init(10);
        stats.critChance.Init(5);
        stats.critMultiply.Init(2);
        // With penetration above zero and a defence of 60 on the enemy, both sides of the defence
        // sum have something to work on.
        stats.perks.defPenetrationPercent.Init(50);
        stats.perks.defPenetrationPowerPercent.Init(50);
        // Whatever the enemies do only in their first step is over before the timing starts.
        world.Loop.Steps(1);

        var figures = Stopwatches.Compare(50, 200, Shoot, () => world.Loop.Steps(1));
        Console.WriteLine($"{Hits} hits on {Enemies} enemies with {Buffs} active buffs each");
        Console.WriteLine($"  hits            {figures[0].Milliseconds,7:0.00} ms  {figures[0].Bytes,7:0} bytes   (reach: below 2 ms, nothing allocated)");
        Console.WriteLine($"  one step of them{figures[1].Milliseconds,7:0.00} ms  {figures[1].Bytes,7:0} bytes   ({Enemies * Buffs} buffs)");

        void Shoot()
        {
            for (int i = 0; i < Hits; i++)
            {
                // Goes round the enemies: hits 0, 100 and so on up to 900 all strike the first
                // one.
                var enemy = enemies[i % Enemies];
                // The damage is created anew for each shot, so its making is part of the figure.
                enemy.TakeDamage(DamageServices.CreateDamageByPlayerShot(1, stats, enemy.Transform.Position));
            }
        }
    }

    static void Install(World world)
    {
        var project = world.Project;
        project.Install(new PlayerInstaller());
        project.Install(new AbilityInstaller());
        project.Bind<IModeTarget, EmptyTarget>();
        project.Bind<IProcessorInstaller, CampaignProcessorInstaller>();
        project.Install(new EnemyInstaller());
        project.Install(new ActionInstaller());
        project.Signals.Declare<EnemyDieSignal>();
        project.BindInstance<IDamageFilter>(new NonDamageFilter());

        var record = new UserRecord();
        record.InitData();
        // Two dependencies are null, so nothing that this benchmark runs may need them.
        project.BindInstance(new UserRecordManager(project.Signals, record, null!, null!, project));
        // No damage numbers, so the figures hold the hit itself and not its text.
        project.BindInstance(new GameSettings { ShowTextDamage = false });

        var tracker = new GameClientTracker();
        var enemies = new EnemyBlueprint(new LevelBlueprint(), new TrailerConfigsBlueprint(), new MissionBlueprint(new RequirementBlueprint()), tracker);
        // The key is the Id that MakeEnemy gives. Ten hits of base damage 10 in a run are tiny
        // beside a health of 1e9, so the enemies last.
        enemies.Add(1, new EnemyRecord { Hp = 1e9f, Def = 60, DamageWeakness = [WMGunType.Kinetic] });
        project.BindInstance(enemies);

        var (buffs, effects, conditions) = (new BuffBlueprints(), new BuffEffectBlueprints(), new BuffConditionBlueprints());
        conditions.Add(0, new BuffConditionRecord { ConditionScript = nameof(AlwaysSatisfy) });
        // The keys 0 to 2 are what the buffs below name in their Effects.
        effects.Add(0, new BuffEffectRecord { EffectScript = nameof(DOTEffect), IntValue1 = 1, StringValue = "" });
        effects.Add(1, new BuffEffectRecord { EffectScript = nameof(EnemyDefendChangeEffect), FloatValue2 = -5, StringValue = "" });
        effects.Add(2, new BuffEffectRecord { EffectScript = nameof(ExposedEffect), StringValue = "" });
        // Five buffs over three effects give 0, 1, 2, 0, 1: two that damage over time, two that
        // change defence and one that exposes. They start at once and last far longer than the
        // benchmark, with a tick every 0.1.
        for (int i = 0; i < Buffs; i++)
            buffs.Add(i, new BuffRecord
            {
                ID = i,
                TriggerType = BuffEventType.Immediately,
                TriggerValues = [],
                EndValues = [],
                Duration = 1e6f,
                TickTime = 0.1f,
                Effects = [i % 3]
            });
        // Comes last, since it takes the tables that are filled above.
        project.BindInstance(new BuffCreator(project, buffs, effects, conditions, project.Signals));
    }

    static BaseEnemy MakeEnemy()
    {
        var enemy = (BaseEnemy)new SceneObject("Enemy").Add(new BaseEnemy { Id = 1 });
        for (int i = 0; i < Buffs; i++) enemy.AddBuff(i, null, enemy);
        // Checked right after adding, with no step between, so the buffs must start immediately.
        // Without this check a wrong table would quietly measure enemies with fewer active buffs,
        // and the figures would look too good.
        if (enemy.Buffs.Count(buff => buff.IsActive) != Buffs) throw new InvalidOperationException("The buffs are not active.");
        return enemy;
    }
}
