namespace Drellix.Game.Tests.Battle.Units;

/// <summary>Units far from the picture sleep.</summary>
public sealed class SleepTests
{
    [Fact]
    public void Who_burns_to_death_in_his_sleep_is_cleared_away()
    {
        using var run = new BattleRun();
        var tank = run.Put("LightTank", run.Squad.Transform.Position.X, run.Squad.Transform.Position.Y + 80);
        run.RunUntil(() => !tank.Object.IsActive, 3);
        tank.TakeAffectDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        run.Run(5);
        Assert.False(tank.IsAlive());
    }
}
