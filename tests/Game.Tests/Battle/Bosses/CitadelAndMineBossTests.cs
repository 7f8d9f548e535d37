/*
 * Plays four boss levels and checks what protects each boss, how it moves or what ends with it.
 * Enter opens the level with a prepared player and hands back the boss that EnterArena finds. From
 * there a test waits for the attack it needs or hurts the boss down to a share of its health, then
 * looks at the scene.
 */
namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>The bosses of the last but two chapters, each with the rule by which it is beaten.</summary>
public sealed class CitadelAndMineBossTests
{
    [Fact]
    public void The_plates_of_Black_Tide_stop_all_hits_until_they_fall()
    {
        using var battle = Enter(114, "Black Tide", out var boss);
        var plates = battle.World.Scenes.FindFirst<Boss115Shield>()!;
        battle.Run(3);
        plates.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        Assert.Equal(plates.MaxHealth, plates.Health);
        Assert.DoesNotContain(plates, battle.Level.AliveEnemies);
        // Hurts the boss itself, not the plates: they have to fall as a result of its health
        // reaching 35 percent.
        BossFightTests.HurtTo(battle, boss, 0.35f);
        Assert.True(plates.IsDestroyed());
    }

    [Fact]
    public void Black_Tide_rests_after_a_defeat()
    {
        using var battle = Enter(114, "Black Tide", out var boss);
        battle.Run(3);
        battle.Level.State = LevelState.Defeat;
        // Read after the defeat is set but before time runs on, so one more second must not move
        // the boss at all.
        var place = boss.Transform.Position;
        battle.Run(1);
        Assert.Equal(place, boss.Transform.Position);
    }

    [Fact]
    public void Black_Tide_comes_to_the_quay_and_leaves_again()
    {
        using var battle = Enter(114, "Black Tide", out var boss);
        battle.Protect();
        float middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position.Y;
        battle.RunUntil(() => boss.Transform.Position.Y < middle, 10);
        // Starts from below the middle, as the wait before it ended there, so this is a real way
        // back up.
        battle.RunUntil(() => boss.Transform.Position.Y > middle + 4, 20);
    }

    [Fact]
    public void A_hit_on_a_turret_hurts_the_whole_Dreadnought_Row()
    {
        using var battle = Enter(119, "Dreadnought Row", out var boss);
        var turrets = battle.World.Scenes.FindAll<BossBlockFragment>();
        float before = boss.Health;
        turrets[^1].TakeDamage(new DamageInfo(1000, 0, WMGunType.Neutral));
        Assert.Equal(((BossBlock)boss).DamageOut, before - boss.Health, 1f);
        // Without this, a DamageOut of zero and a loss of zero would satisfy the comparison above.
        Assert.True(boss.Health < before);
        BossFightTests.HurtTo(battle, boss, 0);
        Assert.All(turrets, static turret => Assert.True(turret.IsDestroyed()));
        Assert.Equal(LevelState.Victory, battle.Level.State);
    }

    [Fact]
    public void The_beam_of_Scriber_goes_out_with_it()
    {
        using var battle = Enter(124, "Scriber", out var boss);
        BossFightTests.HurtTo(battle, boss, 0.45f);
        var beam = battle.World.Scenes.FindFirst<EnemyControllableLaser>()!;
        // The beam has to be burning first, or finding no danger after the boss's end would prove
        // nothing.
        battle.RunUntil(() => beam.Danger is not null, 8);
        BossFightTests.HurtTo(battle, boss, 0);
        battle.Run(0.1f);
        Assert.Null(beam.Danger);
    }

    [Fact]
    public void Carpet_Layer_spares_the_belt_below_it()
    {
        using var battle = Enter(129, "Carpet Layer", out var boss);
        battle.RunUntil(() => Bombs(battle).Count >= 28, 12);
        // With the boss at X 5, no bomb may lie between 2 and 8, however far below or above it is.
        Assert.DoesNotContain(Bombs(battle), bomb => MathF.Abs(bomb.Transform.Position.X - boss.Transform.Position.X) < 3);
        battle.RunUntil(() => Bombs(battle).Count == 0, 5);
    }

    static List<RemoteExplodeBomb> Bombs(BattleRun battle) => battle.World.Scenes.FindAll<RemoteExplodeBomb>();

    static BattleRun Enter(int level, string name, out BaseEnemy boss)
    {
        var battle = new BattleRun(player => BossFightTests.WinLevelsBelow(player, level), $"Level_{level}");
        boss = BossFightTests.EnterArena(battle, name);
        return battle;
    }
}
