/*
 * Tests ground and air machines against a squad that holds its fire, so that its shots do not
 * disturb the result. The test framework makes a new instance for each case, hence each has a
 * fresh battle from the field initialiser, quieted in the constructor and disposed at the end. Put
 * places a unit straight ahead of the squad, and Gap measures how far it is from there.
 */
namespace Drellix.Game.Tests.Battle.Strategies;

public sealed class MachineTests : IDisposable
{
    readonly BattleRun _battle = new();

    public MachineTests() => _battle.HoldFire();

    float Gap(BaseEnemy unit) => Vector3.Distance(unit.Transform.Position, _battle.Squad.Transform.Position);

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void A_light_tank_warns_before_its_shot_and_keeps_off_the_squad()
    {
        var tank = Put("LightTank", 5);
        float nearest = float.PositiveInfinity;
        int glowing = 0;
        // Each pass is 0.05 seconds and the 100th fails, so the tank has just under 5 seconds to
        // fire. The number of passes then gives the time before the first bullet.
        while (VlyBulletManager.Instance.Count == 0)
        {
            _battle.Run(0.05f);
            Assert.True(++glowing < 100, "It did not fire.");
        }
        Assert.True(glowing * 0.05f > tank.GetEnemyRecord().AlertAttackTime);
        for (int i = 0; i < 100; i++)
        {
            _battle.Run(0.1f);
            nearest = MathF.Min(nearest, Gap(tank));
        }
        Assert.True(nearest > 2.5f, $"It came as near as {nearest}.");
    }

    [Fact]
    public void A_ram_truck_spares_whoever_leaves_its_lane()
    {
        var truck = Put("RamTruck", 9);
        var lane = truck.Object.GetBelow<RammedMoveStrategy>()!;
        _battle.RunUntil(() => lane.IsMoving, 6);
        float health = _battle.Squad.Get<PlayerCombat>()!.Health;
        // The squad turns aside only once the truck is under way, so the truck has already chosen
        // its lane.
        _battle.Drive(Key.D, 0.6f);
        _battle.RunUntil(() => !lane.IsMoving, 6);
        Assert.Equal(health, _battle.Squad.Get<PlayerCombat>()!.Health);
    }

    [Fact]
    public void A_ram_truck_hurts_whoever_stays()
    {
        Put("RamTruck", 9);
        float health = _battle.Squad.Get<PlayerCombat>()!.Health;
        _battle.RunUntil(() => _battle.Squad.Get<PlayerCombat>()!.Health < health, 8);
    }

    [Theory]
    [InlineData("Raider")]
    [InlineData("GunNest")]
    [InlineData("ScoutCopter")]
    public void A_machine_burns_out_is_cleared_away_and_comes_back_whole(string template)
    {
        var pattern = _battle.World.Content.Template(template)!;
        var place = _battle.Squad.Transform.Position + new Vector3(0, 9, 0);
        var unit = PoolServices.SpawnEnemy(pattern, place).Object.Get<BaseEnemy>()!;
        // Counted before any damage, for comparison with the next life.
        int meshes = Seen(unit);
        _battle.Run(0.5f);
        unit.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        _battle.Run(0.5f);
        // Half a second after the deadly blow the wreck must still be there.
        Assert.True(unit.Object.IsActive);
        _battle.RunUntil(() => !unit.Object.IsActive, 8);
        var next = PoolServices.SpawnEnemy(pattern, place).Object.Get<BaseEnemy>()!;
        // Without this the checks below might pass on a newly made unit that had never burnt.
        Assert.Same(unit, next);
        Assert.Equal(meshes, Seen(next));
        Assert.Equal(next.MaxHealth, next.Health);
    }

    static int Seen(BaseEnemy unit) => unit.Object.GetAllBelow<Mesh>().Count;

    BaseEnemy Put(string template, float ahead)
    {
        var squad = _battle.Squad.Transform.Position;
        return _battle.Put(template, squad.X, squad.Y + ahead);
    }
}
