/*
 * Destroys a tank at one blow and checks that two burning crewmen are out 0.3 seconds later and
 * that both have left the scene within 6 more.
 */
namespace Drellix.Game.Tests.Battle.Units;

public sealed class BurningCrewTests : IDisposable
{
    readonly BattleRun _battle = new();

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void The_crew_runs_out_of_a_tank_and_leaves_the_field_after_it()
    {
        var tank = _battle.Put("LightTank", 14, 12);
        _battle.Run(0.5f);
        tank.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Kinetic));
        _battle.Run(0.3f);
        Assert.Equal(2, Crew.Count);
        _battle.RunUntil(() => Crew.Count == 0, seconds: 6);
    }

    List<BurnedTroop> Crew => _battle.World.Scenes.FindAll<BurnedTroop>();
}
