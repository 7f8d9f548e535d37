/*
 * Follows units from the moment they are on their way until they join the fight, by helicopter,
 * plane, shelter or landing pad. While EnemyState.IsSpawning holds they are listed by Coming but
 * not by the level. Once they arrive, the level counts them as alive and later as dead.
 */
namespace Drellix.Game.Tests.Battle.Units;

/// <summary>Units that come while the battle goes on.</summary>
public sealed class ArrivalTests : IDisposable
{
    readonly BattleRun _battle = new();

    public void Dispose() => _battle.Dispose();

    /// <summary>In the air or below the ground nobody is counted, and nobody can be hurt; then all fight.</summary>
    [Theory]
    [InlineData("LifterDrop", 4)]
    [InlineData("ParatroopRun", 4)]
    [InlineData("HiddenBunker", 5)]
    public void Whoever_comes_counts_from_his_arrival_on(string template, int units)
    {
        var arrival = _battle.World.Content.Make(template, _battle.Level.Transform)!;
        arrival.Transform.Position = new Vector3(10, 60, 0);
        _battle.Run(0.1f);
        // Each template is expected to carry one of the three components, and the null checks skip
        // the others.
        arrival.Get<DropHelicopter>()?.DropEnemy();
        arrival.Get<DropPlane>()?.StartMove();
        arrival.Get<Shelter>()?.StartSpawn();
        _battle.RunUntil(() => Coming.Count > 0, 5);
        // Kept in a variable, because Coming searches anew on each use and drops the unit once it
        // has landed.
        var first = Coming[0];
        Assert.DoesNotContain(first, _battle.Level.AliveEnemies);
        BulletServices.DealExplodeDamage(first.Transform.Position, 3, 1000);
        Assert.False(first.IsDestroyed());
        _battle.RunUntil(() => _battle.Level.AliveEnemies.Count == units, 8);
        Assert.All(_battle.Level.AliveEnemies, static unit => Assert.Equal(0, unit.Transform.Position.Z, 3));
        first.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Kinetic));
        Assert.Equal(1, _battle.Level.TotalDeadEnemy);
    }

    [Fact]
    public void A_parked_copter_takes_off_when_it_is_hit()
    {
        var pad = _battle.World.Content.Make("ParkedCopter", _battle.Level.Transform)!;
        pad.Transform.Position = new Vector3(10, 40, 0);
        _battle.Run(0.5f);
        var copter = pad.GetBelow<BaseEnemy>()!;
        // Positive z lies below the fighting height, so the parked copter has to rise to about 0.
        Assert.True(copter.Transform.Position.Z > 2.5f);
        // One point of damage is meant to wake it, not to destroy it.
        copter.TakeDamage(new DamageInfo(1, 0, WMGunType.Kinetic));
        _battle.RunUntil(() => copter.Transform.Position.Z < 0.1f && !copter.EnemyState.IsPatrol, 4);
    }

    List<BaseEnemy> Coming => _battle.World.Scenes.FindAll<BaseEnemy>().FindAll(static unit => unit.EnemyState.IsSpawning);
}
