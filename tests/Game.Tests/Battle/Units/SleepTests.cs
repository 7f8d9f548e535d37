/*
 * Switches units off, by distance from the squad or by hand, and checks that death and gear still
 * come out right. Each test builds a BattleRun of its own and runs its clock by hand.
 */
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
        // The tank is already inactive here, so the damage has to reach a sleeping unit, and its
        // death has to be dealt with in the five seconds after.
        tank.TakeAffectDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        run.Run(5);
        Assert.False(tank.IsAlive());
    }

    [Fact]
    public void Who_wakes_wears_what_he_wore()
    {
        using var run = new BattleRun();
        // Eight men stand 2 apart, from x 0 to 14, so a change of gear in any one of them breaks
        // the comparison.
        var men = Enumerable.Range(0, 8).Select(i => run.Put("Rifleman", 2 * i, run.Squad.Transform.Position.Y + 12)).ToArray();
        run.Run(0.1f);
        string?[] worn = [.. men.Select(GearOf)];
        foreach (var man in men)
        {
            man.SetActive(false);
            man.SetActive(true);
        }
        Assert.Equal(worn, men.Select(GearOf));
    }

    /// <summary>Null for nothing.</summary>
    static string? GearOf(BaseEnemy man) =>
        man.Object.GetBelow<ChanceGear>()!.Transform.Children.FirstOrDefault(static gear => gear.Object.IsActive)?.Object.Name;
}
